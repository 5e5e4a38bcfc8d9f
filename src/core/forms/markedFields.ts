import type { ApiIssue } from "../api/apiError";

/**
 * Finds the fields for the issues of a rejected write, with the error where `fields` or the issue
 * has one; of several errors for one field, the last. An issue marks the first field, in the form's
 * order, whose name is in its path: `data.title` marks `title`.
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
