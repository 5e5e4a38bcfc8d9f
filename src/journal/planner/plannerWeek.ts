import type { Assignment, Lesson, Substitution, Trip } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";

/** A lesson as it will take place: its teacher and room are those of the change, if there is one. */
export interface PlannerLesson extends SchoolRecord<Lesson> {
  changed: boolean;
  cancelled: boolean;
  substitution?: SchoolRecord<Substitution>;
}

export interface PlannerEvent extends SchoolRecord<Trip> {
  kind: "events";
}

/** Whether an event is a test on paper. */
export const isTest = ({ type }: Pick<Trip, "type">) =>
  type === "Sprawdzian" || type === "Kartkówka";

export interface PlannerAssignment extends SchoolRecord<Assignment> {
  kind: "assignments";
}

export interface PlannerClubMeeting {
  clubId: string;
  day: string;
  start: string;
  end: string;
  title: string;
  /** The name to show. */
  teacher: string;
  room: string;
  cancelled: boolean;
  reason: string;
}

/** A test online, which can be written on one day or on several. */
export interface PlannerExam {
  id: string;
  classId: string;
  title: string;
  /** Day and hour on the school's clock: "2026-12-10 08:00". */
  opens: string;
  closes: string;
  /** For families: there is nobody left to write it. */
  done: boolean;
}

/** What the school plans for some days, in the order of the hours. */
export interface PlannerWeek {
  lessons: PlannerLesson[];
  events: PlannerEvent[];
  assignments: PlannerAssignment[];
  clubs?: PlannerClubMeeting[];
  exams?: PlannerExam[];
}

export interface PlannerDay {
  exams: PlannerExam[];
  clubs: PlannerClubMeeting[];
  lessons: PlannerLesson[];
  events: PlannerEvent[];
  assignments: PlannerAssignment[];
}

/** What is planned for one day, assignments by the day on which they are due. */
export function plannerDay(week: PlannerWeek, day: string): PlannerDay {
  const isOnDay = (item: { data: { day: string } }) => item.data.day === day;
  return {
    exams: (week.exams ?? []).filter(
      ({ opens, closes }) => dayOf(opens) <= day && day <= dayOf(closes),
    ),
    clubs: (week.clubs ?? []).filter((meeting) => meeting.day === day),
    lessons: week.lessons.filter(isOnDay),
    events: week.events.filter(isOnDay),
    assignments: week.assignments.filter(({ data }) => data.due === day),
  };
}

const dayOf = (moment: string) => moment.slice(0, 10);

/** When a test online can be written on one of its days. */
export function examHours({ opens, closes }: PlannerExam, day: string): string {
  const [start, end] = [opens, closes].map((moment) => moment.slice(11));
  const [isFirst, isLast] = [dayOf(opens) === day, dayOf(closes) === day];
  if (isFirst) return isLast ? `${start}–${end}` : `otwarty od ${start}`;
  return isLast ? `otwarty do ${end}` : "otwarty cały dzień";
}

/** Whether a test is still to be written on the day, online or on paper. */
export const hasTest = ({ exams, events }: PlannerDay) =>
  exams.some(({ done }) => !done) || events.some(({ data }) => isTest(data));

/** The same week with the lessons of one teacher only. */
export const lessonsTaughtBy = (week: PlannerWeek, teacherId: string): PlannerWeek => ({
  ...week,
  lessons: week.lessons.filter(({ data }) => data.teacherId === teacherId),
});

/** The dialog over the week: a new series, a change of one lesson, or something to read. */
export type PlannerDialog =
  | { shows: "series" }
  | { shows: "change"; lesson: PlannerLesson }
  | { shows: "item"; item: PlannerEvent | PlannerAssignment };
