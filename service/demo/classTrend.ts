import type { DemoContext } from "./demoContext";
import type { DemoClassName } from "./staff";

/**
 * Makes trends that a head can discover in the figures. Since the end of last week, many pupils of
 * 7b miss lessons and do less at home. 4a attends more, and does more than a month ago.
 */
export function classTrend(
  { earlierSchoolDay }: DemoContext,
  className: DemoClassName,
  day: string,
): { absence: number; eagerness: number } {
  if (className === "7b" && day >= earlierSchoolDay(2)) return { absence: 0.2, eagerness: 0.3 };
  if (className === "4a") {
    return day >= earlierSchoolDay(5)
      ? { absence: 0.02, eagerness: 1.6 }
      : { absence: 0.06, eagerness: 0.9 };
  }
  return { absence: 0.05, eagerness: 1 };
}
