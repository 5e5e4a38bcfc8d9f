import { ownEntry } from "../../../core/text/ownEntry";
import { plural } from "../../../core/text/plural";
import { activityCategoryLabels, activityCategoryNouns } from "../activityCategories";
import type { TeacherActivityEntry } from "../directorDashboard";
import type { DirectorFormats } from "../directorFormats";

interface LastActivity {
  when: string;
  /** The module's name, if `what` only counts actions. */
  module?: string;
  what: string;
}

/** When a teacher was last active, and what they did. */
export function teacherLastActivity(
  { last, lastSeen }: Pick<TeacherActivityEntry, "last" | "lastSeen">,
  { time }: DirectorFormats,
): LastActivity {
  if (!last) {
    return lastSeen
      ? { when: "Ostatnie logowanie", what: time(lastSeen) }
      : { when: "Brak aktywności", what: "w ostatnich 14 dniach" };
  }
  const { daysAgo, category, created, count } = last;
  const when = ["Dzisiaj", "Wczoraj"][daysAgo] ?? `${daysAgo} dni temu`;
  const nouns = ownEntry(activityCategoryNouns, category);
  if (created > 0 && nouns) return { when, what: `${created} ${plural(created, ...nouns)}` };
  const noun = plural(count, "działanie", "działania", "działań");
  return {
    when,
    module: ownEntry(activityCategoryLabels, category) ?? "Praca w systemie",
    what: `${count} ${noun}`,
  };
}
