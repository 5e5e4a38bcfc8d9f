/*
 * Publishes predicted grades for the first few pupils of some classes and adds confirmations by
 * some of their guardians. A fixed table sets the class, the subject and the number of pupils. The
 * value comes from the pupil's term grade or, for behaviour, from a draw. Each id derives from the
 * pupil and the subject, so a later run finds the same grade again and leaves it alone once its
 * version has grown.
 */
import { addDays } from "../../src/core/time/dates";
import {
  behaviourSubject,
  type PredictedSubject,
  type PredictedValue,
} from "../../src/journal/grades/predictedGrades";
import { confirmationId, confirmationsIn, predictedGradesIn } from "../journal/predictedGrades";
import type { Store } from "../store/openStore";
import { createDemoContext, type DemoContext } from "./demoContext";
import { type DemoPupil, pupilsOf } from "./families";
import { termGradeOf } from "./grades";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";
import { type DemoClassName, demoStaff } from "./staff";

/** For how many pupils of a class a predicted grade in the subject has been published. */
const published: readonly [DemoClassName, PredictedSubject, number][] = [
  ["5a", "Matematyka", 7],
  ["5a", "Język polski", 3],
  ["5a", behaviourSubject, 4],
  ["4a", "Język polski", 5],
  ["7b", "Język angielski", 6],
];

/**
 * Values without an entry here get an empty comment.
 */
const advice: Partial<Record<PredictedValue, string>> = {
  "2": "Zachęcam do poprawy ostatniego sprawdzianu. Na konsultacjach pokażę, od czego zacząć.",
  "3": "Do czwórki brakuje niewiele: wystarczy jedna dobra kartkówka z działu, który teraz omawiamy.",
  poprawne: "Pracujemy nad tym, aby mówić po kolei. Widać pierwsze postępy.",
};

/** Adds predicted grades in every state: unconfirmed, confirmed and withdrawn. */
export function addPredictedGrades(store: Store, now: string): void {
  const demo = createDemoContext(now);
  const grades = predictedGradesIn(store);
  const confirmations = confirmationsIn(store);

  for (const [order, [className, subject, count]] of published.entries()) {
    for (const [index, pupil] of pupilsOf(className).slice(0, count).entries()) {
      // The id leaves out the term, so a pupil has one grade per subject even when the period
      // turns from MIDYEAR to ANNUAL.
      const id = demoId(`proposedGrade:${pupil.id}:${subject}`);
      // The demo school is refreshed every day. Keep the grades that users have changed.
      const isChanged = (grades.find(demoSchoolId, id)?.version ?? 1) > 1;
      // This also skips the confirmation below, which is made for version 1.
      if (isChanged) continue;
      const value = predictedValue(pupil, subject);
      const grade = {
        classId: classIdOf(className),
        studentId: pupil.id,
        period: demo.isSecondTerm ? "ANNUAL" : "MIDYEAR",
        subject,
        value,
        comment: advice[value] ?? "",
        deadline: addDays(demo.today, 10),
        status: index === 3 ? "WITHDRAWN" : "PUBLISHED",
      } as const;
      grades.add(demoSchoolId, teacherIdOf(className, subject), grade, id);

      const [parentId] = store.people.guardiansOf(pupil.id);
      // The row's position shifts the choice. Counting pupils from 0, the first row confirms
      // pupils 1 and 4, and the second row pupil 0.
      const isConfirmed = (index + order) % 3 === 1;
      if (!parentId || !isConfirmed) continue;
      const confirmation = { proposalId: id, version: 1 };
      confirmations.add(
        demoSchoolId,
        parentId,
        confirmation,
        confirmationId(confirmation, parentId),
      );
    }
  }

  function predictedValue(pupil: DemoPupil, subject: PredictedSubject): PredictedValue {
    if (subject === behaviourSubject) return behaviourOf(demo, pupil);
    return termGradeOf(demo, pupil, subject);
  }
}

/**
 * The draw is named by the pupil's id alone, so neither the subject nor the term enters into it.
 */
export const behaviourOf = (demo: DemoContext, { id }: Pick<DemoPupil, "id">) =>
  demo.randomFor(id).pick(["wzorowe", "bardzo dobre", "dobre", "poprawne"]);

/**
 * Takes the first staff member who teaches the subject, whichever class it is for. The form tutor
 * steps in when nobody lists the subject, and the "teacher" account when there is no tutor either.
 */
function teacherIdOf(className: DemoClassName, subject: PredictedSubject): string {
  const teacher =
    demoStaff.find(({ subjects }) => subjects?.some((own) => own === subject)) ??
    demoStaff.find(({ formTutorOf }) => formTutorOf === className);
  return staffIdOf(teacher?.key ?? "teacher");
}
