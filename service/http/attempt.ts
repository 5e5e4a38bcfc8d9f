/** Runs work whose failure must not stop the caller: an error is only logged. */
export function attempt(name: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    logError(name, error);
  }
}

/** Logs only the place of the error, since its message may quote users' data. */
export function logError(name: string, error: unknown): void {
  const place = error instanceof Error ? error.stack?.match(/service\/[^\s)]+/)?.[0] : undefined;
  console.error(`${name}: ${error instanceof Error ? error.name : typeof error} (${place ?? "?"})`);
}
