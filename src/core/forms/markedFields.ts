import type { ApiIssue } from "../api/apiError";

/**
 * The fields that a refused write's issues name, with the reason where `fields` knows it. An issue
 * marks the first field, in the order of the form, whose name stands in its path: `data.title` marks
 * `title`.
 */
export function markedFields(
  issues: readonly ApiIssue[],
  fields: ReadonlyMap<string, string | undefined>,
): ReadonlyMap<string, string | undefined> {
  const names = [...fields.keys()];
  const marked = issues.map(({ path }) => names.find((name) => `.${path}.`.includes(`.${name}.`)));
  return new Map([...fields].filter(([name]) => marked.includes(name)));
}
