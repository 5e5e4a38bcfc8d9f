/**
 * Moves focus from a button to the one in the next row or cell that matches `waiting`, and after
 * the last one to the first. If none matches, focus stays.
 */
export function toNextRow(waiting: string): void {
  const cell = document.activeElement?.closest("td");
  const row = cell?.closest("tr");
  const rows = [...(row?.parentElement?.children ?? [])] as HTMLTableRowElement[];
  const place = row ? rows.indexOf(row) : 0;
  [...rows.slice(place + 1), ...rows.slice(0, place)]
    .map(({ cells }) => cells[cell?.cellIndex ?? 0]?.querySelector("button"))
    .find((button) => button?.closest(waiting))
    ?.focus();
}
