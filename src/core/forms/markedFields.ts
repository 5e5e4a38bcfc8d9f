import type { ApiIssue } from "../api/apiError";

/**
 * Returns the fields that the server rejected, each with its error text if there is one. The text
 * is the issue's message with `showsIssues`, otherwise the text in `fields`. An issue belongs to
 * the first of the `fields` whose name is in its path: `title` for `data.title`.
 */
export function markedFields(
  issues: readonly ApiIssue[],
  fields: ReadonlyMap<string, string | undefined>,
  showsIssues = false,
): ReadonlyMap<string, string | undefined> {
  const marked = new Map<string, string | undefined>();
  for (const { path, message } of issues) {
    const name = [...fields.keys()].find((one) => `.${path}.`.includes(`.${one}.`));
    if (name !== undefined) marked.set(name, showsIssues ? message : fields.get(name));
  }
  return marked;
}
