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

/** The list behind each area, and the word that narrows it to what speaks against a class. */
export const attentionAreaEntries: Record<AttentionArea, { path: string; word?: string }> = {
  ATTENDANCE: { path: "/app/attendance", word: "Nieobecny" },
  ENGAGEMENT: { path: "/app/practice" },
  RESULTS: { path: "/app/gradebook" },
  BEHAVIOUR: { path: "/app/notes", word: "Uwaga" },
};
