/*
 * Builds the list of modules that a user can open from two sources: the fixed `modules` table,
 * filtered by role and permission, and the record kinds that the permissions name. Both are
 * brought to the same shape, after which the colour is looked up from the group and the path is
 * made from the id. The result depends only on the two arguments, and its order is fixed by the
 * table and by `recordKindKeys`, not by the order of the permissions.
 */
import type { IconName } from "../../core/kit/iconRegistry";
import {
  leadershipRoles,
  platformAdminRoles,
  type Role,
  specialistRoles,
  teachingStaffRoles,
} from "../../core/school/roles";
import { recordKindKeys } from "../../journal/records/recordKindKeys";
import { type RecordKindKey, recordKinds } from "../../journal/records/recordKinds";

/**
 * The keys are both the group names and the source of the `CatalogueGroup` type, so a new group
 * starts here and can't lack a colour. `as const` keeps each colour as a literal type, which
 * `ModuleCatalogueEntry` reuses.
 */
export const catalogueGroupColours = {
  "AI i rozwój": "violet",
  Organizacja: "blue",
  Społeczność: "pink",
  "Moje konto": "mint",
  Zarządzanie: "navy",
} as const;

export type CatalogueGroup = keyof typeof catalogueGroupColours;

/** A part of the app that the user can open. */
export interface ModuleCatalogueEntry {
  /**
   * Unique within a user's catalogue. For a record list it is the record kind's key, so an entry
   * in `modules` must not use one of those keys.
   */
  id: string;
  /**
   * In Polish, like the description and the group.
   */
  title: string;
  description: string;
  icon: IconName;
  group: CatalogueGroup;
  /**
   * Follows from `group`, so modules don't set it themselves.
   */
  color: (typeof catalogueGroupColours)[CatalogueGroup];
  /**
   * `/app/` and the id, such as `/app/gradebook`. Renaming an id therefore also changes the
   * module's address.
   */
  path: string;
}

/**
 * What a module has to state itself. `buildModuleCatalogue` adds the colour and the path.
 */
type Module = Pick<ModuleCatalogueEntry, "id" | "title" | "description" | "icon" | "group">;

/**
 * Only membership counts here; the order of the keys doesn't affect the catalogue. This list is
 * checked before `organisationModuleIds`, so a key in both would land in this group.
 */
const aiAndGrowthModuleIds: readonly RecordKindKey[] = [
  "materials",
  "assignments",
  "questionbank",
  "curriculum",
  "projects",
  "projectwork",
  "submissions",
  "clubs",
];

/**
 * Record kinds that are neither here nor in the list above go to "Społeczność", so a new kind that
 * belongs elsewhere must be added to one of the two.
 */
const organisationModuleIds: readonly RecordKindKey[] = [
  "lessons",
  "attendance",
  "grades",
  "events",
  "duties",
  "substitutions",
  "excuses",
  "register",
];

/**
 * Shared by several modules, so a role added here gains all of them at once, from the gradebook to
 * the school years.
 */
const classroom: readonly Role[] = ["STUDENT", "PARENT", ...teachingStaffRoles];
/**
 * Adds the specialists for modules about a single pupil's support. A counsellor, for example, gets
 * "progress" but not "gradebook", which is limited to `classroom`.
 */
const pupilCare: readonly Role[] = [...classroom, ...specialistRoles];

/**
 * The modules that are not record lists. Without `roles` and `permission`, everyone can open them.
 */
