import { leadershipRoles } from "../../../src/core/school/roles";
import {
  type ClassificationType,
  classificationResultText,
} from "../../../src/journal/classification/classificationStatement";
import { absentStatuses } from "../../../src/journal/records/recordOptions";
import { promotionDecisionLabels } from "../../../src/journal/year/schoolYear";
import { createTextPdf, type TextPdf } from "../../files/createTextPdf";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { publicationsIn, type Snapshot, statementsIn } from "../classification/statementStore";
import { certificatesIn, decisionId, decisionsIn, findYear, type YearDocument } from "./yearStore";

const titles: Record<ClassificationType, string> = {
  MIDYEAR: "Klasyfikacja śródroczna",
  ANNUAL: "Klasyfikacja roczna",
};

/**
 * A pupil's year for the family: published results, the school's decision, issued documents and
 * attendance.
 */
export function createAnnualReportPdf(call: Call<"id" | "file">): Promise<Response> {
  call.allow([...leadershipRoles, "PARENT", "STUDENT"]);
  const { store, school, user, params } = call;
  const year = findYear(call);
  const [studentId = "", extension] = params.file.split(".");
  const pupil = store.people.user(studentId);
  if (extension !== "pdf" || !pupil || !visibleTo(store, user).hasPupil(studentId)) {
    throw Refusal.notFound();
  }
  const publications = publicationsOf(call, year, studentId);
  const title = `Informacja roczna ${year.data.year}`;
  return createTextPdf({ title, school: school.name }, (pdf) => {
    pdf.field("Uczeń", pupil.name);
    pdf.field("Klasa", publications.at(-1)?.className ?? classNameOf(call, year, studentId));
    if (!publications.length) {
      pdf.line("Szkoła nie opublikowała jeszcze wyników klasyfikacji w tym roku.");
    }
    for (const publication of publications) writeResults(pdf, publication, studentId);
    writeYearEnd(call, pdf, year, studentId);
    writeAttendance(call, pdf, year, studentId);
    pdf.gap();
    pdf.note("Dokument informacyjny. Nie zastępuje świadectwa ani urzędowego arkusza ocen.");
  });
}

const classNameOf = ({ store, school }: Call, { data }: YearDocument, studentId: string): string =>
  (store.people.classIdsByUser(school.id).get(studentId) ?? [])
    .map((classId) => store.people.schoolClass(classId))
    .find((schoolClass) => schoolClass?.year === data.year)?.name ?? "";

/** The newest publication of each statement that includes the pupil, the earlier term first. */
function publicationsOf(
  { store, school }: Call,
  year: YearDocument,
  studentId: string,
): Snapshot[] {
  return statementsIn(store)
    .list(school.id)
    .filter(({ data }) => data.year === year.data.year)
    .flatMap(({ id }) => publicationsIn(store).list(school.id, id)[0]?.data ?? [])
    .filter(({ students }) => students.some(({ id }) => id === studentId))
    .sort((one, other) => one.to.localeCompare(other.to));
}

function writeResults(pdf: TextPdf, publication: Snapshot, studentId: string): void {
  const { type, students, sequence, councilReference } = publication;
  pdf.heading(titles[type]);
  for (const subject of students.find(({ id }) => id === studentId)?.subjects ?? []) {
    const result = classificationResultText(subject, subject.mode);
    if (subject.mode === "DESCRIPTIVE" && subject.result === "GRADE") {
      pdf.field(subject.name, result);
    } else {
      pdf.row(subject.name, result);
    }
  }
  pdf.gap();
  pdf.note(`Wersja ${sequence} zestawienia. Podstawa: ${councilReference}`);
}

/**
 * Writes the promotion decision and the issued documents. Leaders can change decisions until the
 * year is closed, so don't show them before.
 */
function writeYearEnd(call: Call, pdf: TextPdf, year: YearDocument, studentId: string): void {
  if (year.data.status !== "CLOSED") return;
  const { store, school } = call;
  const decision = decisionsIn(store).find(school.id, decisionId(year.id, studentId));
  const documents = certificatesIn(store)
    .list(school.id, year.id)
    .filter(({ data }) => data.studentId === studentId && data.status === "ISSUED");
  if (!decision && !documents.length) return;
  pdf.heading("Zakończenie roku");
  if (decision) pdf.row("Decyzja szkoły", promotionDecisionLabels[decision.data.decision]);
  for (const { data } of documents) {
    pdf.row(`Wydany dokument z dnia ${data.issueDate}`, data.number);
  }
}

function writeAttendance(
  { store, school }: Call,
  pdf: TextPdf,
  year: YearDocument,
  studentId: string,
): void {
  const entries = store.records
    .list(school.id, "attendance", studentId)
    .filter(({ classId }) => store.people.schoolClass(classId)?.year === year.data.year);
  if (!entries.length) return;
  const count = (...statuses: string[]) =>
    String(entries.filter(({ data }) => statuses.includes(data.status)).length);
  pdf.heading("Frekwencja");
  pdf.row("Lekcje z zapisaną obecnością", String(entries.length));
  pdf.row("Nieobecności", count(...absentStatuses));
  pdf.row("w tym nieusprawiedliwione", count("Nieobecny"));
  pdf.row("Spóźnienia", count("Spóźniony"));
}
