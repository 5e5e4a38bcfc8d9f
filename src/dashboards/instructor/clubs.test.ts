import { afterEach, expect, it } from "vitest";
import { rememberLocale } from "../../core/locale/locale";
import { clubDayLabel, clubWeekdayName } from "./clubDays";
import { attendanceTone, clubFigures, nextSession } from "./clubFigures";
import type { InstructorClub, InstructorSession } from "./instructorDashboard";

globalThis.document ??= { documentElement: {} } as Document;
afterEach(() => rememberLocale("pl"));

const club = (attendanceRate: number | null) =>
  ({ enrolled: 10, requests: 1, waitlist: 2, attendanceRate }) as InstructorClub;

it.each([
  ["rounds halves up and ignores unknown rates", [90, null, 71], 81],
  ["counts a rate of 0", [0, 50], 25],
  ["is unknown without rates", [null], null],
  ["is unknown without clubs", [], null],
])("the clubs' average attendance %s", (_what, rates, attendance) => {
  const count = rates.length;
  expect(clubFigures(rates.map(club))).toEqual({
    participants: 10 * count,
    waiting: 3 * count,
    attendance,
  });
});

it("skips cancelled meetings when it finds the next one", () => {
  const session = (day: string, cancelled: boolean) => ({ day, cancelled }) as InstructorSession;
  const next = session("2026-12-15", false);
  expect(nextSession([session("2026-12-08", true), next])).toBe(next);
  expect(nextSession([session("2026-12-08", true)])).toBeUndefined();
});

it("colours attendance by its thresholds", () =>
  expect([85, 84, 70, 69].map(attendanceTone)).toEqual(["mint", "blue", "blue", "orange"]));

it("names days in the user's language", () => {
  const names = () => [0, 1, 3, 7, 8].map(clubWeekdayName);
  expect(names()).toEqual(["", "poniedziałek", "środa", "niedziela", ""]);
  expect(clubDayLabel("2026-12-08", "2026-12-08")).toBe("Dzisiaj");
  expect(clubDayLabel("2026-12-08", "2026-12-07")).toBe("wtorek, 8 grudnia");
  rememberLocale("en");
  expect(names()[1]).toBe("Monday");
});
