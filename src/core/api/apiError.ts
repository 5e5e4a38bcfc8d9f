/** One rejected value: `path` holds the keys that lead to it, joined by dots. */
export interface ApiIssue {
  path: string;
  message: string;
}

/** A request failed or was rejected. The message is shown to the user as it is. */
export class ApiError extends Error {
  override name = "ApiError";

  constructor(
    message: string,
    /** Undefined if there was no usable response. */
    readonly status?: number,
    readonly code?: string,
    readonly issues?: ApiIssue[],
  ) {
    super(message);
  }
}

export const UNREADABLE = "Serwer nie zwrócił poprawnej odpowiedzi.";
export const UNREACHABLE = "Nie udało się połączyć. Spróbuj ponownie za chwilę.";

/** The text to show the user for any error. */
export function errorText(error: unknown): string {
  // Errors while reading a response have the browser's own message, which is for developers.
  if (error instanceof SyntaxError || error instanceof TypeError) return UNREADABLE;
  if (error instanceof DOMException && error.name === "TimeoutError") return UNREACHABLE;
  return error instanceof Error ? error.message : String(error);
}

/** Whether a write with this response status has changed nothing: any 4xx except a time-out. */
export const wasRefused = (status: number) => status >= 400 && status < 500 && status !== 408;

/**
 * Whether a write was refused because someone else has changed the same data. Status 409 alone is
 * not enough if there is a code: it may name another reason, such as a closed school year.
 */
export const isVersionConflict = (failure: unknown): boolean =>
  failure instanceof ApiError &&
  (failure.code ? failure.code.includes("CONFLICT") : failure.status === 409);
