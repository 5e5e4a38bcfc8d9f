import { schoolSubjectList } from "../../core/school/subjects";
import { gradeCategories, gradeFormValues } from "../grades/gradeValues";
import type { RecordKindKey } from "./recordKinds";
import {
  absentStatuses,
  announcementAudiences,
  announcementPriorities,
  attendanceStatuses,
  clubTypes,
  consentTypes,
  difficultyLevels,
  documentAudiences,
  documentTypes,
  eventTypes,
  materialTypes,
  noteTypes,
  registerTypes,
  safetyCategories,
  safetyCategoryText,
  supportTypes,
  ticketCategories,
} from "./recordOptions";
import type { RecordDataOf } from "./recordRules";
import type { RecordData } from "./schoolRecord";

type FieldType =
  "text" | "textarea" | "select" | "date" | "time" | "number" | "checkbox" | "teacher";

export interface FormField<Key extends string = string> {
  key: Key;
  label: string;
  type: FieldType;
  /** The values to choose from. */
  options?: readonly string[];
  /** The text for a saved value, if the value itself is only a code. */
  textOf?: (value: unknown) => string;
  /** Another word that finds records with this value. */
  searchWordOf?: (value: unknown) => string | undefined;
  /** Shown first and larger in the details. */
  isMain?: true;
  /** Only teachers see it. */
  forTeachers?: true;
  /** The initial text of a new record. */
  initial?: string;
  /** An empty first choice with this text, so that no value is preselected. */
  emptyChoice?: string;
  /** Offers every teacher, not only those of the record's class. */
  anyTeacher?: true;
  /** What to know before writing. */
  hint?: string;
  /** What to know before changing the saved text. */
  editHint?: (saved: RecordData) => string | undefined;
}

const field = <Key extends string>(
  key: Key,
  label: string,
  type: FieldType = "text",
  options?: readonly string[],
): FormField<Key> => ({ key, label, type, ...(options && { options }) });

const subject = {
  ...field("subject", "Przedmiot", "select", schoolSubjectList),
  // Otherwise a teacher of another subject could give a grade in Maths by mistake.
  emptyChoice: "Wybierz przedmiot",
};

/** A form has only keys that the server accepts for its kind of record. */
type RecordFields = {
  [Kind in RecordKindKey]: readonly FormField<keyof RecordDataOf<Kind> & string>[];
};

