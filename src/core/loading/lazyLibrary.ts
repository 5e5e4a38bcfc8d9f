/**
 * Loads a large module on first use. Concurrent calls share one request; a failed one can be
 * repeated.
 */
export function lazyLibrary<T>(load: () => Promise<T>): () => Promise<T> {
  let pending: Promise<T> | undefined;
  return () => {
    pending ??= load().catch((error) => {
      pending = undefined;
      throw error;
    });
    return pending;
  };
}
