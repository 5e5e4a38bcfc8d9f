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
