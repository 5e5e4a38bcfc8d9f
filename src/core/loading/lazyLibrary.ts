/** Loads a large module on first use; loads that overlap share one, a failed one is forgotten. */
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
