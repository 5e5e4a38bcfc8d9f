/**
 * An ordinary Thursday at 11:00 in Poland, with lessons in progress, an open test and homework due.
 */
const MOMENT = "2026-12-10T10:00:00Z";

/** How far the tests' clock is ahead of the machine's, in milliseconds. */
export const timeAhead = Date.parse(MOMENT) - Date.now();

/** Moves the clock of the process or page in which it runs. The clock then continues from there. */
export function moveClock(ahead: number): void {
  const machineNow = Date.now;
  Date.now = () => machineNow() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (date, args, newTarget) =>
      Reflect.construct(date, args.length ? args : [date.now()], newTarget),
  });
}

// All tests run on the same date, whenever they are started.
moveClock(timeAhead);
