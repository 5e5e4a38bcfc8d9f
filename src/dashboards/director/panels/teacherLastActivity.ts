/*
 * Chooses the heading and detail that sum up a teacher's last activity, falling back from recorded
 * work to the last login and then to a text for no activity.
 */
import { ownEntry } from "../../../core/text/ownEntry";
import { plural } from "../../../core/text/plural";
import { activityCategoryLabels, activityCategoryNouns } from "../activityCategories";
import type { TeacherActivityEntry } from "../directorDashboard";
import type { DirectorFormats } from "../directorFormats";

/**
 * `detail` is meant to end in the counted noun where it counts something, because the teacher
 * table translates that last word separately.
 */
interface LastActivity {
  heading: string;
  /** The module's name, if `detail` only counts actions. */
  module?: string;
  detail: string;
}

/** When a teacher was last active, and what they did. */
export function teacherLastActivity(
  { last, lastSeen }: Pick<TeacherActivityEntry, "last" | "lastSeen">,
  { dateTime }: DirectorFormats,
): LastActivity {
  if (!last) {
    return lastSeen
      ? { heading: "Ostatnie logowanie", detail: dateTime(lastSeen) }
      : { heading: "Brak aktywności", detail: "w ostatnich 14 dniach" };
  }
  const { daysAgo, category, created, count } = last;
  // Days 0 and 1 have words of their own; for 3, the lookup gives undefined and the heading
  // becomes "3 dni temu".
  const heading = ["Dzisiaj", "Wczoraj"][daysAgo] ?? `${daysAgo} dni temu`;
  const nouns = ownEntry(activityCategoryNouns, category);
  // Naming what was created says more than a bare number of actions, so it comes first. It needs
  // both a positive count and nouns for the category; otherwise all actions are counted and the
  // module is named.
  if (created > 0 && nouns) return { heading, detail: `${created} ${plural(created, ...nouns)}` };
  const noun = plural(count, "działanie", "działania", "działań");
  return {
    heading,
    module: ownEntry(activityCategoryLabels, category) ?? "Praca w systemie",
    detail: `${count} ${noun}`,
  };
}
