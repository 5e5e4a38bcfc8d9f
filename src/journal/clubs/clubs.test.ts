import { expect, it } from "vitest";
import { chooseMeeting } from "./chooseMeeting";
import type { ClubDetails, ClubSheetEntry, ClubTransition, FullClub } from "./club";
import { enrollmentRequestId, forgetArrived } from "./clubRequestIds";
import { clubTransitions } from "./clubTransitions";
import { markedRows, rollRows, withMark, withRestPresent } from "./rollRows";

it.each<[string, Partial<FullClub>, ClubTransition[]]>([
  ["takes pupils", {}, ["CLOSE_ENROLLMENT", "CANCEL"]],
  ["takes nobody new", { enrollmentOpen: false }, ["OPEN_ENROLLMENT", "CANCEL"]],
  ["is over", { ended: true }, ["CLOSE_ENROLLMENT", "CANCEL", "ARCHIVE"]],
  ["is cancelled", { status: "CANCELLED" }, ["REACTIVATE", "ARCHIVE"]],
  ["is cancelled and over", { status: "CANCELLED", ended: true }, ["ARCHIVE"]],
  ["is archived", { status: "ARCHIVED", ended: true }, []],
])("leads a club on that %s", (_what, change, transitions) => {
  const club = { status: "ACTIVE", enrollmentOpen: true, ended: false, ...change } as const;
  expect(clubTransitions(club)).toEqual(transitions);
});

const today = "2026-12-08";
it.each([
  ["the latest one", ["2026-12-01", "2026-12-07", "2026-12-14"], "", "2026-12-07"],
  ["today's", ["2026-12-01", "2026-12-08", "2026-12-15"], "", "2026-12-08"],
  ["the first, when all are to come", ["2026-12-09", "2026-12-16"], "", "2026-12-09"],
  ["the one chosen", ["2026-12-01", "2026-12-08"], "2026-12-01", "2026-12-01"],
  ["another, when that has gone", ["2026-12-01"], "2026-12-08", "2026-12-01"],
  ["none", [], "", undefined],
])("shows of the meetings %s", (_what, days, chosen, day) => {
  const occurrences = days.map((day) => ({ day, cancelled: false, reason: "" }));
  expect(chooseMeeting(occurrences, chosen, today)?.day).toBe(day);
});

const entry = (studentId: string, change: Partial<ClubSheetEntry> = {}): ClubSheetEntry => ({
  studentId,
  name: studentId,
  status: "",
  minutes: 0,
  note: "",
  version: 0,
  ...change,
});

it("keeps what is being marked over every newer sheet, and tells what a colleague has marked", () => {
  const before = [entry("ala"), entry("olek"), entry("ewa", { status: "ABSENT", version: 2 })];
  let marks = withMark({}, entry("ala"), { status: "LATE" });
  marks = withMark(marks, rollRows(before, marks)[0] ?? entry("ala"), { minutes: 10 });
  marks = withRestPresent(marks, rollRows(before, marks));
  // Meanwhile a colleague has saved the same status for Olek, and another one for Ala.
  const now = [
    entry("ala", { status: "EXCUSED", version: 1 }),
    entry("olek", { status: "PRESENT", version: 1 }),
    entry("ewa", { status: "PRESENT", version: 3 }),
  ];
  const rows = rollRows(now, marks);
  expect(rows.map(({ status, minutes, meanwhile }) => [status, minutes, meanwhile])).toEqual([
    ["LATE", 10, "EXCUSED"],
    ["PRESENT", 0, undefined],
    ["PRESENT", 0, undefined],
  ]);
  const [ala, olek = entry("")] = rows;
  marks = withMark(marks, olek, { status: "" });
  expect(
    markedRows(rollRows(now, marks)).map(({ studentId, version }) => [studentId, version]),
  ).toEqual([
    [ala?.studentId, 1],
    ["ewa", 3],
  ]);
});

it("repeats an enrolment until it shows, and makes a new one after that", () => {
  const ids = new Map<string, string>();
  const details = (enrollment?: object) =>
    ({ club: { id: "szachy", my: [{ studentId: "ala", enrollment }] } }) as unknown as ClubDetails;
  const ala = enrollmentRequestId(ids, "szachy", "ala");
  const olek = enrollmentRequestId(ids, "szachy", "olek");
  const inChoir = enrollmentRequestId(ids, "chor", "olek");
  forgetArrived(ids, details(), undefined);
  expect(enrollmentRequestId(ids, "szachy", "ala")).toBe(ala);

  forgetArrived(ids, details({ status: "ENROLLED" }), undefined);
  expect(enrollmentRequestId(ids, "szachy", "ala")).not.toBe(ala);
  // A manager's page sees the enrolment because the pupil is missing from the candidates.
  forgetArrived(ids, details(), [{ id: "ewa", name: "Ewa", classes: "5a" }]);
  expect(enrollmentRequestId(ids, "szachy", "olek")).not.toBe(olek);
  expect(enrollmentRequestId(ids, "chor", "olek")).toBe(inChoir);
});
