import { expect, it } from "vitest";
import type { RecordKindKey } from "./recordKinds";
import {
  recordDay,
  recordSummary,
  recordTitle,
  sharedStatus,
  shownStatus,
  timeLeft,
} from "./recordText";
import type { RecordData, SchoolRecord } from "./schoolRecord";

const record = (data: RecordData, status = "ACTIVE") => ({ data, status }) as SchoolRecord;
/** Each record below is linked to this one, as a submission is to its assignment. */
const linkedRecord = record({ title: "Wiersz o zimie" });

it.each<[string, RecordKindKey, RecordData, string, string]>([
  [
    "its own title",
    "lessons",
    { title: "Ułamki", start: "08:00", end: "08:45" },
    "Ułamki",
    "08:00–08:45",
  ],
  ["the subject", "grades", { subject: "Muzyka", description: "Śpiew" }, "Muzyka", "Śpiew"],
  [
    "the title of the linked record",
    "submissions",
    { answer: "Śnieg skrzypi" },
    "Wiersz o zimie",
    "Śnieg skrzypi",
  ],
  [
    "the status of an absence",
    "attendance",
    { status: "Nieobecny" },
    "Nieobecny",
    "Wiersz o zimie",
  ],
])("a list shows a record by %s", (_what, kind, data, title, summary) => {
  expect(recordTitle(kind, record(data), linkedRecord).text).toBe(title);
  expect(recordSummary(record(data), linkedRecord).text).toBe(summary);
});

it("dates a substitution by its lesson, not by the day when it was entered", () => {
  const entered = { ...record({ reason: "Konkurs" }), createdAt: "2026-12-28T09:00:00.000Z" };
  expect(recordDay(entered, record({ day: "2026-12-29" }))).toBe("2026-12-29");
  expect(recordDay(entered)).toBe("2026-12-28");
});

it("shows a record without any title by its kind", () => {
  expect(recordTitle("submissions", record({}))).toEqual({ text: "Praca", untranslated: false });
});

it.each([
  [["OPEN", "OPEN"], "OPEN"],
  [["OPEN", "RESOLVED"], undefined],
  // One record has nothing to share its status with.
  [["OPEN"], undefined],
  [[], undefined],
])("the statuses %j have %j in common", (statuses, shared) => {
  expect(sharedStatus(statuses.map((status) => record({}, status)))).toBe(shared);
});

it.each([
  ["given", true, "ACTIVE", "ACTIVE"],
  ["refused", false, "DECLINED", undefined],
])("a %s consent stands out only if it is refused", (_what, accepted, shown, shared) => {
  const consent = record({ accepted });
  expect(shownStatus(consent)).toBe(shown);
  expect(sharedStatus([consent, consent])).toBe(shared);
});

it.each([
  ["2026-12-31", "termin za 3 dni"],
  ["2026-12-29", "termin jutro"],
  ["2026-12-28", "termin dzisiaj"],
  ["2026-12-27", "termin minął"],
  ["", "—"],
])("the due date %j reads %j", (due, text) => expect(timeLeft(due, "2026-12-28")).toBe(text));
