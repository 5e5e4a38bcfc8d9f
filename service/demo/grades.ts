import { addDays, weekStart } from "../../src/core/time/dates";
import { numericGrades } from "../../src/journal/grades/gradeValues";
import type { Grade } from "../../src/journal/records/recordRules";
import { isAbsent } from "./attendance";
import type { DemoContext } from "./demoContext";
import { type DemoPupil, pupilsOf } from "./families";
import { type DemoLesson, lessonsOfWeek, weekNumber } from "./lessons";
import { schoolWeeks } from "./schoolDays";
import { gradeFeedback, practicalFeedback } from "./texts/randomTexts";
import { hoursOfWeek, practicalSubjects } from "./timetable";

type GradedLesson = Omit<DemoLesson, "id">;

const WEEKS = 6;

/**
 * The lowest level for each grade. Few grades get a plus or minus, since averages ignore such
 * grades by default.
 */
const scale: readonly (readonly [number, Grade["value"]])[] = [
  [1, "1"],
  [1.7, "2"],
  [2.4, "2+"],
  [2.6, "3−"],
  [2.7, "3"],
  [3.4, "3+"],
  [3.6, "4−"],
  [3.7, "4"],
  [4.4, "4+"],
  [4.6, "5−"],
  [4.7, "5"],
  [5.4, "5+"],
  [5.6, "6"],
];

/**
 * Adds about twenty grades for each pupil over the last weeks, and improved grades for the weakest.
 */
export function addGrades(demo: DemoContext): void {
  for (const monday of schoolWeeks(demo.monday, WEEKS - 1, 0)) {
    for (const lesson of gradedLessons(monday, demo.now)) {
      const category = categoryOf(demo, lesson);
      for (const pupil of pupilsOf(lesson.className)) addGrade(demo, lesson, category, pupil);
    }
  }
  addMidyearGrades(demo);
}

/**
 * Adds the final grades of the first term. In the first term, only music and art have them already,
 * since the Friday before this week. In the second term, all subjects have them, since January.
 */
function addMidyearGrades(demo: DemoContext): void {
  const january = addDays(weekStart(`${demo.today.slice(0, 4)}-01-25`), 4);
  const day = demo.isSecondTerm ? january : demo.day(-3);
  const hasTermGrades = (subject: string) =>
    demo.isSecondTerm
      ? subject !== "Godzina wychowawcza"
      : ["Muzyka", "Plastyka"].includes(subject);
  const lessons = hoursOfWeek(demo.monday).filter(({ subject }) => hasTermGrades(subject));
  // One lesson for each class and subject.
  const courses = new Map(lessons.map((lesson) => [lesson.className + lesson.subject, lesson]));
  for (const { className, subject, teacher } of courses.values()) {
    for (const pupil of pupilsOf(className)) {
      const value = termGradeOf(demo, pupil, subject);
      demo.add(
        "grades",
        `${pupil.id}:${subject}:śródroczna`,
        { by: teacher.key, className, pupil, at: `${day} 15:00` },
        {
          subject,
          value,
          category: "Śródroczna",
          weight: 1,
          day,
          description: "Ocena śródroczna za udział w zajęciach i wykonane prace.",
        },
      );
    }
  }
}

/** The first lesson of the week in each subject that has grades this week. */
function gradedLessons(monday: string, now: string): GradedLesson[] {
  const seen = new Set<string>();
  return lessonsOfWeek(monday, now).filter(({ className, subject, completed }) => {
    const course = `${className}:${subject}`;
    if (seen.has(course) || subject === "Godzina wychowawcza") return false;
    seen.add(course);
    return completed && isGradedIn(subject, seen.size + weekNumber(monday));
  });
}

/** Subjects take turns from week to week. Mathematics and Polish have grades most often. */
function isGradedIn(subject: string, turn: number): boolean {
  if (practicalSubjects.includes(subject)) return turn % 6 === 0;
  return subject === "Matematyka" || subject === "Język polski" ? turn % 3 !== 0 : turn % 3 === 0;
}

function categoryOf(
  demo: DemoContext,
  { subject, className, day }: GradedLesson,
): Grade["category"] {
  const random = demo.randomFor(`category:${className}:${subject}:${day}`);
  if (practicalSubjects.includes(subject)) return random.pick(["Aktywność", "Bieżąca"]);
  return random.pick(["Sprawdzian", "Kartkówka", "Kartkówka", "Odpowiedź", "Aktywność"]);
}

function addGrade(
  demo: DemoContext,
  { className, subject, teacher, day, topic }: GradedLesson,
  category: Grade["category"],
  pupil: DemoPupil,
): void {
  const name = `${pupil.id}:${subject}:${day}`;
  if (isAbsent(demo, pupil, day)) return;
  const random = demo.randomFor(name);
  const weight = category === "Sprawdzian" ? 3 : category === "Kartkówka" ? 2 : 1;
  const origin = { by: teacher.key, className, pupil };
  const level = abilityOf(demo, pupil, subject) + random.next() * 1.6 - 0.8;
  const grade = { subject, category, weight };
  const id = demo.add(
    "grades",
    name,
    { ...origin, at: `${day} 16:10` },
    {
      ...grade,
      value: gradeAt(level),
      day,
      description: `${topic} — ${feedbackOn(demo, name, subject, level)}`,
    },
  );

  if (weight === 1 || level >= 2.7 || !random.happens(0.7)) return;
  const improvedOn = addDays(day, 7);
  if (improvedOn >= demo.today || isAbsent(demo, pupil, improvedOn)) return;
  const improvedLevel = level + 1 + random.next();
  demo.add(
    "grades",
    `${name}:poprawa`,
    { ...origin, at: `${improvedOn} 15:20` },
    {
      ...grade,
      value: gradeAt(improvedLevel),
      day: improvedOn,
      description: `Poprawa oceny z dnia ${day} (${category}). ${feedbackOn(demo, improvedOn, subject, improvedLevel)}`,
      improvesGradeId: id,
    },
  );
}

/** A pupil's ability in a subject, from about 2 to almost 6. */
export function abilityOf(
  demo: DemoContext,
  pupil: Pick<DemoPupil, "id">,
  subject: string,
): number {
  const overall = 2.6 + demo.randomFor(`skill:${pupil.id}`).next() * 2.6;
  return overall + demo.randomFor(`skill:${pupil.id}:${subject}`).next() * 1.4 - 0.7;
}

/** The final grade of a term. In practical subjects such as music, effort raises it. */
export function termGradeOf(demo: DemoContext, pupil: Pick<DemoPupil, "id">, subject: string) {
  const effort = practicalSubjects.includes(subject) ? 0.5 : 0;
  const level = Math.round(abilityOf(demo, pupil, subject) + effort);
  return numericGrades[level - 1] ?? "6";
}

const gradeAt = (level: number): Grade["value"] =>
  scale.findLast(([least]) => level >= least)?.[1] ?? "1";

function feedbackOn(demo: DemoContext, name: string, subject: string, level: number): string {
  const tone = level >= 4.7 ? "strong" : level >= 3.7 ? "good" : level >= 2.4 ? "fair" : "weak";
  const texts = practicalSubjects.includes(subject) ? practicalFeedback : gradeFeedback;
  return demo.randomFor(`feedback:${name}`).pick(texts[tone]);
}
