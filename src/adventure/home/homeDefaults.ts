import { withDefaults } from "../../core/api/withDefaults";
import type { Badge, LevelProgress } from "../badges/badge";
import type { SchoolHomeData } from "./schoolHome";
import type { StudentDashboardSummary } from "./studentDashboard";

const badge: Badge = { id: "", title: "", icon: "", earned: false };
const start: LevelProgress = { level: 1, levelXp: 0, levelSize: 0 };

const home: SchoolHomeData = {
  ...start,
  path: [{ kind: "mission", title: "", subtitle: "", minutes: 0, to: "" }],
  badges: [badge],
};

const summary: StudentDashboardSummary = {
  ...start,
  todayDone: { missions: [{ id: "", title: "", world: "", minutes: 0 }], skills: [""] },
  badges: [badge],
  moreBadges: [badge],
  subjects: [{ name: "", percent: 0, to: "", skills: [{ name: "", percent: 0 }] }],
};

/** Adds defaults for everything that the pupil's start screen relies on. */
export const addHomeDefaults = (response: SchoolHomeData) => withDefaults(home, response);
export const addSummaryDefaults = (response: StudentDashboardSummary) =>
  withDefaults(summary, response);
