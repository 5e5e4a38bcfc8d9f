/*
 * Generates the homework of each class, week by week, with the pupils' submissions and the
 * teachers' reviews. The due date decides how much of the work is submitted and reviewed, and a
 * pupil's ability decides which prepared answer, score and feedback go together. Random choices
 * come from named seeds, so one pupil's draws do not shift those of another.
 */
import { addDays } from "../../src/core/time/dates";
import { classTrend } from "./classTrend";
import type { DemoContext } from "./demoContext";
import { type DemoPupil, demoFamilies, pupilsOf } from "./families";
import { abilityOf } from "./grades";
import { weekNumber } from "./lessons";
import { lastTaughtWeeks, schoolDayAfter, schoolDayFrom } from "./schoolDays";
import { classNames, type DemoClassName } from "./staff";
import { type AssignmentText, assignmentTexts } from "./texts/assignments";
import { submissionFeedback } from "./texts/randomTexts";
import { teacherOf } from "./timetable";

/** The share of pupils who submit their work, and the share of submissions that are reviewed. */
function progressOf(demo: DemoContext, due: string) {
  // The latest dates are tested first. Dates are compared as text, which works because they are
  // written as year, month, day.
  if (due >= demo.day(7)) return { submitted: 0.25, reviewed: 0 };
  if (due >= demo.monday) return { submitted: 0.8, reviewed: 0.45 };
  return { submitted: 0.9, reviewed: 1 };
}

/** Adds the assignments of the last three weeks with lessons, and the pupils' work. */
export function addAssignments(demo: DemoContext): void {
  for (const monday of lastTaughtWeeks(demo.today, 3)) {
    for (const className of classNames) {
      for (const row of assignmentTexts[className]) {
        // The texts rotate with the week number: in a row of three, week 10 takes index 1. An
        // empty row gives no text and is skipped.
        const text = row[weekNumber(monday) % row.length];
        if (text) addAssignment(demo, className, monday, text);
      }
    }
  }
}

function addAssignment(
  demo: DemoContext,
  className: DemoClassName,
  monday: string,
  text: AssignmentText,
): void {
  const { title, subject, instructions, points } = text;
  const teacher = teacherOf(className, subject)?.key ?? "teacher";
  const name = `${className}:${subject}:${monday}`;
  const due = schoolDayAfter(addDays(monday, 7), demo.randomFor(`due:${name}`).integerBelow(5));
  const share = progressOf(demo, due);
  const data = { title, subject, instructions, due, points, materialId: "" };
  const at = `${schoolDayFrom(monday)} 14:30`;
  const id = demo.add("assignments", name, { by: teacher, at, className }, data);

  for (const pupil of pupilsOf(className)) {
    const random = demo.randomFor(`${name}:${pupil.id}`);
    // This compares objects, not ids, so it needs `pupilsOf` to return the same objects that
    // `demoFamilies` holds.
    const hasDemoAccount = pupil === demoFamilies[0]?.children[0];
    // The demo pupil has not submitted this week's work yet, so that visitors can do it.
    if (hasDemoAccount ? share.reviewed === 0 : !random.happens(share.submitted)) continue;
    // The demo pupil follows the three stages of `progressOf` without chance: nothing submitted,
    // then submitted but not reviewed, then reviewed.
    const reviewed = hasDemoAccount ? share.reviewed === 1 : random.happens(share.reviewed);
    const quality = qualityOf(abilityOf(demo, pupil, subject));
    const day = addDays(monday, random.integerBelow(6));
    // Hours run from 15 to 19 and minutes from 10 to 58, so both have two digits without padding
    // and the comparison with `demo.now` as text is correct.
    const submittedAt = `${day} ${15 + random.integerBelow(5)}:${10 + random.integerBelow(49)}`;
    const { eagerness } = classTrend(demo, className, day);
    // Work from the future is left out. An eagerness of 0.3 drops about 70% of what is left.
    if (submittedAt > demo.now || !random.happens(eagerness)) continue;
    demo.add(
      "submissions",
      `${id}:${pupil.id}`,
      { by: pupil.id, at: submittedAt, pupil, status: reviewed ? "REVIEWED" : "ACTIVE" },
      {
        assignmentId: id,
        answer: text.answers[quality],
        attachmentId: "",
        ...(reviewed && review(demo, pupil, points, quality)),
      },
    );
  }
}

/** The index of the pupil's answer in the assignment's `answers`. 0 is the best one. */
type Quality = 0 | 1 | 2;

/**
 * Both limits are exclusive: exactly 4.4 gives 1, and exactly 2.9 gives 2.
 */
const qualityOf = (ability: number): Quality => (ability > 4.4 ? 0 : ability > 2.9 ? 1 : 2);

function review(demo: DemoContext, pupil: DemoPupil, points: number, quality: Quality) {
  const random = demo.randomFor(`review:${pupil.id}:${points}`);
  const share = [0.92, 0.7, 0.35][quality] ?? 0;
  const tone = (["strong", "good", "weak"] as const)[quality];
  // Doubling before rounding gives half points. For quality 1 and 10 points, a draw of 0.5 gives
  // 10 * 0.75 = 7.5. The limit matters for quality 0, where the share can exceed 1.
  return {
    score: Math.min(points, Math.round(points * (share + random.next() * 0.1) * 2) / 2),
    feedback: random.pick(submissionFeedback[tone]),
  };
}
