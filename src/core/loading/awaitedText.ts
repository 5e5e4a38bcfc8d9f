import type { Loaded } from "./useLoad";

/**
 * A line about data that says so while it still loads. After a failure it is empty, since the error
 * is shown elsewhere.
 */
export function awaitedText<T>(
  { data, loading }: Pick<Loaded<T>, "data" | "loading">,
  tell: (data: T) => string,
): string {
  if (data !== undefined) return tell(data);
  return loading ? "Wczytuję…" : "";
}
