import { expect, it } from "vitest";
import type { RecordKindKey } from "./recordKinds";
import { recordSummary, recordTitle, sharedStatus, timeLeft } from "./recordText";
import type { RecordData, SchoolRecord } from "./schoolRecord";

const record = (data: RecordData, status = "ACTIVE") => ({ data, status }) as SchoolRecord;
const behind = record({ title: "Wiersz o zimie" });

it.each<[string, RecordKindKey, RecordData, string, string]>([
  [
    "a name of its own",
    "lessons",
    { title: "Ułamki", start: "08:00", end: "08:45" },
    "Ułamki",
    "08:00–08:45",
  ],
  ["the subject", "grades", { subject: "Muzyka", description: "Śpiew" }, "Muzyka", "Śpiew"],
  [
    "the work handed in",
    "submissions",
    { answer: "Śnieg skrzypi" },
    "Wiersz o zimie",
    "Śnieg skrzypi",
  ],
  [
    "an absence, and its lesson",
    "attendance",
    { status: "Nieobecny" },
    "Nieobecny",
    "Wiersz o zimie",
  ],
])("leads with %s", (_what, kind, data, title, summary) => {
  expect(recordTitle(kind, record(data), behind).text).toBe(title);
  expect(recordSummary(record(data), behind).text).toBe(summary);
});

it("names a record without any name by its kind", () => {
  expect(recordTitle("submissions", record({}))).toEqual({ text: "Praca", plain: false });
});

it.each([
  [["OPEN", "OPEN"], "OPEN"],
  [["OPEN", "RESOLVED"], undefined],
  [["OPEN"], undefined],
  [[], undefined],
])("of the states %j all share %s", (states, shared) => {
  expect(sharedStatus(states.map((status) => record({}, status)))).toBe(shared);
});

it.each([
  ["2026-12-31", "termin za 3 dni"],
  ["2026-12-29", "termin jutro"],
  ["2026-12-28", "termin dzisiaj"],
  ["2026-12-27", "termin minął"],
  ["", "—"],
])("until %j: %s", (due, text) => expect(timeLeft(due, "2026-12-28")).toBe(text));