const modules: readonly (Module & { roles?: readonly Role[]; permission?: RecordKindKey })[] = [
  {
    id: "pomoc",
    title: "Poproś o pomoc",
    description: "Przekaż prośbę o rozmowę i sprawdź status własnego zgłoszenia.",
    icon: "HandHeart",
    group: "Społeczność",
  },
  {
    id: "notifications",
    title: "Powiadomienia",
    description: "Twoja uporządkowana skrzynka szkolnych informacji.",
    icon: "Bell",
    group: "Społeczność",
  },
  {
    id: "studio",
    title: "Studio rozmowy",
    description: "Awatar, polski głos i polecenia w jednym miejscu.",
    icon: "AudioLines",
    group: "AI i rozwój",
  },
  {
    id: "planner",
    title: "Plan tygodnia",
    description: "Zajęcia, terminy i zmiany w przejrzystym kalendarzu.",
    icon: "CalendarRange",
    group: "Organizacja",
    permission: "lessons",
  },
  {
    id: "ai",
    title: "Velta AI",
    description: "Rozmowa i materiały z pomocą AI.",
    icon: "Sparkles",
    group: "AI i rozwój",
  },
  {
    id: "messages",
    title: "Wiadomości",
    description: "Rozmowy w Twojej szkolnej społeczności.",
    icon: "Mail",
    group: "Społeczność",
  },
  {
    id: "profile",
    title: "Mój profil",
    description: "Dane konta, bezpieczeństwo i sesje.",
    icon: "CircleUserRound",
    group: "Moje konto",
  },
  {
    id: "subscription",
    title: "Mój pakiet",
    description: "Sprawdź zakres dostępu i limity swojej przestrzeni.",
    icon: "Gem",
    group: "Moje konto",
  },
  {
    id: "classification",
    title: "Zestawienia klasyfikacji",
    description: "Ręczne oceny nauczycieli i opublikowane zestawienia dla rodziny.",
    icon: "GraduationCap",
    group: "Organizacja",
    roles: classroom,
  },
  {
    id: "practice",
    title: "Codzienna nauka",
    description: "Krótkie ćwiczenia i kolejne własne kroki.",
    icon: "Footprints",
    group: "AI i rozwój",
    roles: classroom,
  },
  {
    id: "gradebook",
    title: "Dziennik ocen",
    description: "Przedmioty i wpisy w jednym widoku.",
    icon: "GraduationCap",
    group: "Organizacja",
    roles: classroom,
  },
  {
    id: "exams",
    title: "Sprawdziany online",
    description: "Terminy, zapis odpowiedzi i wyniki po decyzji nauczyciela.",
    icon: "ClipboardCheck",
    group: "Organizacja",
    roles: classroom,
    permission: "materials",
  },
  {
    id: "consultations",
    title: "Konsultacje",
    description: "Wolne terminy, rezerwacje i rozmowy rodziny ze szkołą.",
    icon: "CalendarDays",
    group: "Społeczność",
    roles: pupilCare,
    permission: "lessons",
  },
  {
    id: "progress",
    title: "Rozwój ucznia",
    description: "Umiejętności, mocne strony, zadania i historia nauki bez prywatnych rozmów.",
    icon: "ChartNoAxesCombined",
    group: "Organizacja",
    roles: pupilCare,
  },
  {
    id: "quests",
    title: "VeltaQuest",
    description: "Edukacyjne misje i wspólne odkrycia.",
    icon: "Map",
    group: "AI i rozwój",
    roles: ["STUDENT"],
  },
  {
    id: "safe",
    title: "DazirOdur",
    description: "Ćwicz dobre decyzje w cyfrowym świecie.",
    icon: "ShieldCheck",
    group: "AI i rozwój",
    roles: ["STUDENT"],
  },
  {
    id: "lab",
    title: "Pracownia lekcji",
    description: "Wybierz format i zbuduj własny materiał krok po kroku.",
    icon: "Palette",
    group: "AI i rozwój",
    roles: teachingStaffRoles,
  },
  {
    id: "classes",
    title: "Klasy i uczniowie",
    description: "Twoje grupy i uczniowie objęci dostępem.",
    icon: "Users",
    group: "Organizacja",
    roles: teachingStaffRoles,
  },
  {
    id: "review",
    title: "Pracownia oceniania",
    description: "Oddane prace, kryteria i informacja zwrotna.",
    icon: "NotebookPen",
    group: "Organizacja",
    roles: teachingStaffRoles,
  },
  {
    id: "reports",
    title: "Raporty",
    description: "Dane szkoły i postępy bez zgadywania.",
    icon: "ChartNoAxesCombined",
    group: "Organizacja",
    roles: teachingStaffRoles,
  },
  {
    id: "users",
    title: "Konta i uprawnienia",
    description: "Zarządzaj dostępem w swojej szkole.",
    icon: "UserRoundCog",
    group: "Zarządzanie",
    roles: leadershipRoles,
  },
  {
    id: "settings",
    title: "Ustawienia szkoły",
    description: "Polityka szkoły, funkcje i zasady AI.",
    icon: "SlidersHorizontal",
    group: "Zarządzanie",
    roles: leadershipRoles,
  },
  {
    id: "imports",
    title: "Import i eksport",
    description: "Uporządkuj przenoszenie danych.",
    icon: "ArrowLeftRight",
    group: "Zarządzanie",
    roles: leadershipRoles,
  },
  {
    id: "audit",
    title: "Historia zmian",
    description: "Sprawdź kto i kiedy wykonał zmianę.",
    icon: "History",
    group: "Zarządzanie",
    roles: leadershipRoles,
  },
  {
    id: "platform",
    title: "Panel Corvanta",
    description: "Klienci, dostęp do funkcji i licencje.",
    icon: "Blocks",
    group: "Zarządzanie",
    roles: platformAdminRoles,
  },
  {
    id: "school-years",
    title: "Rok i dokumenty",
    description: "Ręczne decyzje, zamknięcie roku, rejestr świadectw i kolejny rok.",
    icon: "FolderLock",
    group: "Organizacja",
    roles: classroom,
  },
  {
    id: "organizations",
    title: "Sieci szkół",
    description: "Zgoda placówki, imienne uprawnienia i dane zbiorcze.",
    icon: "Network",
    group: "Zarządzanie",
    roles: [...leadershipRoles, ...platformAdminRoles, "DISTRICT_ADMIN"],
  },
  {
    id: "commerce",
    title: "Firma i płatności",
    description: "Dane firmy, Stripe, Przelewy24 i Fakturownia.",
    icon: "Building2",
    group: "Zarządzanie",
    roles: platformAdminRoles,
  },
];

