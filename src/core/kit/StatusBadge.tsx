import { ownEntry } from "../text/ownEntry";

/** The labels of the server's status codes. A code without a label is shown as it is. */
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
  DECLINED: "Brak zgody",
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

interface StatusBadgeProps {
  value: string;
  /** Less conspicuous, for a status that most rows of a list have. */
  quiet?: boolean;
}

export function StatusBadge({ value, quiet }: StatusBadgeProps) {
  const tone = `status-${value.toLowerCase()}`;
  return <span className={`badge ${tone}${quiet ? " quiet" : ""}`}>{statusLabel(value)}</span>;
}
