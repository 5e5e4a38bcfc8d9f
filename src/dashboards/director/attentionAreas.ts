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

interface EntryList {
  path: string;
  /** The search text that limits the list to the relevant entries. */
  search?: string;
  /** Limits the list to the entries of this many days, including today. */
  days?: number;
}

const isKnown = (area: string): area is AttentionArea => Object.hasOwn(attentionAreaLabels, area);

/** The area whose texts and icon to show. A newer server may send one that this client lacks. */
export const shownArea = (area: string): AttentionArea => (isKnown(area) ? area : "BEHAVIOUR");

/** Where to see why a class needs attention. */
export const attentionAreaEntries: Record<AttentionArea, EntryList> = {
  ATTENDANCE: { path: "/app/attendance", search: "Nieobecność", days: 7 },
  ENGAGEMENT: { path: "/app/practice" },
  RESULTS: { path: "/app/gradebook" },
  BEHAVIOUR: { path: "/app/notes", search: "Uwaga", days: 30 },
};
