import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { ApiIssue } from "../../src/core/api/apiError";

/** A request that the service understood and turns down, with the sentence that the user reads. */
export class Refusal extends Error {
  override name = "Refusal";

  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
    readonly code?: string,
    readonly issues?: ApiIssue[],
  ) {
    super(message);
  }

  /** The same answer for what is absent and for what the user may not know about. */
  static notFound = (message = "Nie znaleziono. Mogło zostać usunięte lub nie masz dostępu.") =>
    new Refusal(404, message, "NOT_FOUND");

  static forbidden = (message = "Nie masz uprawnień do tej czynności.") =>
    new Refusal(403, message, "FORBIDDEN");

  /** One refused value that no data rule could have found. */
  static field = (path: string, message: string) =>
    new Refusal(400, message, "INVALID_DATA", [{ path, message }]);

  static stale = () =>
    new Refusal(
      409,
      "Ktoś zmienił ten wpis w międzyczasie. Odśwież go i spróbuj ponownie.",
      "VERSION_CONFLICT",
    );
}
