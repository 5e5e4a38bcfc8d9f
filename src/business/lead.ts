/** How far a request has come; the service's own word for it is shown as it is. */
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

/** What a visitor of the public pages writes to the service's owner. */
export interface Lead {
  name: string;
  /** The school or organisation, or "indywidualnie". */
  school: string;
  email: string;
  phone: string;
  /** In the visitor's words, such as "Dyrektor". */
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
  /** The case number that the visitor was given. */
  reference: string;
  status: LeadStatus;
}

/** A request as the sales table lists it. */
export type WebsiteLead = LeadCase &
  Pick<Lead, "school" | "name" | "email" | "phone" | "application" | "topic" | "message"> &
  Pick<Lead, "preferredContact" | "plan" | "billing">;

/** A request as the inbox lists it. */
export type InboxRow = LeadCase & Pick<Lead, "name" | "email" | "application" | "topic" | "locale">;

export interface LeadReply {
  id: string;
  message: string;
  /** As the service writes it. */
  createdAt: string;
}

export interface LeadDetail {
  lead: LeadCase & Pick<Lead, "name" | "email" | "school" | "message"> & { version: number };
  replies: LeadReply[];
}

export interface ReplyAnswer {
  /** Stored in either case; without a mail server it waits. */
  delivery: "QUEUED" | "WAITING_SMTP_CONFIGURATION";
}

export const replyLimits = { min: 3, max: 5000 };
