import { ownEntry } from "../../core/text/ownEntry";
import { uuid } from "../../core/text/uuid";
import type { RecordKindKey } from "./recordKinds";
import type { SafetyCategory } from "./recordOptions";

export const safetyCategoryLabels: Record<SafetyCategory, string> = {
  BULLYING: "Nękanie lub cyberprzemoc",
  VIOLENCE: "Przemoc",
  SELF_HARM: "Obawa o własne bezpieczeństwo",
  ABUSE: "Krzywdzenie lub naruszenie granic",
  OTHER_RISK: "Inna sytuacja wymagająca pomocy",
};

export const recordKindAddLabels: Record<RecordKindKey, string> = {
  questionbank: "Dodaj pytanie",
  lessons: "Dodaj lekcję",
  grades: "Dodaj ocenę",
  attendance: "Dodaj obecność",
  excuses: "Złóż usprawiedliwienie",
  assignments: "Dodaj zadanie",
  submissions: "Oddaj pracę",
  materials: "Dodaj materiał",
  events: "Dodaj wydarzenie",
  substitutions: "Dodaj zastępstwo",
  notes: "Dodaj wpis",
  announcements: "Dodaj ogłoszenie",
  projects: "Dodaj projekt",
  projectwork: "Dodaj aktualizację",
  specialist: "Dodaj spotkanie",
  clubs: "Dodaj zajęcia",
  consents: "Dodaj decyzję",
  tickets: "Dodaj zgłoszenie",
  safety: "Dodaj zgłoszenie",
  documents: "Dodaj dokument",
  curriculum: "Dodaj rozkład",
  duties: "Dodaj dyżur",
  register: "Dodaj sprawę",
};

/** The text for a field's value. It does not cover checkboxes and people. */
export function recordFieldDisplayValue(kind: RecordKindKey, key: string, value: unknown): string {
  if (kind === "safety" && key === "category") {
    return ownEntry(safetyCategoryLabels, String(value)) ?? safetyCategoryLabels.OTHER_RISK;
  }
  return value === undefined || value === null ? "—" : String(value);
}

interface PendingAssignment {
  id: string;
  classId: string;
}

/** The assignment that the pupil has chosen to hand in, from the tab's entry `vs_assignment`. */
export function readPendingAssignment(
  stored: string | undefined,
  userId: string,
): PendingAssignment | undefined {
  try {
    const entry: unknown = JSON.parse(stored ?? "null");
    if (typeof entry !== "object" || entry === null) return undefined;
    const { id, classId, userId: owner } = entry as Record<string, unknown>;
    if (owner !== userId || typeof id !== "string" || typeof classId !== "string") return undefined;
    return uuid.test(id) && uuid.test(classId) ? { id, classId } : undefined;
  } catch {
    return undefined;
  }
}
