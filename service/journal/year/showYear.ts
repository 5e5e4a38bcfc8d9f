import type { SchoolYearCycle } from "../../../src/journal/year/schoolYear";
import type { Call } from "../../http/call";
import { showCertificate } from "./certificates";
import { readClasses } from "./readClasses";
import { archivesIn, certificatesIn, decisionsIn, type YearDocument } from "./yearStore";

/** A year for the school's leaders: the state of each class, and what is still undecided. */
export function showYear(call: Call, year: YearDocument): SchoolYearCycle {
  const { store, school } = call;
  const { id, version, data } = year;
  const classes = readClasses(call, year);
  const resultDigests = new Map(classes.flatMap((one) => [...one.resultDigests]));
  const students = classes.flatMap(({ name, roster }) =>
    roster.map((pupil) => ({ ...pupil, className: name })),
  );
  const decisions = decisionsIn(store)
    .list(school.id, id)
    .map(({ version, data: { studentId, decision, reason, results } }) => {
      // `results` is the digest of the results that the decision was based on.
      const confirmed = results === (resultDigests.get(studentId) ?? "");
      return { studentId, decision, reason, confirmed, version };
    });
  const decided = new Set(decisions.flatMap((one) => (one.confirmed ? [one.studentId] : [])));
  const missingDecisions = students.filter((pupil) => !decided.has(pupil.id)).length;
  const isReady = classes.length > 0 && classes.every(({ ready }) => ready) && !missingDecisions;

  return {
    id,
    school_year: data.year,
    status: data.status,
    version,
    ready: data.status === "OPEN" && isReady,
    classes: classes.map(({ resultDigests: _, roster, ...row }) => ({
      ...row,
      roster: roster.map(({ id }) => ({ id })),
    })),
    students,
    decisions,
    missingDecisions,
    archives: archivesIn(store)
      .list(school.id, id)
      .map(({ id, data: { classes: _, ...archive } }) => ({ id, ...archive })),
    certificates: certificatesIn(store).list(school.id, id).map(showCertificate),
  };
}
