const steps: Record<string, readonly [days: number, entries: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/** Moves focus with the arrow keys: up and down within a day, left and right between days. */
export function moveFocusInWeek(week: HTMLElement, event: KeyboardEvent): void {
  const step = Object.hasOwn(steps, event.key) ? steps[event.key] : undefined;
  if (!step || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  const days = [...week.children]
    .map((day) => [...day.querySelectorAll<HTMLElement>("a, button")])
    .filter(([first]) => first?.checkVisibility());
  const focused = days.flat().find((entry) => entry === document.activeElement);
  if (!focused) return;
  const day = days.findIndex((entries) => entries.includes(focused));
  const index = days[day]?.indexOf(focused) ?? 0;
  const targetDay = days[day + step[0]] ?? [];
  const next = targetDay[Math.min(index, targetDay.length - 1) + step[1]];
  if (!next) return;
  event.preventDefault();
  next.focus();
}
