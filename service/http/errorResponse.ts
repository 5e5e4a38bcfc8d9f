import type { Context } from "hono";
import { Refusal } from "./refusal";
import { logError } from "./runSafely";
import type { ServerTranslator } from "./serverTranslator";

/** Describes any error to the user, without internal details. */
export function describeError(http: Context, translator: ServerTranslator, error: unknown) {
  const refusal = error instanceof Refusal ? error : unexpected(http, error);
  const translate = translator(http.req.header("Accept-Language"));
  const issues = refusal.issues?.map(({ path, message }) => ({
    path,
    message: translate(message),
  }));
  const { status, code } = refusal;
  return { status, code, message: translate(refusal.message), issues };
}

export function errorResponse(
  http: Context,
  translator: ServerTranslator,
  error: unknown,
): Response {
  const { status, message, code, issues } = describeError(http, translator, error);
  return http.json({ error: message, code, issues }, status);
}

function unexpected(http: Context, error: unknown): Refusal {
  logError(`${http.req.method} ${http.req.path}`, error);
  return new Refusal(500, "Coś poszło nie tak po stronie szkoły. Spróbuj ponownie.", "INTERNAL");
}
