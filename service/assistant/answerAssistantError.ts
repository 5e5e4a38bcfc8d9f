import type { Context } from "hono";
import { failureOf } from "../http/answerError";

/** Errors of the assistant's API have a different format. */
export function answerAssistantError(http: Context, error: unknown): Response {
  const { status, message, code = "ASSISTANT_ERROR" } = failureOf(http, error);
  return http.json({ error: { code, message } }, status);
}
