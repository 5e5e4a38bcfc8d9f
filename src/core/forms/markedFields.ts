import type { ApiIssue } from "../api/apiError";

/**
 * The fields that a refused write's issues name. An issue marks the first field, in the order of
 * the form, whose name stands in its path: `data.title` marks `title`.
 */
export function markedFields(
  issues: readonly ApiIssue[],
  names: readonly string[],
): ReadonlyMap<string, undefined> {
  const marked = issues.map(({ path }) => names.find((name) => `.${path}.`.includes(`.${name}.`)));
  return new Map(marked.filter((name) => name !== undefined).map((name) => [name, undefined]));
}
