import type { IconName } from "../../core/kit/iconRegistry";
import type { AttentionArea } from "./directorDashboard";

export const attentionAreaLabels: Record<AttentionArea, string> = {
  ATTENDANCE: "Frekwencja",
  ENGAGEMENT: "Zaangażowanie",
  RESULTS: "Wyniki w nauce",
  BEHAVIOUR: "Zachowanie",
};

// untranslated: names of icons
export const attentionAreaIcons: Record<AttentionArea, IconName> = {
  ATTENDANCE: "CalendarX",
  ENGAGEMENT: "Gauge",
  RESULTS: "GraduationCap",
  BEHAVIOUR: "HeartHandshake",
};

interface EntriesBehind {
  path: string;
  /** The search text that limits the list to the relevant entries. */
  word?: string;
  /** The number of days that the value covers, including today. */
  days?: number;
}

/** The list with the entries behind each area. */
export const attentionAreaEntries: Record<AttentionArea, EntriesBehind> = {
  ATTENDANCE: { path: "/app/attendance", word: "Nieobecność", days: 7 },
  ENGAGEMENT: { path: "/app/practice" },
  RESULTS: { path: "/app/gradebook" },
  BEHAVIOUR: { path: "/app/notes", word: "Uwaga", days: 30 },
};
