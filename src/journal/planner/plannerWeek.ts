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

/** What the school plans for some days, in the order of the hours. */
export interface PlannerWeek {
  lessons: PlannerLesson[];
  events: PlannerEvent[];
  assignments: PlannerAssignment[];
  clubs?: PlannerClubMeeting[];
}

export interface PlannerDay {
  clubs: PlannerClubMeeting[];
  lessons: PlannerLesson[];
  events: PlannerEvent[];
  assignments: PlannerAssignment[];
}

/** What is planned for one day, assignments by the day on which they are due. */
export function plannerDay(week: PlannerWeek, day: string): PlannerDay {
  const isOnDay = (item: { data: { day: string } }) => item.data.day === day;
  return {
    clubs: (week.clubs ?? []).filter((meeting) => meeting.day === day),
    lessons: week.lessons.filter(isOnDay),
    events: week.events.filter(isOnDay),
    assignments: week.assignments.filter(({ data }) => data.due === day),
  };
}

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
