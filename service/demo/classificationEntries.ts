/*
 * Builds the subject list of a demo classification statement and the stored entries that go with
 * it. subjectsAt comes first and derives subject ids from the statement's id; generateEntries then
 * pairs the pupils of a roster with those subjects. For each pair, entryState decides between no
 * entry, a draft and a confirmed one, and resultOf supplies the grade, text or exemption. Both go
 * by the pupil's position in the roster, so reordering the roster moves gaps and special cases to
 * other pupils.
 */
import type {
  ClassificationSubject,
  StatementPupil,
} from "../../src/journal/classification/classificationStatement";
import { behaviourSubject } from "../../src/journal/grades/predictedGrades";
import type { StoredEntry } from "../journal/classification/statementStore";
import type { DemoContext } from "./demoContext";
import { termGradeOf } from "./grades";
import { staffIdOf } from "./ids";
import { behaviourOf } from "./predictedGrades";
import { demoId } from "./seeded";
import { type DemoClassName, demoStaff } from "./staff";
import { assessments } from "./texts/assessments";
import { hoursOfWeek, teacherOf } from "./timetable";

/** The order on a school certificate. */
const subjectOrder = [
  "Język polski",
  "Język angielski",
  "Język niemiecki",
  "Historia",
  "Przyroda",
  "Geografia",
  "Biologia",
  "Chemia",
  "Fizyka",
  "Matematyka",
  "Informatyka",
  "Technika",
  "Plastyka",
  "Muzyka",
  "WF",
];

/** The subjects that a class had in this grade, with today's teachers. */
export function subjectsAt(
  grade: number,
  className: DemoClassName,
  statementId: string,
): ClassificationSubject[] {
  const formTutor = demoStaff.find(({ formTutorOf }) => formTutorOf === className)?.key ?? "";
  // The default also applies when a caller passes undefined, so a subject whose teacher is not
  // found goes to the form tutor.
  const subject = (name: string, mode: ClassificationSubject["mode"], by = formTutor) => ({
    id: demoId(`${statementId}:${name}`),
    name,
    teacherId: staffIdOf(by),
    mode,
  });
  // Grades 1 to 3 take their subjects from the keys of the assessment texts, so each subject here
  // has texts that resultOf can look up by the same name.
  if (grade <= 3) {
    const english = teacherOf(className, "Język angielski")?.key;
    return Object.keys(assessments).map((name) =>
      subject(name, "DESCRIPTIVE", name === "Język angielski" ? english : formTutor),
    );
  }
  // Grade 4 borrows the timetable of 4a, grades 5 and 6 that of 5a, and grades 7 and up that of
  // 7b.
  const similarClass = grade === 4 ? "4a" : grade >= 7 ? "7b" : "5a";
  // Every week has the same timetable, so any Monday works.
  const teachers = new Map<string, string>(
    hoursOfWeek("2024-09-02")
      .filter((hour) => hour.className === similarClass)
      .map((hour) => [hour.subject, hour.teacher.key]),
  );
  // A subject needs both a place in subjectOrder and an hour in the timetable to appear; behaviour
  // has no hours, so it is added by hand at the end.
  return [
    ...subjectOrder
      .filter((name) => teachers.has(name))
      .map((name) => subject(name, "NUMERIC", teachers.get(name))),
    subject(behaviourSubject, "BEHAVIOUR"),
  ];
}

/** Unfinished entries of the current term, by the pupils' positions in the register. */
const gaps: Record<string, { missing: readonly number[]; drafts: readonly number[] }> = {
  Informatyka: { missing: [0, 2, 12], drafts: [9, 15] },
  Plastyka: { missing: [6, 16], drafts: [] },
  Matematyka: { missing: [5, 8], drafts: [7] },
};

/** Music and art finish the first term early. */
const earlySubjects = ["Muzyka", "Plastyka"];

/** The classes are at different stages: almost finished, just started, or complete. */
function entryState(className: DemoClassName, subject: string, index: number) {
  if (className === "7b") return "confirmed";
  if (className === "5a") return earlySubjects.includes(subject) ? "confirmed" : "missing";
  // A subject without listed gaps gets two empty lists and is confirmed for the whole class. In
  // Informatyka, position 2 is missing, 9 is a draft and 3 is confirmed.
  const { missing, drafts } = gaps[subject] ?? { missing: [], drafts: [] };
  if (missing.includes(index)) return "missing";
  return drafts.includes(index) ? "draft" : "confirmed";
}

interface StatementDetails {
  className: DemoClassName;
  subjects: readonly ClassificationSubject[];
  roster: readonly StatementPupil[];
  /** True if no entry may be missing, since the grades are approved. */
  isComplete: boolean;
}

export function generateEntries(demo: DemoContext, statement: StatementDetails): StoredEntry[] {
  const { className, subjects, roster, isComplete } = statement;
  return roster.flatMap((pupil, index) =>
    subjects.flatMap((subject) => {
      // Approved grades bypass entryState, so the gaps of the current term cannot leak into a
      // complete statement.
      const state = isComplete ? "confirmed" : entryState(className, subject.name, index);
      // A missing entry is left out altogether, not stored with an empty value; flatMap drops the
      // empty array.
      if (state === "missing") return [];
      const result = resultOf(demo, pupil, subject, index);
      const ids = { studentId: pupil.id, subjectId: subject.id };
      return [{ ...ids, ...result, confirmed: state === "confirmed" }];
    }),
  );
}

function resultOf(
  demo: DemoContext,
  pupil: StatementPupil,
  { name, mode }: ClassificationSubject,
  index: number,
): Pick<StoredEntry, "result" | "value" | "description"> {
  if (mode === "DESCRIPTIVE") {
    // If no text is found, the index becomes NaN and the description ends up empty. With three
    // texts, positions 0 and 3 share the first one.
    const texts = Object.entries(assessments).find(([subject]) => subject === name)?.[1] ?? [];
    // Pupils next to each other in the register get different texts.
    return { result: "GRADE", value: "", description: texts[index % texts.length] ?? "" };
  }
  // These two exceptions depend on subject and position alone, so they also occur in complete
  // statements. A roster of ten pupils or fewer has no position 10.
  if (name === "WF" && index === 10) {
    const description = "Zwolnienie lekarskie z ćwiczeń fizycznych do końca okresu.";
    return { result: "EXEMPT", value: "", description };
  }
  if (name === "Chemia" && index === 3) {
    const description =
      "Ponad połowa nieobecności na zajęciach. Termin egzaminu klasyfikacyjnego uzgodniono z rodzicami.";
    return { result: "NOT_CLASSIFIED", value: "", description };
  }
  const value = mode === "BEHAVIOUR" ? behaviourOf(demo, pupil) : termGradeOf(demo, pupil, name);
  return { result: "GRADE", value, description: "" };
}
