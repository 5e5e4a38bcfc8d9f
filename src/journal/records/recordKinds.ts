import type { IconName } from "../../core/kit/iconRegistry";
import {
  allRoles,
  allStaffRoles,
  leadershipRoles,
  type Role,
  specialistRoles,
  teachingStaffRoles,
} from "../../core/school/roles";
import type { recordKindKeys } from "./recordKindKeys";

export type RecordKindKey = (typeof recordKindKeys)[number];

interface RecordKind {
  /** The plural name, for the page title and the menu. */
  label: string;
  singular: string;
  /** The button that adds a record. */
  addLabel: string;
  /** Names the meaning of `addLabel` if its English differs from that of other kinds. */
  addMeaning?: string;
  icon: IconName;
  description: string;
  /** The roles that may create and change records of this kind. */
  write: readonly Role[];
  /**
   * The roles that may read this kind. Only the local server uses this: the client uses the
   * `permissions` of the bootstrap record.
   */
  read: readonly Role[];
  /** Whether each record belongs to a class. */
  classScoped?: true;
  /** Whether each record is about one pupil. */
  studentScoped?: true;
  /** With `classScoped`: a record for the whole school has no class. */
  classOptional?: true;
  /** The XML export leaves these records out, since anyone with the file could read them. */
  private?: true;
  /** Forms never store unsent text on the device, because it is about a pupil's problems. */
  noDrafts?: true;
  /** Nobody may edit a record that has this status. */
  finalStatus?: "REVIEWED";
  /** Nobody may archive a record. */
  neverArchived?: true;
  /** The roles that may read a record's history: by default, the teaching staff. */
  readHistory?: readonly Role[];
}

const specialistsAndLeaders = [...specialistRoles, ...leadershipRoles];

/**
 * The kinds' names and rights. This file loads with every page, so the rest is in separate tables:
 * form fields in `recordFields`, data rules in `recordRules`, statuses in `recordTransitions`, and
 * what the screens show for one kind only in `recordExtras`.
 */
