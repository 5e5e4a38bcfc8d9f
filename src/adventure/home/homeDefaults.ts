import { withDefaults } from "../../core/api/withDefaults";
import type { Badge, LevelProgress } from "../badges/badge";
import type { SchoolHomeData } from "./schoolHome";
import type { StudentDashboardSummary } from "./studentDashboard";

const badgeDefaults: Badge = { id: "", title: "", icon: "", earned: false };
const levelDefaults: LevelProgress = { level: 1, levelXp: 0, levelSize: 0 };

// In each list below, the one entry has the defaults for all entries.
const homeDefaults: SchoolHomeData = {
  ...levelDefaults,
  path: [{ kind: "mission", title: "", subtitle: "", minutes: 0, to: "" }],
  badges: [badgeDefaults],
};

const summaryDefaults: StudentDashboardSummary = {
  ...levelDefaults,
  todayDone: { missions: [{ id: "", title: "", world: "", minutes: 0 }], skills: [""] },
  moreBadges: [badgeDefaults],
  subjects: [{ name: "", percent: 0, to: "", skills: [{ name: "", percent: 0 }] }],
};

/** Adds defaults for everything that the pupil's start screen relies on. */
export const addHomeDefaults = (response: SchoolHomeData) => withDefaults(homeDefaults, response);
export const addSummaryDefaults = (response: StudentDashboardSummary) =>
  withDefaults(summaryDefaults, response);
