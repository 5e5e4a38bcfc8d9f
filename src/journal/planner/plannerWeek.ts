import type { Assignment, Lesson, RecordDataOf, Substitution } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";

/** A lesson as it will take place: if it was changed, with the new teacher and room. */
export interface PlannerLesson extends SchoolRecord<Lesson> {
  changed: boolean;
  cancelled: boolean;
  substitution?: SchoolRecord<Substitution>;
}

type EventData = RecordDataOf<"events">;

export interface PlannerEvent extends SchoolRecord<EventData> {
  kind: "events";
}

/** Whether an event is a paper test. */
export const isPaperTest = ({ type }: Pick<EventData, "type">) =>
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
  /** The teacher's name. */
  teacher: string;
  room: string;
  cancelled: boolean;
  reason: string;
}

/** An online test, open for one day or several. */
export interface PlannerExam {
  id: string;
  classId: string;
  title: string;
  /** Date and time in the school's time zone, as in "2026-12-10 08:00". */
  opens: string;
  closes: string;
  /** Whether all the family's pupils have taken it; always false for staff. */
  done: boolean;
}

/** Everything planned for a number of days. Each list is in order of time within a day. */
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

/** Everything planned for one day. Assignments are on their due date. */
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

/** The hours on one day when an online test is open. */
export function examHours({ opens, closes }: PlannerExam, day: string): string {
  const [start, end] = [opens, closes].map((moment) => moment.slice(11));
  const [isFirst, isLast] = [dayOf(opens) === day, dayOf(closes) === day];
  if (isFirst) return isLast ? `${start}–${end}` : `otwarty od ${start}`;
  return isLast ? `otwarty do ${end}` : "otwarty cały dzień";
}

/** Whether there is a paper test on this day, or an online test that is not done yet. */
export const hasTest = ({ exams, events }: PlannerDay) =>
  exams.some(({ done }) => !done) || events.some(({ data }) => isPaperTest(data));

/** The same week with only one teacher's lessons. */
export const lessonsTaughtBy = (week: PlannerWeek, teacherId: string): PlannerWeek => ({
  ...week,
  lessons: week.lessons.filter(({ data }) => data.teacherId === teacherId),
});

/** The open dialog: a new series, a change of one lesson, or an event or assignment to read. */
export type PlannerDialog =
  | { shows: "series" }
  | { shows: "change"; lesson: PlannerLesson }
  | { shows: "item"; item: PlannerEvent | PlannerAssignment };
