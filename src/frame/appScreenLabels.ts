import type { IconName } from "../core/kit/iconRegistry";
import { type RecordKindKey, recordKinds } from "../journal/records/recordKinds";

interface ScreenLabel {
  label: string;
  icon: IconName;
}

/**
 * The screens under `/app` that have a fixed title, except for those of record kinds; `dashboard`
 * is `/app` itself.
 */
const appScreenLabels = {
  operations: { label: "Zadania organizacyjne", icon: "ClipboardList" },
  lekcje: { label: "Pomoc w lekcji", icon: "Presentation" },
  kartki: { label: "Karty odpowiedzi", icon: "ScanLine" },
  wzory: { label: "Wzory dokumentów", icon: "FileText" },
  opinia: { label: "Twoja opinia", icon: "Star" },
  reviews: { label: "Opinie", icon: "Star" },
  progress: { label: "Rozwój ucznia", icon: "ChartNoAxesCombined" },
  commerce: { label: "Firma i płatności", icon: "Building2" },
  organizations: { label: "Sieci szkół", icon: "Network" },
  "school-years": { label: "Rok i dokumenty", icon: "FolderLock" },
  providers: { label: "Połączenia AI", icon: "SlidersHorizontal" },
  classification: { label: "Zestawienia klasyfikacji", icon: "GraduationCap" },
  pomoc: { label: "Poproś o pomoc", icon: "HandHeart" },
  consultations: { label: "Konsultacje", icon: "CalendarDays" },
  exams: { label: "Sprawdziany online", icon: "ClipboardCheck" },
  trips: { label: "Wycieczki i zgody", icon: "BusFront" },
  discover: { label: "Odkrywaj", icon: "Compass" },
  avatars: { label: "Zespół VovazEzozer", icon: "Users" },
  notifications: { label: "Powiadomienia", icon: "Bell" },
  centrum: { label: "Centrum możliwości", icon: "Compass" },
  studio: { label: "Studio rozmowy", icon: "AudioLines" },
  lab: { label: "Pracownia lekcji", icon: "Palette" },
  planner: { label: "Plan tygodnia", icon: "CalendarRange" },
  review: { label: "Pracownia oceniania", icon: "NotebookPen" },
  practice: { label: "Codzienna nauka", icon: "Footprints" },
  gradebook: { label: "Dziennik ocen", icon: "GraduationCap" },
  workspace: { label: "Moja przestrzeń", icon: "HousePlus" },
  subscription: { label: "Mój pakiet", icon: "Gem" },
  dashboard: { label: "Start", icon: "House" },
  ai: { label: "Velta AI", icon: "Sparkles" },
  quests: { label: "VeltaQuest", icon: "Map" },
  safe: { label: "DazirOdur", icon: "ShieldCheck" },
  messages: { label: "Wiadomości", icon: "Mail" },
  classes: { label: "Klasy i uczniowie", icon: "Users" },
  users: { label: "Konta i uprawnienia", icon: "UserRoundCog" },
  reports: { label: "Raporty", icon: "ChartNoAxesCombined" },
  settings: { label: "Ustawienia szkoły", icon: "Settings" },
  profile: { label: "Mój profil", icon: "CircleUserRound" },
  platform: { label: "Panel Corvanta", icon: "Blocks" },
  audit: { label: "Historia zmian", icon: "History" },
  imports: { label: "Import i eksport", icon: "ArrowLeftRight" },
  board: { label: "Tablica", icon: "Presentation" },
} as const satisfies Record<string, ScreenLabel>;

export type ScreenKey = keyof typeof appScreenLabels | RecordKindKey;

export const screenLabels: Record<ScreenKey, ScreenLabel> = { ...appScreenLabels, ...recordKinds };
