/*
 * Creates the records of an open school year and, if the store holds annual statements for the
 * year before, those of a closed one. The statements must therefore be stored first: they supply
 * the classes, the rosters and, through their publications, the results. The closed year is built
 * in a fixed order, because later records point to earlier ones: the year itself, a decision for
 * each pupil, an archive with its text and hash, and last the certificates.
 */
import {
  publicationsIn,
  type StatementDocument,
  statementsIn,
} from "../journal/classification/statementStore";
import { archiveFilesIn } from "../journal/year/archiveFiles";
import { composeJournal, composeResults } from "../journal/year/composeArchiveFile";
import { resultsDigest } from "../journal/year/readClasses";
import {
  type AuditInfo,
  archivesIn,
  certificatesIn,
  decisionId,
  decisionsIn,
  yearsIn,
} from "../journal/year/yearStore";
import type { Store } from "../store/openStore";
import { sha256 } from "../store/sha256";
import { timestampOf } from "./demoContext";
import { demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";

/** Adds the current year, and the previous one, which is closed. */
export function addSchoolYears(store: Store, year: string): void {
  // The year is written like 2024/2025. Its first four characters are the starting year, from
  // which the previous year 2023/2024 is derived below.
  const startYear = year.slice(0, 4);
  const createdAt = timestampOf(`${startYear}-09-01 08:30`);
  const actor = store.people.user(staffIdOf("director"))?.name ?? "";
  yearsIn(store).addDemo(demoSchoolId, {
    id: demoId(`school year:${year}`),
    ownerId: staffIdOf("director"),
    createdAt,
    data: {
      year,
      status: "OPEN",
      statements: {},
      steps: [{ what: "CREATED", about: year, at: createdAt, actor, reason: "" }],
    },
  });

  const previousYear = `${Number(startYear) - 1}/${startYear}`;
  // Without annual statements there is nothing to close, and only the open year is added.
  const annualStatements = statementsIn(store)
    .list(demoSchoolId)
    .filter(({ data }) => data.year === previousYear && data.type === "ANNUAL");
  // Add a closed year only once, since it must never change.
  if (
    annualStatements.length &&
    !yearsIn(store).find(demoSchoolId, demoId(`school year:${previousYear}`))
  ) {
    addClosedYear(store, previousYear, annualStatements, actor);
  }
}

function addClosedYear(
  store: Store,
  year: string,
  annual: readonly StatementDocument[],
  actor: string,
): void {
  const school = store.people.school(demoSchoolId);
  if (!school) return;
  const endYear = year.slice(5);
  // Takes a day and time in the June that ends the year: for 2023/2024, "24 14:12" stands for
  // 2024-06-24 14:12.
  const auditInfoAt = (timeInJune: string, reason: string): AuditInfo => ({
    at: timestampOf(`${endYear}-06-${timeInJune}`),
    actor,
    reason,
  });
  const councilReference = `Uchwała rady pedagogicznej nr 10/${year}`;
  const closing = auditInfoAt("24 14:12", "Komplet wyników i decyzji sprawdzony z wychowawcami.");
  // `statements` maps each class to its statement. If a class had two, the later one in the list
  // would win.
  const yearDocument = yearsIn(store).add(
    school.id,
    staffIdOf("director"),
    {
      year,
      status: "CLOSED",
      statements: Object.fromEntries(annual.map(({ id, data }) => [data.classId, id])),
      steps: [{ what: "CLOSED", about: councilReference, ...closing }],
    },
    demoId(`school year:${year}`),
  );

  // Sorting by grade puts 4a before 5a, and classes of the same grade keep the order of their
  // statements. The order carries over to the pupils and so to the certificate numbers.
  const classes = annual
    .map(({ data: { classId: id, className: name, roster } }) => {
      const teacherId = store.people.schoolClass(id)?.teacherId ?? "";
      return { id, name, grade: Number.parseInt(name, 10), teacherId, roster };
    })
    .sort((one, other) => one.grade - other.grade);
  // Maps each pupil to a digest of the published results. A statement without a publication adds
  // none, and its pupils get empty `results` in their decisions.
  const results = new Map(
    annual.flatMap(({ id }) => {
      const [publication] = publicationsIn(store).list(school.id, id);
      return (
        publication?.data.students.map((pupil) => [pupil.id, resultsDigest(pupil)] as const) ?? []
      );
    }),
  );
  const pupils = classes.flatMap(({ roster }) => roster);
  for (const { id: studentId } of pupils) {
    const decision = {
      studentId,
      decision: "PROMOTED",
      results: results.get(studentId) ?? "",
      earlier: [],
      ...auditInfoAt("23 11:20", `Pozytywne oceny roczne. ${councilReference}.`),
    } as const;
    decisionsIn(store).add(
      school.id,
      yearDocument.id,
      decision,
      decisionId(yearDocument.id, studentId),
    );
  }

  // Shared by the composed text and the archive record, so that both name the same classes and
  // council resolution.
  const archive = { sequence: 1, councilReference, classes };
  // Both composers are given the store, so the text is put together only after the decisions are
  // in it.
  const text = [
    ...composeJournal({ store, school }, yearDocument),
    composeResults({ store, school }, yearDocument, { ...archive, previous: "" }),
  ].join("");
  const createdAt = `${endYear}-06-24 14:12`;
  // The hash must cover exactly the text that is saved below under the same id, or the two no
  // longer match.
  const { id } = archivesIn(store).add(school.id, yearDocument.id, {
    ...archive,
    createdAt,
    sha256: sha256(text),
  });
  archiveFilesIn(store).add(school.id, yearDocument.id, { text }, id);

  for (const [index, { id: studentId }] of pupils.entries()) {
    // The numbers run on through all classes. The first pupil of 2023/2024 gets SP/2024/001, in
    // step with position 1 in the register.
    const number = `SP/${endYear}/${String(index + 1).padStart(3, "0")}`;
    const misprint = auditInfoAt(
      "25 09:40",
      "Błędna data urodzenia na druku. Wydano nowe świadectwo.",
    );
    // The fourth pupil's certificate is voided and carries a second set of audit details under
    // `voided`. The others are issued.
    certificatesIn(store).add(school.id, yearDocument.id, {
      studentId,
      number,
      templateReference: "Świadectwo promocyjne szkoły podstawowej",
      issueDate: `${endYear}-06-26`,
      externalDocumentReference: `Księga świadectw, poz. ${index + 1}`,
      ...auditInfoAt("26 08:15", "Zakończenie roku szkolnego"),
      ...(index === 3 ? { status: "VOIDED", voided: misprint } : { status: "ISSUED" }),
    });
  }
}
