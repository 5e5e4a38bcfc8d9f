import { groupBy } from "../../../src/core/lists/groupBy";
import { ownEntry } from "../../../src/core/text/ownEntry";
import { activityCategoryLabels } from "../../../src/dashboards/director/activityCategories";
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import type { WorkCategory } from "../../store/activity";
import { activityWithin, countActions } from "../activityFigures";
import type { RecentSchoolData } from "./recentSchoolData";

const SHOWN = 7;

type OtherWork = Exclude<WorkCategory, RecordKindKey | keyof typeof activityCategoryLabels>;

/** The names of modules that are in neither `activityCategoryLabels` nor `recordKinds`. */
const otherLabels: Record<OtherWork, string> = {
  boards: "Tablica",
  missions: "VeltaQuest",
  practice: "Codzienna nauka",
  tasks: "Zadania organizacyjne",
};

/** The modules with the most activity in the last 30 days. */
export function mostUsedModules({
  log,
  month,
}: RecentSchoolData): DirectorDashboardData["modules"] {
  const byModule = groupBy(activityWithin(log, month), ({ category }) => labelOf(category));
  return [...byModule]
    .map(([label, entries]) => ({
      key: entries[0]?.category ?? label,
      label,
      count: countActions(entries),
    }))
    .sort((one, other) => other.count - one.count)
    .slice(0, SHOWN);
}

const labelOf = (category: string): string =>
  ownEntry(activityCategoryLabels, category) ??
  ownEntry(otherLabels, category) ??
  ownEntry<{ label: string }>(recordKinds, category)?.label ??
  "Praca w systemie";
