import type { Loaded } from "./useLoad";

/** A line about data: until it is here, that it is on its way; after a failure the error speaks. */
export function awaitedText<T>(
  { data, loading }: Pick<Loaded<T>, "data" | "loading">,
  tell: (data: T) => string,
): string {
  if (data !== undefined) return tell(data);
  return loading ? "Wczytuję…" : "";
}
