import { addDays, warsawMoment } from "../../src/core/time/dates";
import type { ExamStatus } from "../../src/teaching/exams/exam";
import { bySurname } from "../rights";
import type { Store } from "../store/openStore";
import { noticesOfNewExam } from "../teaching/exams/examNotices";
import { attemptId, attemptsIn, examQuestionsIn, examsIn } from "../teaching/exams/examStore";
import { copyQuestions, newExam } from "../teaching/exams/planExam";
import { setsOfTopic, sheetOf } from "../teaching/questionBank/readySets";
import { addDemoNotice } from "./addDemoNotice";
import { createDemoContext, type DemoContext } from "./demoContext";
import { pupilsOf } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { schoolDayFrom, schoolDaysBefore } from "./schoolDays";
import { demoId } from "./seeded";
import type { DemoClassName } from "./staff";

interface DemoExam {
  className: DemoClassName;
  /** The id of a topic in the lesson library. */
  topicId: string;
  /** The index of one of the topic's question sets. */
  set: 0 | 1 | 2 | 3;
  /** The number of days from today, and the time. */
  opens: readonly [number, string];
  closes: readonly [number, string];
  /** The share of the class that has submitted, from 0 to 1. */
  done: number;
  status?: ExamStatus;
  resultsReleased?: true;
}

/**
 * Exams in every state, all by the demo teacher. The open exam can be taken on any day of the year.
 */
const exams: readonly DemoExam[] = [
  {
    className: "5a",
    topicId: "mat-ulamki",
    set: 1,
    opens: [-1, "08:00"],
    closes: [2, "20:00"],
    done: 0.55,
  },
  {
    className: "4a",
    topicId: "mat-mnozenie",
    set: 0,
    opens: [3, "08:00"],
    closes: [3, "08:45"],
    done: 0,
  },
  {
    className: "7b",
    topicId: "mat-procenty",
    set: 3,
    opens: [6, "09:50"],
    closes: [6, "10:35"],
    done: 0,
  },
  {
    className: "7b",
    topicId: "math-pitagoras",
    set: 1,
    opens: [-2, "10:45"],
    closes: [-2, "11:30"],
    done: 0.93,
  },
  {
    className: "5a",
    topicId: "math-dziesietne",
    set: 3,
    opens: [-8, "08:55"],
    closes: [-8, "09:40"],
    done: 0.95,
    status: "CLOSED",
    resultsReleased: true,
  },
  {
    className: "4a",
    topicId: "math-kolejnosc",
    set: 0,
    opens: [-13, "08:00"],
    closes: [-13, "08:45"],
    done: 0,
    status: "CANCELLED",
  },
];

export const demoExamId = (topicId: string) => demoId(`exam:${topicId}`);

export function addExams(store: Store, now: string): void {
  const demo = createDemoContext(now);
  for (const exam of exams) addExam(store, demo, exam);
}

/**
 * Returns the school day nearest to a day: the next one for a coming day, the last one for a past
 * day.
 */
const schoolDayNear = (today: string, days: number): string => {
  const day = addDays(today, days);
  return days > 0 ? schoolDayFrom(day) : (schoolDaysBefore(addDays(day, 1), 1)[0] ?? day);
};

function addExam(store: Store, { today, now, randomFor }: DemoContext, exam: DemoExam): void {
  const { className, topicId, done } = exam;
  const set = setsOfTopic(topicId)[exam.set];
  if (!set) return;
  // An exam that opens and closes on the same day needs a school day.
  const dayOf = exam.opens[0] === exam.closes[0] ? schoolDayNear : addDays;
  const [opensAt, closesAt] = [exam.opens, exam.closes].map(([days, hour]) =>
    warsawMoment(`${dayOf(today, days)} ${hour}`).toISOString(),
  );
  if (!opensAt || !closesAt) return;

  const { tasks, ...sheet } = sheetOf(set, "A");
  const questions = tasks.flatMap(({ prompt, options, correct, solution, points }, number) =>
    correct === null
      ? []
      : { id: `zadanie-${number + 1}`, prompt, options, correct, explanation: solution, points },
  );
  const material = { ...set, ...sheet, questions };
  const pupils = pupilsOf(className);
  const roster = pupils.toSorted(bySurname).map(({ id }) => id);
  const plannedAt = addDays(dayOf(today, Math.min(exam.opens[0], 0)), -3);
  const common = {
    id: demoExamId(topicId),
    ownerId: staffIdOf("teacher"),
    createdAt: warsawMoment(`${plannedAt} 15:10`).toISOString(),
  };
  const planned = newExam(material, {
    classId: classIdOf(className),
    title: set.title,
    opensAt,
    closesAt,
    duration: set.duration,
    roster,
  });
  const { status = "SCHEDULED", resultsReleased = false } = exam;
  const data = { ...planned, status, resultsReleased };
  const stored = examsIn(store).addDemo(demoSchoolId, { ...common, data });
  const paper = copyQuestions(material);
  examQuestionsIn(store).addDemo(demoSchoolId, { ...common, data: paper });

  for (const notice of noticesOfNewExam(store, stored)) {
    const isRead = closesAt < warsawMoment(now).toISOString();
    addDemoNotice(store, notice, { about: common.id, createdAt: common.createdAt, isRead });
  }

  // The first pupil of a class has not taken the open exam. In 5a, this is the demo pupil.
  const isOpen = warsawMoment(now).toISOString() < closesAt;
  for (const [index, { id: ownerId }] of pupils.entries()) {
    const random = randomFor(`exam:${topicId}:${ownerId}`);
    if (!random.happens(done) || (isOpen && index === 0)) continue;
    const skill = 0.45 + random.next() * 0.55;
    const answers = paper.map(({ id, options, correct }) => {
      const isRight = random.happens(skill);
      return [id, isRight ? correct : random.integerBelow(options.length)] as const;
    });
    const startedAt = new Date(Date.parse(opensAt) + random.integerBelow(5) * 60_000).toISOString();
    attemptsIn(store).addDemo(demoSchoolId, {
      id: attemptId(common.id, ownerId),
      ownerId,
      createdAt: startedAt,
      data: {
        startedAt,
        deadline: new Date(Date.parse(startedAt) + set.duration * 60_000).toISOString(),
        answers: Object.fromEntries(answers),
        handedIn: true,
      },
    });
  }
}
