/**
 * Moves the keyboard down a table's column, from the button that it stands on to the next one in a row
 * or cell that `waiting` selects, beginning again at the top. Where none waits it stays.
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
