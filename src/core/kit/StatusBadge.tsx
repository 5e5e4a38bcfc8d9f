import { ownEntry } from "../text/ownEntry";

/** Labels of the states that the server reports; a code without one is shown as it is. */
export const statusLabels: Record<string, string> = {
  ACTIVE: "Aktywny",
  DRAFT: "Szkic",
  AI_GENERATED: "Przygotowany przez AI",
  REVIEW: "Do sprawdzenia",
  APPROVED: "Zatwierdzony",
  PUBLISHED: "Opublikowany",
  ARCHIVED: "Archiwum",
  PENDING: "Oczekuje",
  ACCEPTED: "Przyjęty",
  REJECTED: "Odrzucony",
  REVIEWED: "Sprawdzony",
  OPEN: "Otwarte",
  IN_PROGRESS: "W toku",
  RESOLVED: "Rozwiązane",
  SUSPENDED: "Wstrzymany",
  CANCELLED: "Odwołany",
  COMPLETED: "Zakończony",
  CLOSED: "Zamknięty",
  BOOKED: "Zarezerwowany",
  PAST_DUE: "Zaległa płatność",
  FAILED: "Nieudane",
  SENT: "Wysłane",
  RETRY: "Do ponowienia",
  INVALID: "Nieaktywne",
  SUPPRESSED: "Wyciszone",
};

export const statusLabel = (value: string) => ownEntry(statusLabels, value) ?? value;

export function StatusBadge({ value }: { value: string }) {
  return <span className={`badge status-${value.toLowerCase()}`}>{statusLabel(value)}</span>;
}
