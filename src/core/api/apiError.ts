/** One refused value: `path` holds the keys that lead to it, joined by dots. */
export interface ApiIssue {
  path: string;
  message: string;
}

/** The one error type of every call to the school's server. Its message is shown as it stands. */
export class ApiError extends Error {
  override name = "ApiError";

  constructor(
    message: string,
    /** Absent when no answer arrived. */
    readonly status?: number,
    readonly code?: string,
    readonly issues?: ApiIssue[],
  ) {
    super(message);
  }
}

export const UNREADABLE = "Serwer nie zwrócił poprawnej odpowiedzi.";
export const UNREACHABLE = "Nie udało się połączyć. Spróbuj ponownie za chwilę.";

/** The text to show for any failure. */
export function errorText(error: unknown): string {
  // What goes wrong while an answer is read is told in the browser's own words, for developers.
  if (error instanceof SyntaxError || error instanceof TypeError) return UNREADABLE;
  if (error instanceof DOMException && error.name === "TimeoutError") return UNREACHABLE;
  return error instanceof Error ? error.message : String(error);
}

/** Every 4xx answer refuses for certain, but for a time-out. */
export const anyRefusal = (status: number) => status >= 400 && status < 500 && status !== 408;
