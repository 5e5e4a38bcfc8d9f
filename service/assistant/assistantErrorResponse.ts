import type { Context } from "hono";
import { describeError } from "../http/errorResponse";
import type { ServerTranslator } from "../http/serverTranslator";

/** Errors of the assistant's API have a different format. */
export function assistantErrorResponse(
  http: Context,
  translator: ServerTranslator,
  error: unknown,
): Response {
  const { status, message, code = "ASSISTANT_ERROR" } = describeError(http, translator, error);
  return http.json({ error: { code, message } }, status);
}
