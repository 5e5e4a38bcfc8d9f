/**
 * A document's text, written where it is used: the code's own indentation is taken off, and a line
 * indented further continues the one before, so that long lines of the document stay readable.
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
