import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { ApiIssue } from "../../src/core/api/apiError";

/** Throw this to reject a request, with a message for the user. */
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

  /** The same response for what does not exist and for what the user may not know about. */
  static notFound = (message = "Nie znaleziono. Mogło zostać usunięte lub nie masz dostępu.") =>
    new Refusal(404, message, "NOT_FOUND");

  static forbidden = (message = "Nie masz uprawnień do tej czynności.") =>
    new Refusal(403, message, "FORBIDDEN");

  /** Rejects one field for a reason that the request's schema can't check. */
  static field = (path: string, message: string) =>
    new Refusal(400, message, "INVALID_DATA", [{ path, message }]);

  static stale = () =>
    new Refusal(
      409,
      "Ktoś zmienił ten wpis w międzyczasie. Odśwież go i spróbuj ponownie.",
      "CONFLICT",
    );
}
