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
  icon: IconName;
  description: string;
  /** The roles that may create records of this kind. */
  write: readonly Role[];
  /**
   * The roles that may read this kind on the server. The kinds that a user may open come with the
   * bootstrap data.
   */
  read: readonly Role[];
  /** Whether each record belongs to a class. */
  classScoped?: true;
  /** Whether each record is about one pupil. */
  studentScoped?: true;
  /** Whether a record may have no class. */
  classOptional?: true;
  /** Whether records are confidential: the server returns them only to authorised users. */
  private?: true;
}

const specialistsAndLeaders = [...specialistRoles, ...leadershipRoles];

/** This file loads with every page, so form fields and data rules are in separate files. */
export const recordKinds: Record<RecordKindKey, RecordKind> = {
  questionbank: {
    label: "Bank pytań",
    singular: "Pytanie",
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
    icon: "BookOpen",
    description: "Tematy i realizacja zajęć",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  grades: {
    label: "Oceny",
    singular: "Ocena",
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
    icon: "ClipboardList",
    description: "Prace uczniów i informacja zwrotna",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  submissions: {
    label: "Oddane prace",
    singular: "Praca",
    icon: "Send",
    description: "Rozwiązania i komentarze nauczyciela",
    write: ["STUDENT"],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  materials: {
    label: "Materiały",
    singular: "Materiał",
    icon: "Files",
    description: "Biblioteka, przegląd i publikacja",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  events: {
    label: "Kalendarz",
    singular: "Wydarzenie",
    icon: "CalendarDays",
    description: "Sprawdziany, zebrania i wydarzenia",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  substitutions: {
    label: "Zastępstwa",
    singular: "Zastępstwo",
    icon: "Repeat2",
    description: "Zmiany nauczyciela, sali i odwołania",
    write: leadershipRoles,
    read: allRoles,
    classScoped: true,
  },
  notes: {
    label: "Uwagi i pochwały",
    singular: "Wpis",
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
    icon: "Lightbulb",
    description: "Wspólne projekty i role w zespole",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  projectwork: {
    label: "Praca zespołów",
    singular: "Aktualizacja",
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
    icon: "HandHeart",
    description: "Poufna dokumentacja wsparcia",
    write: specialistsAndLeaders,
    read: specialistsAndLeaders,
    classScoped: true,
    studentScoped: true,
    private: true,
  },
  clubs: {
    label: "Zajęcia dodatkowe",
    singular: "Zajęcia",
    icon: "Palette",
    description: "Koła zainteresowań i świetlica",
    write: teachingStaffRoles,
    read: allRoles,
    classScoped: true,
  },
  consents: {
    label: "Zgody",
    singular: "Decyzja",
    icon: "ShieldCheck",
    description: "Rejestr dobrowolnych zgód",
    write: ["PARENT", ...leadershipRoles],
    read: allRoles,
    classScoped: true,
    studentScoped: true,
  },
  tickets: {
    label: "Pomoc i zgłoszenia",
    singular: "Zgłoszenie",
    icon: "LifeBuoy",
    description: "Wsparcie techniczne i sugestie",
    write: allRoles,
    read: allRoles,
  },
  safety: {
    label: "Bezpieczeństwo",
    singular: "Zgłoszenie bezpieczeństwa",
    icon: "ShieldAlert",
    description: "Zgłoszenia wymagające rozmowy z dorosłym",
    write: allRoles,
    read: [...leadershipRoles, ...specialistRoles],
    private: true,
  },
  documents: {
    label: "Dokumenty szkoły",
    singular: "Dokument",
    icon: "FolderOpen",
    description: "Procedury i baza wiedzy szkoły",
    write: leadershipRoles,
    read: allRoles,
  },
  curriculum: {
    label: "Rozkłady materiału",
    singular: "Rozkład",
    icon: "ListChecks",
    description: "Cele i realizacja programu nauczania",
    write: teachingStaffRoles,
    read: allStaffRoles,
    classScoped: true,
  },
  duties: {
    label: "Dyżury",
    singular: "Dyżur",
    icon: "Clock",
    description: "Dyżury i organizacja pracy",
    write: leadershipRoles,
    read: allStaffRoles,
  },
  register: {
    label: "Sekretariat",
    singular: "Sprawa",
    icon: "Building2",
    description: "Rejestr spraw i dokumentów szkoły",
    write: leadershipRoles,
    read: leadershipRoles,
  },
};
