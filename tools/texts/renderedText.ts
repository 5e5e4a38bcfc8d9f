const entities: Record<string, string> = {
  "&nbsp;": "\u00a0",
  "&amp;": "&",
  "&lt;": "<",
  "&gt;": ">",
  "&quot;": '"',
};

/**
 * The text between two tags as React renders it: lines are trimmed and joined, empty ones are left
 * out.
 */
export function renderedText(source: string): string {
  const lines = source.split("\n");
  return lines
    .map((line, index) => {
      const start = index > 0 ? line.trimStart() : line;
      return index < lines.length - 1 ? start.trimEnd() : start;
    })
    .filter(Boolean)
    .join(" ")
    .replace(/&\w+;/g, (entity) => entities[entity] ?? entity);
}
