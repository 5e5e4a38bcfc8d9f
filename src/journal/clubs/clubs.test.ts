/*
 * Checks the club helpers that need neither a rendered page nor a server: which buttons a club
 * offers, which meeting opens, how unsaved attendance marks are laid over saved entries, and how
 * long an enrolment request ID lives. The first two are tables with one case per row. The last two
 * are sequences in which each step builds on the marks or the map left by the one before, so their
 * statements can't be reordered.
 */
import { expect, it } from "vitest";
import { chooseMeeting } from "./chooseMeeting";
import type { ClubDetails, ClubSheetEntry, ClubTransition, FullClub } from "./club";
import { enrollmentRequestId, forgetSavedEnrollments } from "./clubRequestIds";
import { clubTransitions } from "./clubTransitions";
import { markedRows, rollRows, withMark, withRestPresent } from "./rollRows";

// Each row lists just what differs from an active, open club that isn't over. The order of the
// expected steps counts too, as it is the order of the buttons.
it.each<[string, Partial<FullClub>, ClubTransition[]]>([
  ["has open enrolment", {}, ["CLOSE_ENROLLMENT", "CANCEL"]],
  ["has closed enrolment", { enrollmentOpen: false }, ["OPEN_ENROLLMENT", "CANCEL"]],
  ["is over", { ended: true }, ["CLOSE_ENROLLMENT", "CANCEL", "ARCHIVE"]],
  ["is cancelled", { status: "CANCELLED" }, ["REACTIVATE", "ARCHIVE"]],
  ["is cancelled and over", { status: "CANCELLED", ended: true }, ["ARCHIVE"]],
  ["is archived", { status: "ARCHIVED", ended: true }, []],
])("offers the next steps of a club that %s", (_what, change, transitions) => {
  // The row's change is spread last so that it overrides the defaults, and "as const" keeps
  // "ACTIVE" a literal that fits the status type.
  const club = { status: "ACTIVE", enrollmentOpen: true, ended: false, ...change } as const;
  expect(clubTransitions(club)).toEqual(transitions);
});

/**
 * A fixed day keeps the rows independent of the clock.
 */
const today = "2026-12-08";
it.each([
  ["the latest one up to today", ["2026-12-01", "2026-12-07", "2026-12-14"], "", "2026-12-07"],
  ["today's one", ["2026-12-01", "2026-12-08", "2026-12-15"], "", "2026-12-08"],
  ["the first if all are in the future", ["2026-12-09", "2026-12-16"], "", "2026-12-09"],
  ["the selected one", ["2026-12-01", "2026-12-08"], "2026-12-01", "2026-12-01"],
  ["another if the selected one no longer exists", ["2026-12-01"], "2026-12-08", "2026-12-01"],
  ["none", [], "", undefined],
])("opens the meeting: %s", (_what, days, chosen, day) => {
  const occurrences = days.map((day) => ({ day, cancelled: false, reason: "" }));
  // With no meetings there is nothing to read a day from, so the last row expects undefined.
  expect(chooseMeeting(occurrences, chosen, today)?.day).toBe(day);
});

/**
 * An entry nobody has recorded yet: no status, version 0.
 */
const entry = (studentId: string, change: Partial<ClubSheetEntry> = {}): ClubSheetEntry => ({
  studentId,
  name: studentId,
  status: "",
  minutes: 0,
  note: "",
  version: 0,
  ...change,
});

it("keeps unsaved marks when newer attendance loads, and shows a colleague's different status", () => {
  const before = [entry("ala"), entry("olek"), entry("ewa", { status: "ABSENT", version: 2 })];
  let marks = withMark({}, entry("ala"), { status: "LATE" });
  // The row comes from rollRows because withMark copies the status from the row it is given. A
  // fresh entry would replace LATE with no status.
  marks = withMark(marks, rollRows(before, marks)[0] ?? entry("ala"), { minutes: 10 });
  // Olek alone gets PRESENT here: Ala is LATE by her mark and Ewa is ABSENT in the saved entry.
  marks = withRestPresent(marks, rollRows(before, marks));
  // Meanwhile a colleague has saved the same status for Olek, and another one for Ala.
  const now = [
    entry("ala", { status: "EXCUSED", version: 1 }),
    entry("olek", { status: "PRESENT", version: 1 }),
    entry("ewa", { status: "PRESENT", version: 3 }),
  ];
  // Ala was marked at version 0 and is now at 1 with another status, so EXCUSED is reported.
  // Olek's version moved too, but to the same status. Ewa has no mark, so her new entry passes
  // through.
  const rows = rollRows(now, marks);
  expect(rows.map(({ status, minutes, newerStatus }) => [status, minutes, newerStatus])).toEqual([
    ["LATE", 10, "EXCUSED"],
    ["PRESENT", 0, undefined],
    ["PRESENT", 0, undefined],
  ]);
  const [ala, olek = entry("")] = rows;
  // Clearing Olek's status hides his saved PRESENT, so he isn't sent. Ala goes out with the
  // current version 1, not the 0 she was marked at.
  marks = withMark(marks, olek, { status: "" });
  expect(
    markedRows(rollRows(now, marks)).map(({ studentId, version }) => [studentId, version]),
  ).toEqual([
    [ala?.studentId, 1],
    ["ewa", 3],
  ]);
});

it("repeats an enrolment with the same request ID until it is saved, then uses a new one", () => {
  const ids = new Map<string, string>();
  // Holds just the fields this test needs, hence the cast. Without an argument, Ala has no
  // enrolment.
  const details = (enrollment?: object) =>
    ({ club: { id: "szachy", my: [{ studentId: "ala", enrollment }] } }) as unknown as ClubDetails;
  const ala = enrollmentRequestId(ids, "szachy", "ala");
  const olek = enrollmentRequestId(ids, "szachy", "olek");
  const inChoir = enrollmentRequestId(ids, "chor", "olek");
  // Nothing shows an enrolment yet, so the ID has to survive this reload.
  forgetSavedEnrollments(ids, details(), undefined);
  expect(enrollmentRequestId(ids, "szachy", "ala")).toBe(ala);

  forgetSavedEnrollments(ids, details({ status: "ENROLLED" }), undefined);
  expect(enrollmentRequestId(ids, "szachy", "ala")).not.toBe(ala);
  // A manager's page sees the enrolment because the pupil is missing from the candidates.
  forgetSavedEnrollments(ids, details(), [{ id: "ewa", name: "Ewa", classes: "5a" }]);
  // Olek isn't among the candidates, which counts as enrolled in this club, while his ID for the
  // choir stays.
  expect(enrollmentRequestId(ids, "szachy", "olek")).not.toBe(olek);
  expect(enrollmentRequestId(ids, "chor", "olek")).toBe(inChoir);
});
