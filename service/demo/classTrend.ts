import type { DemoContext } from "./demoContext";
import type { DemoClassName } from "./staff";

interface ClassTrend {
  /** The probability that a pupil is absent on this day. */
  absence: number;
  /** A factor for how much the pupils do at home. 1 is the usual amount. */
  eagerness: number;
}

/**
 * Makes trends that a head can discover in the figures. Since the end of last week, many pupils of
 * 7b miss lessons, and the class does less at home. Since the start of last week, 4a misses less
 * and does more.
 */
export function classTrend(
  { earlierSchoolDay }: DemoContext,
  className: DemoClassName,
  day: string,
): ClassTrend {
  if (className === "7b" && day >= earlierSchoolDay(2)) return { absence: 0.2, eagerness: 0.3 };
  if (className === "4a") {
    return day >= earlierSchoolDay(5)
      ? { absence: 0.02, eagerness: 1.6 }
      : { absence: 0.06, eagerness: 0.9 };
  }
  return { absence: 0.05, eagerness: 1 };
}
