import type { Context } from "hono";
import { failureOf } from "../http/answerError";
import type { ServerTranslator } from "../http/translate";

/** Errors of the assistant's API have a different format. */
export function answerAssistantError(
  http: Context,
  translator: ServerTranslator,
  error: unknown,
): Response {
  const { status, message, code = "ASSISTANT_ERROR" } = failureOf(http, translator, error);
  return http.json({ error: { code, message } }, status);
}
