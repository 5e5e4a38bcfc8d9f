import type { TeacherLesson, TeacherPlan } from "./teacherDashboard";
import { clockMinutes } from "./timeLabels";

export interface LessonState {
  lesson: TeacherLesson;
  isCurrent: boolean;
  /** Always false while there is a current lesson. */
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
  const isStillToday = isToday && day === today;
  const isOver = day < today;
  const now = clockMinutes(clock);
  const uncancelled = lessons.filter(({ cancelled }) => !cancelled);
  const startsIn = ({ start }: TeacherLesson) => clockMinutes(start) - now;
  const endsIn = ({ end }: TeacherLesson) => clockMinutes(end) - now;

  const current = isStillToday && uncancelled.find((one) => startsIn(one) <= 0 && endsIn(one) > 0);
  const next = isStillToday
    ? uncancelled.find((one) => startsIn(one) > 0)
    : isOver
      ? undefined
      : uncancelled[0];
  return lessons.map((lesson) => {
    const isNext = !current && lesson === next;
    const isSoon = isNext && isStillToday && startsIn(lesson) <= COUNTDOWN_MINUTES;
    return {
      lesson,
      isCurrent: lesson === current,
      isNext,
      isPast: !lesson.cancelled && (isOver || (isStillToday && endsIn(lesson) <= 0)),
      ...(isSoon && { startsIn: startsIn(lesson) }),
    };
  });
}