/** All modules that a user can open, by their role and the record kinds that they may read. */
export function buildModuleCatalogue(
  role: Role,
  permissions: readonly string[],
): ModuleCatalogueEntry[] {
  // Both conditions must hold, and a missing one counts as met. "exams" has both: a teacher sees
  // it only with the "materials" permission, and a counsellor doesn't see it even with that
  // permission. "planner" has only a permission, so any role with "lessons" gets it.
  const own = modules.filter(
    ({ roles, permission }) =>
      (!roles || roles.includes(role)) && (!permission || permissions.includes(permission)),
  );
  // Goes through the known keys instead of the permissions. Unknown permissions drop out this way,
  // a repeated permission adds no second entry, and the order stays that of `recordKindKeys`.
  const kinds = recordKindKeys.filter((key) => permissions.includes(key));
  // The fixed modules come first, then the record lists. Picking the fields one by one leaves out
  // `roles` and `permission`, which only serve the filter. A student with "lessons" gets "planner"
  // among the first and "lessons" at the end.
  return [...own, ...kinds.map(moduleOfKind)].map(({ id, title, description, icon, group }) => ({
    id,
    title,
    description,
    icon,
    group,
    color: catalogueGroupColours[group],
    path: `/app/${id}`,
  }));
}

/**
 * Brings a record kind to the shape of the fixed modules, with its label as the title. It checks
 * no permission, so callers must pass only keys that the user may read.
 */
function moduleOfKind(key: RecordKindKey): Module {
  const { label, description, icon } = recordKinds[key];
  // The first match wins: "materials" is in the first list, "duties" in the second, and "notes" in
  // neither, which makes it "Społeczność".
  const group = aiAndGrowthModuleIds.includes(key)
    ? "AI i rozwój"
    : organisationModuleIds.includes(key)
      ? "Organizacja"
      : "Społeczność";
  return { id: key, title: label, description, icon, group };
}
