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
  /** Narrows the list to what speaks against a class. */
  word?: string;
  /** So many days, today among them, are behind the figure. */
  days?: number;
}

/** The list behind each area. */
export const attentionAreaEntries: Record<AttentionArea, EntriesBehind> = {
  ATTENDANCE: { path: "/app/attendance", word: "Nieobecność", days: 7 },
  ENGAGEMENT: { path: "/app/practice" },
  RESULTS: { path: "/app/gradebook" },
  BEHAVIOUR: { path: "/app/notes", word: "Uwaga", days: 30 },
};
