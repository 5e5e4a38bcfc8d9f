import type { ParentActivity } from "./parentDashboard";

/** What happened, day by day, in the order in which the days first come. */
export function byDay(
  activity: readonly ParentActivity[],
): [day: string, entries: ParentActivity[]][] {
  const days = new Map<string, ParentActivity[]>();
  for (const entry of activity) {
    const known = days.get(entry.day);
    if (known) known.push(entry);
    else days.set(entry.day, [entry]);
  }
  return [...days];
}
