import type { Tone } from "../../core/kit/IconChip";
import { shortDay } from "../../core/time/dates";
import type {
  ClassActivity,
  ClassesProgress,
  ClassProgress,
  TeacherClass,
} from "./teacherDashboard";

export const classActivities: Record<ClassActivity, { text: string; tone: Tone }> = {
  GREAT: { text: "Świetna aktywność!", tone: "mint" },
  GOOD: { text: "Bardzo dobrze!", tone: "blue" },
  POTENTIAL: { text: "Jest potencjał!", tone: "orange" },
  EMPTY: { text: "Brak uczniów w klasie", tone: "blue" },
};

/** Returns labels such as "3.11–9.11". The last week is the current one. */
export function progressWeekLabels(weeks: ClassesProgress["weeks"]): string[] {
  const short = (day: string) => shortDay(day).replace(/^0/, "");
  return weeks.map(({ start, end }, index) =>
    index === weeks.length - 1 ? "Ten tydzień" : `${short(start)}–${short(end)}`,
  );
}

/**
 * The class to show on the chart: the first of the wanted ones that exists, otherwise the first
 * class.
 */
export const chartClassOf = (
  classes: readonly ClassProgress[],
  ...wanted: (string | undefined)[]
): ClassProgress | undefined =>
  wanted.map((id) => classes.find((entry) => entry.id === id)).find(Boolean) ?? classes[0];

/** The least active class with pupils; undefined if the list has only one class. */
export function leastActive(classes: readonly TeacherClass[]): TeacherClass | undefined {
  const [least] = classes
    .filter(({ students }) => students > 0)
    .sort((one, other) => (one.activityPct ?? 0) - (other.activityPct ?? 0));
  return classes.length > 1 ? least : undefined;
}

const SHOWN = 4;

type ClassWithPulse = TeacherClass & Required<Pick<TeacherClass, "pulse">>;

/** The classes with the most pupils who need help. */
export const classesByNeed = (classes: readonly TeacherClass[]): ClassWithPulse[] =>
  classes
    .filter((entry): entry is ClassWithPulse => entry.pulse !== undefined && entry.students > 0)
    .sort((one, other) => other.pulse.help - one.pulse.help || other.students - one.students)
    .slice(0, SHOWN);
