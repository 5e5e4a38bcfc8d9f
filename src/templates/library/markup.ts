/**
 * A document's text as a template literal. Removes the code's own indentation. A line that is
 * indented further continues the one before, so that long lines stay readable in the code.
 */
export function markup({ raw }: TemplateStringsArray, ...snippets: string[]): string {
  const source = raw.join("\0").replace(/^\n|\n *$/g, "");
  const margin = Math.min(
    ...Array.from(source.matchAll(/^ *(?=\S)/gm), ([blanks]) => blanks.length),
  );
  const next = snippets.values();
  return source
    .replace(new RegExp(`^ {0,${margin}}`, "gm"), "")
    .replace(/\n +(?=\S)/g, " ")
    .replace(/\0/g, () => next.next().value ?? "");
}
