/** Runs work whose failure must not stop the caller: an error is only logged. */
export function runSafely(name: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    logError(name, error);
  }
}

/** Logs the type and place of the error, but not its message, which may quote users' data. */
export function logError(name: string, error: unknown): void {
  const place = error instanceof Error ? error.stack?.match(/service\/[^\s)]+/)?.[0] : undefined;
  console.error(`${name}: ${error instanceof Error ? error.name : typeof error} (${place ?? "?"})`);
}
