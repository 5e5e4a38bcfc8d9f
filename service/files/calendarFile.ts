interface CalendarEvent {
  id: string;
  /** Must grow with each change, so that a calendar app replaces its old entry. */
  version: number;
  changedAt: string;
  startsAt: string;
  endsAt: string;
  title: string;
  text: string;
  place: string;
  link: string;
}

/**
 * Returns one event as an iCalendar file. Its times are in UTC, so each calendar app shows local
 * time.
 */
export function calendarFile(event: CalendarEvent): Response {
  const lines = [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//VovazEzozer//PL",
    "METHOD:PUBLISH",
    "BEGIN:VEVENT",
    `UID:${event.id}@vovazezozer`,
    `SEQUENCE:${event.version}`,
    `DTSTAMP:${utc(event.changedAt)}`,
    `DTSTART:${utc(event.startsAt)}`,
    `DTEND:${utc(event.endsAt)}`,
    `SUMMARY:${escapeText(event.title)}`,
    `DESCRIPTION:${escapeText(event.text)}`,
    `LOCATION:${escapeText(event.place)}`,
    `URL:${event.link}`,
    "END:VEVENT",
    "END:VCALENDAR",
  ];
  return new Response(lines.map((line) => `${fold(line)}\r\n`).join(""), {
    headers: { "Content-Type": "text/calendar; charset=utf-8" },
  });
}

/** "20261215T150000Z" */
const utc = (stamp: string) => new Date(stamp).toISOString().replace(/[-:]|\.\d+/g, "");

/** Escapes a text so that it can neither end its line nor start another property. */
const escapeText = (text: string) =>
  text
    .replace(/[\\;,]/g, "\\$&")
    .replace(/\r\n?|\n|\u2028|\u2029/g, "\\n")
    .replace(/\p{Cc}/gu, " ");

const LINE_BYTES = 75;

/** Breaks a long line between characters. Each continuation line begins with a space. */
function fold(line: string): string {
  let folded = "";
  let length = 0;
  for (const character of line) {
    const bytes = Buffer.byteLength(character);
    if (length + bytes > LINE_BYTES) {
      folded += "\r\n ";
      length = 1;
    }
    folded += character;
    length += bytes;
  }
  return folded;
}
