/**
 * Moves focus from a button to the next one below it that is in an element matching `selector`.
 * After the last row it goes on with the first. If none matches, focus stays.
 */
export function focusNextRow(selector: string): void {
  const cell = document.activeElement?.closest("td");
  const row = cell?.closest("tr");
  const rows = [...(row?.parentElement?.children ?? [])] as HTMLTableRowElement[];
  const index = row ? rows.indexOf(row) : 0;
  [...rows.slice(index + 1), ...rows.slice(0, index)]
    .map(({ cells }) => cells[cell?.cellIndex ?? 0]?.querySelector("button"))
    .find((button) => button?.closest(selector))
    ?.focus();
}
