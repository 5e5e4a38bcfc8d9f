import type { Loaded } from "./useLoad";

/**
 * A text about the data, or "loading" until the data arrives. After a failure it is empty, since
 * the error is shown elsewhere.
 */
export function awaitedText<T>(
  { data, loading }: Pick<Loaded<T>, "data" | "loading">,
  format: (data: T) => string,
): string {
  if (data !== undefined) return format(data);
  return loading ? "Wczytuję…" : "";
}
