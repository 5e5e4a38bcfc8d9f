import { clockMinutes } from "./dayLabels";
import type { TeacherLesson, TeacherPlan } from "./teacherDashboard";

export interface LessonState {
  lesson: TeacherLesson;
  /** Either the current lesson or the next one is highlighted, never both. */
  isCurrent: boolean;
  isNext: boolean;
  isPast: boolean;
  /** The minutes until the lesson starts, if that is soon. */
  startsIn?: number;
}

const COUNTDOWN_MINUTES = 90;

/** The state of each lesson at this date and time in Poland. */
export function lessonStates(
  { day, isToday, lessons }: TeacherPlan,
  today: string,
  clock: string,
): LessonState[] {
  const isTodays = isToday && day === today;
  const isOver = day < today;
  const now = clockMinutes(clock);
  const held = lessons.filter(({ cancelled }) => !cancelled);
  const startsIn = ({ start }: TeacherLesson) => clockMinutes(start) - now;
  const endsIn = ({ end }: TeacherLesson) => clockMinutes(end) - now;

  const current = isTodays && held.find((one) => startsIn(one) <= 0 && endsIn(one) > 0);
  const next = isTodays ? held.find((one) => startsIn(one) > 0) : isOver ? undefined : held[0];
  return lessons.map((lesson) => {
    const isNext = !current && lesson === next;
    const isSoon = isNext && isTodays && startsIn(lesson) <= COUNTDOWN_MINUTES;
    return {
      lesson,
      isCurrent: lesson === current,
      isNext,
      isPast: !lesson.cancelled && (isOver || (isTodays && endsIn(lesson) <= 0)),
      ...(isSoon && { startsIn: startsIn(lesson) }),
    };
  });
}
