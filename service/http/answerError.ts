import type { Context } from "hono";
import { Refusal } from "./refusal";
import type { ServerTranslator } from "./translate";

/**
 * Turns any error into a response with a sentence for the user. It never tells internal details.
 */
export function failureOf(http: Context, translator: ServerTranslator, error: unknown) {
  const refusal = error instanceof Refusal ? error : unexpected(http, error);
  const translate = translator(http.req.header("Accept-Language"));
  const issues = refusal.issues?.map(({ path, message }) => ({
    path,
    message: translate(message),
  }));
  const { status, code } = refusal;
  return { status, code, message: translate(refusal.message), issues };
}

export function answerError(http: Context, translator: ServerTranslator, error: unknown): Response {
  const { status, message, code, issues } = failureOf(http, translator, error);
  return http.json({ error: message, code, issues }, status);
}

function unexpected(http: Context, error: unknown): Refusal {
  logError(`${http.req.method} ${http.req.path}`, error);
  return new Refusal(500, "Coś poszło nie tak po stronie szkoły. Spróbuj ponownie.", "INTERNAL");
}

/** Runs work that the response does not depend on: an error is only logged. */
export function attempt(doing: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    logError(doing, error);
  }
}

/** Logs only the place of the error, since its message may quote users' data. */
function logError(doing: string, error: unknown): void {
  const place = error instanceof Error ? error.stack?.match(/service\/[^\s)]+/)?.[0] : undefined;
  console.error(
    `${doing}: ${error instanceof Error ? error.name : typeof error} (${place ?? "?"})`,
  );
}
