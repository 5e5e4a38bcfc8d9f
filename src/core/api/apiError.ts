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

/** The text to show for any failure. */
export function errorText(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
