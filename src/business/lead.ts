/** The statuses of a lead. The interface shows these codes without a translation. */
export const leadStatuses = ["NEW", "CONTACTED", "PILOT", "WON", "CLOSED"] as const;

export type LeadStatus = (typeof leadStatuses)[number];

export const leadApplications = [
  "VovazEzozer",
  "Ekosystem Corvanta",
  "Inna aplikacja Corvanta",
] as const;

export const leadTopics = [
  "Prezentacja dla szkoły",
  "Konto nauczyciela",
  "Konto rodziny",
  "Wdrożenie wielu szkół",
  "Wsparcie techniczne",
  "Rozliczenia i faktury",
  "Reklamacja",
  "Odstąpienie od umowy",
  "Prywatność i dane",
  "Dostępność",
  "Inna sprawa",
] as const;

/** A message to the platform's owner from a visitor of the public pages. */
export interface Lead {
  name: string;
  /** The school or organisation, or "indywidualnie". */
  school: string;
  email: string;
  phone: string;
  /** As chosen in the contact form, such as "Dyrektor". */
  role: string;
  students?: number;
  message: string;
  application: (typeof leadApplications)[number];
  topic: (typeof leadTopics)[number];
  locale: "pl" | "en";
  preferredContact?: "email" | "phone";
  plan?: string;
  billing?: "monthly" | "annual";
}

interface LeadCase {
  id: string;
  /** The case number that the visitor received. */
  reference: string;
  status: LeadStatus;
}

/** A lead as a row of the sales table. */
export type WebsiteLead = LeadCase &
  Pick<Lead, "school" | "name" | "email" | "phone" | "application" | "topic" | "message"> &
  Pick<Lead, "preferredContact" | "plan" | "billing">;

/** A lead as a row of the contact inbox. */
export type InboxRow = LeadCase & Pick<Lead, "name" | "email" | "application" | "topic" | "locale">;

interface LeadReply {
  id: string;
  message: string;
  /** The server's timestamp. */
  createdAt: string;
}

export interface LeadDetail {
  lead: LeadCase & Pick<Lead, "name" | "email" | "school" | "message"> & { version: number };
  replies: LeadReply[];
}

export interface ReplyResponse {
  /** The reply is stored in both cases; without a mail server it stays pending. */
  delivery: "QUEUED" | "WAITING_SMTP_CONFIGURATION";
}

export const leadReplyLimits = { min: 3, max: 5000 };
