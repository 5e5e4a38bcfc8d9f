import type { Context } from "hono";
import { failureOf } from "../http/answerError";

/** The assistant's API tells of a failure in a shape of its own. */
export function answerAssistantError(http: Context, error: unknown): Response {
  const { status, message, code = "ASSISTANT_ERROR" } = failureOf(http, error);
  return http.json({ error: { code, message } }, status);
}
