import { fetchModule } from "./fetchModule";

/** Loads a large module on first use, and only once. After a failure, the next call tries again. */
export function lazyLibrary<T>(load: () => Promise<T>): () => Promise<T> {
  let library: Promise<T> | undefined;
  return () => {
    library ??= fetchModule(load).catch((error) => {
      library = undefined;
      throw error;
    });
    return library;
  };
}
