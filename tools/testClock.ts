/** An ordinary Thursday at 11:00: lessons under way, a test open, homework due, terms soon to end. */
const MOMENT = "2026-12-10T10:00:00Z";

/** How far the tests' time is ahead of the machine's. */
export const timeAhead = Date.parse(MOMENT) - Date.now();

/** Moves the clock of the process or page that it runs in, which goes on from there. */
export function moveClock(ahead: number): void {
  const machineNow = Date.now;
  Date.now = () => machineNow() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (date, parts, made) =>
      Reflect.construct(date, parts.length ? parts : [date.now()], made),
  });
}

// All tests live on the same day, whenever they run.
moveClock(timeAhead);
