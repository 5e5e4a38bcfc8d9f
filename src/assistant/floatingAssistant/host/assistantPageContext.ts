import { leadershipRoles, type Role, specialistRoles } from "../../../core/school/roles";
import { ownEntry } from "../../../core/text/ownEntry";

export const assistantAppName = "VovazEzozer";

/**
 * Everything that the assistant learns about the user's current screen. Contains no personal data.
 */
interface AssistantPageContext {
  app: string;
  role: string;
  screen: string;
  /** A path under `/app`, without the ids of open items. */
  route: string;
}

/** The keys are the first part of the address after `/app`. */
// untranslated: the floating assistant speaks Polish in either language.
const assistantScreenLabels: Readonly<Record<string, string>> = {
  "": "Start",
  planner: "Plan tygodnia",
  lessons: "Dziennik lekcyjny",
  grades: "Oceny",
  gradebook: "Dziennik ocen",
  attendance: "Frekwencja",
  "attendance-session": "Sprawdzanie obecności",
  assignments: "Zadania",
  submissions: "Oddawanie pracy",
  events: "Kalendarz",
  messages: "Wiadomości",
  announcements: "Ogłoszenia",
  excuses: "Usprawiedliwienia",
  materials: "Materiały",
  ai: "Velta AI",
  quests: "VeltaQuest",
  safe: "DazirOdur",
  practice: "Codzienna nauka",
  projects: "VeltaProject",
  projectwork: "Praca zespołów",
  clubs: "Zajęcia dodatkowe",
  notes: "Uwagi i pochwały",
  consents: "Zgody",
  tickets: "Pomoc i zgłoszenia",
  profile: "Mój profil",
  notifications: "Powiadomienia",
  szukaj: "Wyszukiwanie",
  documents: "Dokumenty szkoły",
  substitutions: "Zastępstwa",
  classes: "Klasy i uczniowie",
  reports: "Raporty",
  subscription: "Mój pakiet",
  centrum: "Centrum możliwości",
  studio: "Studio rozmowy",
  lab: "Pracownia lekcji",
  questionbank: "Bank pytań",
  review: "Pracownia oceniania",
  curriculum: "Rozkłady materiału",
  duties: "Dyżury",
  specialist: "Dziennik specjalisty",
  safety: "Bezpieczeństwo",
  workspace: "Moja przestrzeń",
  users: "Konta i uprawnienia",
  settings: "Ustawienia szkoły",
  imports: "Import i eksport",
  audit: "Historia zmian",
  quiz: "Quiz",
  board: "Tablica",
};

// untranslated: as above.
function assistantRoleWord(role: Role): string {
  if (role === "STUDENT") return "uczeń";
  if (role === "PARENT") return "rodzic";
  if (role === "TEACHER") return "nauczyciel";
  if (leadershipRoles.includes(role)) return "dyrekcja";
  return specialistRoles.includes(role) ? "specjalista" : "użytkownik";
}

export function buildAssistantPageContext(role: Role, path: string): AssistantPageContext {
  const segment = assistantScreenSegment(path);
  const screen = segment === undefined ? undefined : ownEntry(assistantScreenLabels, segment);
  // untranslated: as above.
  return {
    app: assistantAppName,
    role: assistantRoleWord(role),
    screen: screen ?? "Inny ekran",
    route: screen && segment ? `/app/${segment}` : "/app",
  };
}

const MAX_PATH_LENGTH = 300;
const appPath = /^\/app(?:\/([a-z][a-z-]{0,29}))?(?:\/.*)?$/;

/**
 * The part of the address that names the screen: empty for the start page, undefined outside
 * `/app`.
 */
function assistantScreenSegment(path: string): string | undefined {
  if (path.length > MAX_PATH_LENGTH) return undefined;
  const found = appPath.exec(path.replace(/[?#].*$/s, ""));
  return found ? (found[1] ?? "") : undefined;
}