export const recordKinds: Record<RecordKindKey, RecordKind> = {
  questionbank: {
    label: "Bank pytań",
    singular: "Pytanie",
    addLabel: "Dodaj pytanie",
    icon: "Layers",
    description: "Własne pytania i sprawdziany",
    write: teachingStaffRoles,
    read: teachingStaffRoles,
    classScoped: true,
    private: true,
  },
  lessons: {
    label: "Dziennik lekcyjny",
    singular: "Lekcja",
    addLabel: "Dodaj lekcję",
    icon: "BookOpen",
    description: "Tematy i realizacja zajęć",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  grades: {
    label: "Oceny",
    singular: "Ocena",
    addLabel: "Dodaj ocenę",
    icon: "GraduationCap",
    description: "Oceny bieżące, opisowe i klasyfikacja",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  attendance: {
    label: "Frekwencja",
    singular: "Obecność",
    addLabel: "Dodaj obecność",
    icon: "ClipboardCheck",
    description: "Obecności, spóźnienia i nieobecności",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  excuses: {
    label: "Usprawiedliwienia",
    singular: "Usprawiedliwienie",
    addLabel: "Złóż usprawiedliwienie",
    icon: "FileCheck",
    description: "Wnioski rodzica i decyzje wychowawcy",
    write: ["PARENT", ...teachingStaffRoles],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  assignments: {
    label: "Zadania",
    singular: "Zadanie",
    addLabel: "Dodaj zadanie",
    icon: "ClipboardList",
    description: "Prace uczniów i informacja zwrotna",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  submissions: {
    label: "Oddane prace",
    singular: "Praca",
    addLabel: "Oddaj pracę",
    icon: "Send",
    description: "Rozwiązania i komentarze nauczyciela",
    write: ["STUDENT"],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
    finalStatus: "REVIEWED",
  },
  materials: {
    label: "Materiały",
    singular: "Materiał",
    addLabel: "Dodaj materiał",
    icon: "Files",
    description: "Biblioteka, przegląd i publikacja",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  events: {
    label: "Kalendarz",
    singular: "Wydarzenie",
    addLabel: "Dodaj wydarzenie",
    icon: "CalendarDays",
    description: "Sprawdziany, zebrania i wydarzenia",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  substitutions: {
    label: "Zastępstwa",
    singular: "Zastępstwo",
    addLabel: "Dodaj zastępstwo",
    icon: "Repeat2",
    description: "Zmiany nauczyciela, sali i odwołania",
    write: leadershipRoles,
    read: allRoles,
    classScoped: true,
  },
  notes: {
    label: "Uwagi i pochwały",
    singular: "Wpis",
    addLabel: "Dodaj wpis",
    icon: "HeartHandshake",
    description: "Informacje wychowawcze z kontekstem",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  announcements: {
    label: "Ogłoszenia",
    singular: "Ogłoszenie",
    addLabel: "Dodaj ogłoszenie",
    icon: "Megaphone",
    description: "Aktualności i ważne komunikaty",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
    classOptional: true,
  },
  projects: {
    label: "VeltaProject",
    singular: "Projekt",
    addLabel: "Dodaj projekt",
    icon: "Lightbulb",
    description: "Wspólne projekty i role w zespole",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  projectwork: {
    label: "Praca zespołów",
    singular: "Aktualizacja",
    addLabel: "Dodaj aktualizację",
    icon: "Users",
    description: "Postępy projektu",
    write: ["STUDENT", ...teachingStaffRoles],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  specialist: {
    label: "Dziennik specjalisty",
    singular: "Spotkanie",
    addLabel: "Dodaj spotkanie",
    icon: "HandHeart",
    description: "Poufna dokumentacja wsparcia",
    write: specialistsAndLeaders,
    read: specialistsAndLeaders,
    classScoped: true,
    studentScoped: true,
    private: true,
    noDrafts: true,
  },
  clubs: {
    label: "Zajęcia dodatkowe",
    singular: "Zajęcia",
    addLabel: "Dodaj zajęcia",
    icon: "Palette",
    description: "Koła zainteresowań i świetlica",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  consents: {
    label: "Zgody",
    singular: "Decyzja",
    addLabel: "Dodaj decyzję",
    icon: "ShieldCheck",
    description: "Rejestr dobrowolnych zgód",
    write: ["PARENT", ...leadershipRoles],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
    // A withdrawn consent stays in the list as proof of what was decided and when.
    neverArchived: true,
  },
  tickets: {
    label: "Pomoc i zgłoszenia",
    singular: "Zgłoszenie",
    addLabel: "Dodaj zgłoszenie",
    icon: "LifeBuoy",
    description: "Wsparcie techniczne i sugestie",
    write: allRoles,
    read: allRoles,
  },
  safety: {
    label: "Bezpieczeństwo",
    singular: "Zgłoszenie bezpieczeństwa",
    addLabel: "Dodaj zgłoszenie",
    addMeaning: "Dodaj zgłoszenie bezpieczeństwa",
    icon: "ShieldAlert",
    description: "Zgłoszenia wymagające rozmowy z dorosłym",
    write: allRoles,
    read: [...leadershipRoles, ...specialistRoles],
    private: true,
    noDrafts: true,
    // A report names nobody. If a parent has written it, its details take the name from here.
    readHistory: [...teachingStaffRoles, ...specialistRoles],
  },
  documents: {
    label: "Dokumenty szkoły",
    singular: "Dokument",
    addLabel: "Dodaj dokument",
    icon: "FolderOpen",
    description: "Procedury i baza wiedzy szkoły",
    write: leadershipRoles,
    read: allRoles,
  },
  curriculum: {
    label: "Rozkłady materiału",
    singular: "Rozkład",
    addLabel: "Dodaj rozkład",
    icon: "ListChecks",
    description: "Cele i realizacja programu nauczania",
    write: teachingStaffRoles,
    read: allStaffRoles,
    classScoped: true,
  },
  duties: {
    label: "Dyżury",
    singular: "Dyżur",
    addLabel: "Dodaj dyżur",
    icon: "Clock",
    description: "Dyżury i organizacja pracy",
    write: leadershipRoles,
    read: allStaffRoles,
  },
  register: {
    label: "Sekretariat",
    singular: "Sprawa",
    addLabel: "Dodaj sprawę",
    icon: "Building2",
    description: "Rejestr spraw i dokumentów szkoły",
    write: leadershipRoles,
    read: leadershipRoles,
  },
};
