import type { Badge } from "../../adventure/badges/badge";
import { withDefaults } from "../../core/api/withDefaults";
import type { ChildDashboard, ParentDashboardData, PracticeTogetherIdea } from "./parentDashboard";

const idea: PracticeTogetherIdea = {
  minutes: 0,
  title: "",
  goal: "",
  reason: "",
  materials: [""],
  steps: [""],
  talk: [""],
  grades: [0],
};

const badge: Badge = { id: "", title: "", icon: "", earned: false };

/** In each list, the one entry has the defaults for all entries. */
const defaults: ChildDashboard = {
  today: "",
  child: { id: "", initials: "", first: "", name: "", classes: [""] },
  children: [{ id: "", initials: "", first: "" }],
  week: {
    from: "",
    to: "",
    prevFrom: "",
    prevTo: "",
    stats: {
      minutes: 0,
      exercises: 0,
      independent: 0,
      missions: 0,
      xp: 0,
      grades: 0,
      average: null,
    },
    previous: { minutes: 0, exercises: 0, missions: 0, grades: 0 },
    attendance: { percent: null, attended: 0, counted: 0 },
    subjects: [
      {
        subject: "",
        source: "grades",
        trend: "same",
        deltaLabel: "",
        note: "",
        status: "ok",
        level: 0,
        levelLabel: "",
        detail: "",
      },
    ],
    summary: [""],
    daily: [{ day: "", minutes: 0 }],
  },
  achievements: {
    badges: [badge],
    more: [badge],
    earned: 0,
    total: 0,
    level: 0,
    xp: 0,
    levelXp: 0,
    levelSize: 0,
    worlds: [{ name: "", done: 0, total: 0 }],
    recentMissions: [{ id: "", title: "", world: "", day: "", xp: 0 }],
  },
  messages: {
    unread: 0,
    threads: [{ threadId: "", from: "", role: "", subject: "", count: 0, at: "" }],
  },
  attention: { unexcused: 0, pendingExcuses: 0, consents: 0 },
  upcoming: [{ id: "", kind: "event", to: "", day: "", title: "", subject: "", state: "" }],
  together: { ...idea, alternatives: [idea] },
  activity: [{ day: "", kind: "submission", title: "" }],
};

/**
 * Adds defaults for missing keys that the page needs, since the server may know little about the
 * child.
 */
export const addParentDefaults = (response: ParentDashboardData): ParentDashboardData =>
  response.child ? withDefaults(defaults, response) : response;
