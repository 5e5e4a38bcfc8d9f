import type { IconName } from "../core/kit/iconRegistry";
import { leadershipRoles, type Role } from "../core/school/roles";

interface MobileEntry {
  /** An address under `/app`, or "menu" for the whole menu. */
  to: `/app${string}` | "menu";
  icon: IconName;
  label: string;
  /** The assistant's entry, which has a special look. */
  ai?: true;
}

const more: MobileEntry = { to: "menu", icon: "Menu", label: "Więcej" };
const messages: MobileEntry = { to: "/app/messages", icon: "Mail", label: "Wiadomości" };
const assistant: MobileEntry = { to: "/app/ai", icon: "Sparkles", label: "AI", ai: true };

const pupilEntries: MobileEntry[] = [
  { to: "/app", icon: "House", label: "Start" },
  { to: "/app/practice", icon: "Footprints", label: "Nauka" },
  assistant,
  { to: "/app/quests", icon: "Map", label: "Misje" },
  { to: "/app/profile", icon: "CircleUserRound", label: "Ja" },
];

const parentEntries: MobileEntry[] = [
  { to: "/app", icon: "House", label: "Start" },
  { to: "/app/grades", icon: "UserRound", label: "Dziecko" },
  { to: "/app/practice", icon: "ChartNoAxesCombined", label: "Postępy" },
  messages,
  { to: "/app/profile", icon: "CircleUserRound", label: "Profil" },
];

const leaderEntries: MobileEntry[] = [
  { to: "/app", icon: "Gauge", label: "Dashboard" },
  { to: "/app/classes", icon: "School", label: "Szkoła" },
  { to: "/app/reports", icon: "ChartNoAxesCombined", label: "Raporty" },
  assistant,
  { to: "/app/settings", icon: "Settings", label: "Ustawienia" },
];

const instructorEntries: MobileEntry[] = [
  { to: "/app", icon: "House", label: "Dzisiaj" },
  { to: "/app/clubs", icon: "Palette", label: "Zajęcia" },
  messages,
  { to: "/app/notifications", icon: "Bell", label: "Powiadomienia" },
  more,
];

const teacherEntries: MobileEntry[] = [
  { to: "/app", icon: "House", label: "Dzisiaj" },
  { to: "/app/classes", icon: "Users", label: "Klasy" },
  assistant,
  { to: "/app/materials", icon: "Files", label: "Materiały" },
  more,
];

const otherEntries: MobileEntry[] = [
  { to: "/app", icon: "House", label: "Start" },
  { to: "/app/planner", icon: "CalendarDays", label: "Dzisiaj" },
  { ...assistant, label: "Velta AI" },
  messages,
  more,
];

/** The five entries of the bottom bar on a phone. */
export function mobileNavigationEntries(role: Role): MobileEntry[] {
  if (role === "STUDENT") return pupilEntries;
  if (role === "PARENT") return parentEntries;
  if (leadershipRoles.includes(role)) return leaderEntries;
  if (role === "INSTRUCTOR") return instructorEntries;
  if (role === "TEACHER") return teacherEntries;
  return otherEntries;
}