/** The fields of each kind, in the order of its form, details and history. */
export const recordFields: RecordFields = {
  // The question bank has its own form.
  questionbank: [],
  lessons: [
    field("title", "Temat lekcji"),
    subject,
    field("day", "Data", "date"),
    field("start", "Od", "time"),
    field("end", "Do", "time"),
    field("room", "Sala"),
    field("teacherId", "Nauczyciel", "teacher"),
    {
      ...field("notes", "Notatki", "textarea"),
      hint: "Przeczytają je także uczniowie i rodzice.",
    },
    field("completed", "Zrealizowana", "checkbox"),
  ],
  grades: [
    subject,
    {
      ...field("value", "Ocena", "select", gradeFormValues),
      isMain: true,
      // Otherwise a pupil could get a preselected grade by mistake.
      emptyChoice: "Wybierz ocenę",
    },
    field("category", "Kategoria", "select", gradeCategories),
    field("weight", "Waga", "number"),
    field("day", "Data", "date"),
    field("description", "Opis / informacja zwrotna", "textarea"),
  ],
  attendance: [
    field("lessonId", "Identyfikator lekcji"),
    field("day", "Data", "date"),
    {
      ...field("status", "Status", "select", attendanceStatuses),
      isMain: true,
      searchWordOf: (status) =>
        absentStatuses.includes(String(status)) ? "Nieobecność" : undefined,
    },
    field("minutes", "Minuty spóźnienia", "number"),
    { ...field("note", "Notatka"), hint: "Przeczytają ją także uczeń i rodzice." },
  ],
  excuses: [
    field("from", "Od", "date"),
    field("to", "Do", "date"),
    field("reason", "Uzasadnienie", "textarea"),
  ],
  assignments: [
    field("title", "Tytuł"),
    subject,
    field("instructions", "Polecenie", "textarea"),
    { ...field("due", "Termin", "date"), isMain: true },
    field("points", "Maks. punkty", "number"),
  ],
  submissions: [field("assignmentId", "Zadanie"), field("answer", "Twoja praca", "textarea")],
  materials: [
    field("title", "Tytuł"),
    subject,
    field("type", "Rodzaj", "select", materialTypes),
    field("level", "Poziom", "select", difficultyLevels),
    field("content", "Treść ucznia", "textarea"),
    field("sourceAttribution", "Autorzy i źródła", "textarea"),
    { ...field("answerKey", "Klucz odpowiedzi (tylko nauczyciel)", "textarea"), forTeachers: true },
    { ...field("rubric", "Kryteria oceniania (tylko nauczyciel)", "textarea"), forTeachers: true },
    {
      ...field("teacherNotes", "Wskazówki metodyczne (tylko nauczyciel)", "textarea"),
      forTeachers: true,
    },
  ],
  events: [
    field("title", "Nazwa"),
    field("day", "Data", "date"),
    field("start", "Godzina", "time"),
    // Otherwise families could see a parents' evening as a test.
    { ...field("type", "Rodzaj", "select", eventTypes), emptyChoice: "Wybierz rodzaj" },
    field("location", "Miejsce"),
    field("description", "Opis", "textarea"),
  ],
  substitutions: [
    field("lessonId", "Identyfikator lekcji"),
    { ...field("teacherId", "Nauczyciel zastępujący", "teacher"), anyTeacher: true },
    field("room", "Sala"),
    field("reason", "Informacja"),
    field("cancelled", "Odwołana lekcja", "checkbox"),
  ],
  notes: [
    field("title", "Tytuł"),
    // Otherwise a reproof could reach the parents as praise.
    { ...field("type", "Rodzaj", "select", noteTypes), emptyChoice: "Wybierz rodzaj" },
    field("day", "Data", "date"),
    field("description", "Treść", "textarea"),
  ],
  announcements: [
    field("title", "Tytuł"),
    {
      ...field("audience", "Odbiorcy", "select", announcementAudiences),
      // Otherwise what is only for the staff could reach every family.
      emptyChoice: "Wybierz odbiorców",
    },
    field("priority", "Priorytet", "select", announcementPriorities),
    {
      ...field("content", "Treść", "textarea"),
      editHint: ({ requireAck }) =>
        requireAck === true
          ? "Jeśli zmienisz słowa, wszyscy odbiorcy muszą jeszcze raz potwierdzić przeczytanie."
          : undefined,
    },
    field("requireAck", "Poproś o potwierdzenie przeczytania", "checkbox"),
  ],
  projects: [
    field("title", "Projekt"),
    { ...field("due", "Termin", "date"), isMain: true },
    field("description", "Cel i opis", "textarea"),
    field("roles", "Role zespołowe", "textarea"),
    field("milestones", "Etapy", "textarea"),
  ],
  projectwork: [
    field("projectId", "Projekt"),
    field("role", "Rola"),
    field("progress", "Postęp", "textarea"),
  ],
  specialist: [
    field("title", "Temat"),
    field("day", "Data", "date"),
    field("duration", "Czas (min)", "number"),
    field("supportType", "Rodzaj", "select", supportTypes),
    field("content", "Dokumentacja", "textarea"),
  ],
  clubs: [
    field("title", "Nazwa"),
    field("type", "Rodzaj", "select", clubTypes),
    field("day", "Data", "date"),
    field("start", "Od", "time"),
    field("end", "Do", "time"),
    field("teacherId", "Prowadzący", "teacher"),
    field("description", "Opis", "textarea"),
  ],
  consents: [
    // Otherwise a parent could allow the AI tutor in place of photos by mistake.
    { ...field("type", "Zakres", "select", consentTypes), emptyChoice: "Wybierz zakres" },
    field("version", "Wersja informacji"),
    { ...field("accepted", "Wyrażam zgodę", "checkbox"), isMain: true },
    // The initial texts let parents consent without typing.
    {
      ...field("legalBasis", "Podstawa / informacja szkoły"),
      // untranslated: it is saved with the record.
      initial: "Dobrowolna zgoda opiekuna. Można ją cofnąć w każdej chwili.",
    },
    {
      ...field("description", "Treść", "textarea"),
      // untranslated: it is saved with the record.
      initial: "Decyzja dotyczy tylko zakresu wskazanego w tym wpisie.",
    },
  ],
  tickets: [
    field("title", "Temat"),
    field("category", "Rodzaj", "select", ticketCategories),
    field("content", "Opis", "textarea"),
  ],
  safety: [
    field("title", "Temat"),
    {
      ...field("category", "Kategoria", "select", safetyCategories),
      textOf: safetyCategoryText,
      initial: "OTHER_RISK",
    },
    field("content", "Co się stało?", "textarea"),
    field("resolution", "Działania osoby odpowiedzialnej", "textarea"),
  ],
  documents: [
    field("title", "Nazwa"),
    field("type", "Rodzaj", "select", documentTypes),
    {
      ...field("audience", "Widoczność", "select", documentAudiences),
      // Otherwise every family could read the minutes of a staff meeting by mistake.
      emptyChoice: "Wybierz odbiorców",
    },
    field("content", "Treść", "textarea"),
  ],
  curriculum: [
    field("title", "Nazwa"),
    subject,
    field("objectives", "Cele i wymagania", "textarea"),
    field("hours", "Planowane godziny", "number"),
    field("completedHours", "Zrealizowane godziny", "number"),
  ],
  duties: [
    field("title", "Nazwa"),
    field("day", "Data", "date"),
    field("start", "Od", "time"),
    field("end", "Do", "time"),
    field("teacherId", "Nauczyciel", "teacher"),
    field("location", "Miejsce"),
  ],
  register: [
    field("title", "Sprawa"),
    field("number", "Numer"),
    field("type", "Rodzaj", "select", registerTypes),
    field("day", "Data", "date"),
    field("content", "Opis", "textarea"),
  ],
};

/** The text for a field's value. Don't use it for checkboxes, teachers and linked records. */
export function fieldText({ textOf }: FormField, value: unknown): string {
  if (textOf) return textOf(value);
  return value === undefined || value === null ? "—" : String(value);
}
