import { expect, it } from "vitest";
import {
  calendarEntryDates,
  dayChipText,
  entriesOnDay,
  isDayOff,
  nationwideEntries,
  schoolVoivodeship,
  upcomingEntries,
  winterBreaks,
} from "./schoolCalendar";

it.each([
  ["Mazowieckie", "mazowieckie"],
  ["ŁÓDZKIE", "łódzkie"],
  [" mazowieckie", undefined],
  ["mazowsze", undefined],
  [undefined, undefined],
])("reads the voivodeship %j as %j", (voivodeship, expected) =>
  expect(schoolVoivodeship({ voivodeship })).toBe(expected),
);

it.each([
  ["2027-02-01", undefined, ["Ferie · II termin (4 woj.)"]],
  ["2027-01-25", undefined, ["Ferie · I termin (6 woj.)"]],
  ["2027-01-25", "mazowieckie", []],
  ["2027-02-01", "mazowieckie", ["Ferie zimowe — II termin"]],
  ["2026-12-24", "pomorskie", ["Zimowa przerwa świąteczna", "Wigilia Bożego Narodzenia"]],
  ["2027-03-29", undefined, ["Wiosenna przerwa świąteczna", "Wielkanoc"]],
  ["2026-08-31", undefined, []],
] as const)(
  "shows the entries of %s to a school in the voivodeship %s",
  (day, voivodeship, texts) =>
    expect(entriesOnDay(day, voivodeship).map((entry) => dayChipText(entry, voivodeship))).toEqual(
      texts,
    ),
);

it.each([
  ["a public holiday", "2026-11-11", undefined, true],
  ["a school break", "2026-12-23", undefined, true],
  ["a Saturday in a school break", "2026-12-26", undefined, false],
  ["the school's own winter break", "2027-02-01", "mazowieckie", true],
  ["another voivodeship's winter break", "2027-01-25", "mazowieckie", false],
  ["a winter break if the school's voivodeship is unknown", "2027-02-01", undefined, false],
  ["an examination", "2027-05-10", "mazowieckie", false],
] as const)(
  "decides whether this is a weekday without classes: %s",
  (_what, day, voivodeship, expected) => expect(isDayOff(day, voivodeship)).toBe(expected),
);

it("lists the next entries, at most five, in the order of the calendar", () => {
  const ids = (today: string) => upcomingEntries(undefined, today).map(({ id }) => id);
  expect(ids("2026-08-31")).toHaveLength(5);
  expect(ids("2027-06-20")).toEqual([
    "zakonczenie-zajec-2027",
    "e8-2027-wyniki",
    "ferie-letnie-2027",
    "wniebowziecie-2027",
  ]);
  expect(ids("2027-09-01")).toEqual([]);
});

it("separates the school's winter break from the entries for the whole country", () => {
  expect(winterBreaks("pomorskie").map(({ id }) => id)).toEqual(["ferie-2027-tura-2"]);
  expect(nationwideEntries).toHaveLength(24);
});

it("formats single days and periods in Polish", () => {
  const dates = (day: string) => entriesOnDay(day, undefined).map(calendarEntryDates);
  expect(dates("2026-11-11")).toEqual(["śr., 11 listopada 2026"]);
  expect(dates("2026-12-23")).toEqual(["23 grudnia – 31 grudnia 2026"]);
});
