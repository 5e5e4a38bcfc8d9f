import { expect, it } from "vitest";
import { calendarFile } from "./calendarFile";

const event = {
  id: "1",
  version: 2,
  changedAt: "2026-12-01T08:00:00.123Z",
  startsAt: "2026-12-15T16:00:00+01:00",
  endsAt: "2026-12-15T15:20:00.000Z",
  title: "",
  text: "",
  place: "",
  link: "https://szkola.example/app/consultations?open=1",
};

/** Returns the values of all properties with this name, with folded lines joined again. */
async function read(change: Partial<typeof event>, name: string) {
  const file = await calendarFile({ ...event, ...change }).text();
  const lines = file.replaceAll("\r\n ", "").split("\r\n");
  const found = lines.filter((line) => line.startsWith(`${name}:`));
  return found.map((line) => line.slice(name.length + 1));
}

it("writes times in UTC", async () => {
  expect(await read({}, "DTSTART")).toEqual(["20261215T150000Z"]);
  expect(await read({}, "DTEND")).toEqual(["20261215T152000Z"]);
});

it.each([
  ["sala 16, parter; wejście B\\C", "sala 16\\, parter\\; wejście B\\\\C"],
  ["Ułamki\r\nATTENDEE:mailto:ktos@obcy.example", "Ułamki\\nATTENDEE:mailto:ktos@obcy.example"],
  ["a\rb\nc\u2028d\u0000e", "a\\nb\\nc\\nd e"],
])("escapes %j, so that it can't start another property", async (text, escaped) => {
  expect(await read({ text }, "DESCRIPTION")).toEqual([escaped]);
  expect(await read({ text }, "ATTENDEE")).toEqual([]);
});

it("folds long lines between characters", async () => {
  const title = "Żółć 🤖 ".repeat(30);
  const file = await calendarFile({ ...event, title }).text();
  expect(Math.max(...file.split("\r\n").map((line) => Buffer.byteLength(line)))).toBe(75);
  expect(await read({ title }, "SUMMARY")).toEqual([title]);
});
