import type { ApiIssue } from "../api/apiError";

/**
 * Returns the fields that the server rejected, each with its error text if there is one. The text
 * is the issue's message with `showsIssues`, otherwise the text in `fields`. An issue belongs to
 * the first of the `fields` whose name is in its path: `title` for `data.title`.
 *
 * A field whose value belongs to a choice has the choice's ID in its name, as in `title:ID`, so that
 * an unsent value only comes back with the same choice.
 */
export function markedFields(
  issues: readonly ApiIssue[],
  fields: ReadonlyMap<string, string | undefined>,
  showsIssues = false,
): ReadonlyMap<string, string | undefined> {
  const marked = new Map<string, string | undefined>();
  for (const { path, message } of issues) {
    const name = [...fields.keys()].find((one) => `.${path}.`.includes(`.${one.split(":")[0]}.`));
    if (name !== undefined) marked.set(name, showsIssues ? message : fields.get(name));
  }
  return marked;
}
