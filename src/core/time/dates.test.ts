import { afterEach, describe, expect, it, vi } from "vitest";
import { rememberLocale } from "../locale/locale";
import {
  addDays,
  formatDay,
  formatMoment,
  formatShortTimestamp,
  localDateTime,
  localToday,
  parseServerTimestamp,
  shortDay,
  utcToday,
  warsawMoment,
  warsawToday,
  weekday,
  weekStart,
  withIsoDays,
} from "./dates";

vi.stubGlobal("document", { documentElement: {} });
afterEach(() => rememberLocale("pl"));

it("writes a short day in digits in Polish, and with the month's name in English", () => {
  expect(shortDay("2026-11-09")).toBe("09.11");
  rememberLocale("en");
  expect(shortDay("2026-11-09")).toBe("9 Nov");
});

it("distinguishes the date in Warsaw from the UTC date", () => {
  const winterMidnight = new Date("2026-01-31T23:30:00Z");
  expect([warsawToday(winterMidnight), utcToday(winterMidnight)]).toEqual([
    "2026-02-01",
    "2026-01-31",
  ]);
  expect(warsawToday(new Date("2026-06-30T21:59:00Z"))).toBe("2026-06-30");
  expect(warsawToday(new Date("2026-06-30T22:00:00Z"))).toBe("2026-07-01");
});

it.each([
  ["2026-01-15 16:00", "2026-01-15T15:00:00.000Z"],
  ["2026-07-15 16:00", "2026-07-15T14:00:00.000Z"],
  ["2026-03-29 01:59", "2026-03-29T00:59:00.000Z"],
  ["2026-03-29 03:00", "2026-03-29T01:00:00.000Z"],
  ["2026-10-25 02:59", "2026-10-25T00:59:00.000Z"],
  ["2026-10-25 03:00", "2026-10-25T02:00:00.000Z"],
])("it is %s in Warsaw at %s", (at, stamp) => expect(warsawMoment(at).toISOString()).toBe(stamp));

it.each([
  ["2026-02-28", 1, "2026-03-01"],
  ["2028-02-28", 1, "2028-02-29"],
  // The clocks change on these days.
  ["2026-03-28", 1, "2026-03-29"],
  ["2026-10-25", 1, "2026-10-26"],
  ["2026-01-01", -1, "2025-12-31"],
  ["jutro", 1, "jutro"],
])("%s plus %i days is %s", (day, days, sum) => expect(addDays(day, days)).toBe(sum));

it("begins the week on Monday", () => {
  const days = ["2026-03-02", "2026-03-05", "2026-03-08"];
  expect(days.map(weekday)).toEqual([1, 4, 7]);
  expect(days.map(weekStart)).toEqual(["2026-03-02", "2026-03-02", "2026-03-02"]);
});

it.each([
  ["11.11.2026, 3.5.2027;2027-01-06", "2026-11-11, 2027-05-03;2027-01-06"],
  ["rozdział 3.5.2", "rozdział 3.5.2"],
])("converts the dates in %j", (typed, converted) => expect(withIsoDays(typed)).toBe(converted));

describe("server timestamps", () => {
  it.each([
    ["2026-03-02 08:15:00", "2026-03-02T08:15:00Z"],
    [" 2026-03-02 08:15:00 +01:00 ", "2026-03-02T08:15:00 +01:00"],
    ["2026-03-02T08:15:00z", "2026-03-02T08:15:00z"],
    ["2026-03-02T08:15:00+0100", "2026-03-02T08:15:00+0100"],
    ["2026-03-02", "2026-03-02Z"],
  ])("%s is read as %s", (stamp, parsed) => expect(parseServerTimestamp(stamp)).toBe(parsed));

  it("are shown in the school's time and the user's language", () => {
    expect(formatMoment("2026-07-01 08:15:00")).toBe("1 lip 2026, 10:15");
    rememberLocale("en");
    expect(formatMoment("2026-07-01 08:15:00")).toBe("1 Jul 2026, 10:15");
  });
});

it.each<[Intl.DateTimeFormatOptions]>([
  [{ weekday: "long", day: "numeric", month: "long" }],
  [{ day: "numeric", month: "long", year: "numeric" }],
  [{ day: "numeric", month: "short", hour: "2-digit", minute: "2-digit" }],
  [{ day: "numeric", month: "long", hour: "2-digit", minute: "2-digit" }],
  [{ weekday: "long", hour: "2-digit", minute: "2-digit" }],
  [{ hour: "2-digit" }],
  [{ month: "short" }],
  [{ month: "long" }],
])("formats %j as the browser does, on each day of a year", (parts) => {
  for (const [locale, tag] of [
    ["pl", "pl-PL"],
    ["en", "en-GB"],
  ] as const) {
    rememberLocale(locale);
    const browser = new Intl.DateTimeFormat(tag, { timeZone: "Europe/Warsaw", ...parts });
    const stamps = Array.from(
      { length: 366 },
      (_, day) => `${addDays("2026-01-01", day)}T22:30:00Z`,
    );
    expect(stamps.map((stamp) => formatMoment(stamp, parts))).toEqual(
      stamps.map((stamp) => browser.format(new Date(stamp))),
    );
  }
});

it("uses the device's time zone if asked for it", () => {
  const stamp = "2026-07-01T02:30:00Z";
  const newYork = vi.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(240);
  const time = { hour: "2-digit", minute: "2-digit" } as const;
  expect([
    localToday(0, new Date(stamp)),
    localDateTime(Date.parse(stamp)),
    formatMoment(stamp, { ...time, timeZone: undefined }),
    formatMoment(stamp, time),
    formatDay("2026-07-01", { day: "numeric", month: "long" }),
  ]).toEqual(["2026-06-30", "2026-06-30T22:30", "22:30", "04:30", "1 lipca"]);
  newYork.mockRestore();
});

it("formats a moment that is already in the year 10000 in Warsaw", () =>
  expect(formatShortTimestamp("9999-12-31 23:30:00")).toBe("1 sty, 00:30"));

it("shows a dash for an invalid date", () => {
  expect([formatDay(""), formatDay("2026-13-01"), formatMoment("wczoraj")]).toEqual([
    "—",
    "—",
    "—",
  ]);
});
