import type { ApiIssue } from "../api/apiError";

/**
 * The fields that a refused write's issues name, with the reason where `fields` knows it or the
 * issues are to tell it. An issue marks the first field, in the order of the form, whose name stands
 * in its path: `data.title` marks `title`.
 */
export function markedFields(
  issues: readonly ApiIssue[],
  fields: ReadonlyMap<string, string | undefined>,
  tellsIssues = false,
): ReadonlyMap<string, string | undefined> {
  const marked = new Map<string, string | undefined>();
  for (const { path, message } of issues) {
    const name = [...fields.keys()].find((one) => `.${path}.`.includes(`.${one}.`));
    if (name === undefined || marked.has(name)) continue;
    marked.set(name, tellsIssues ? message : fields.get(name));
  }
  return marked;
}
