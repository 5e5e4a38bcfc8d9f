/** The school's day and hour, as "2026-10-05 08:00". */
export const schoolClock = new Intl.DateTimeFormat("sv-SE", {
  timeZone: "Europe/Warsaw",
  dateStyle: "short",
  timeStyle: "short",
});
