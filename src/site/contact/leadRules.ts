import type { Lead } from "../../business/lead";

/** The request body: the message, and fields that only matter for sending it. */
export interface LeadRequest extends Omit<Lead, "application" | "topic"> {
  application: string;
  topic: string;
  consent: boolean;
  /** A hidden field that only bots fill in. */
  website: string;
}

export interface LeadResponse {
  /** The case number. */
  reference: string;
  /** The status of the confirmation email. */
  delivery: "QUEUED" | "WAITING_SMTP_CONFIGURATION";
}

export const leadLimits = {
  name: { min: 2, max: 150 },
  school: { min: 2, max: 200 },
  email: { max: 254 },
  phone: { minDigits: 7, max: 50 },
  role: { min: 2, max: 80 },
  students: { min: 1, max: 200_000 },
  message: { min: 3, max: 5000 },
};

export const planIdPattern = /^[a-z\d][\w-]{0,39}$/i;

export const phoneRequiredMessage = `Podaj numer telefonu (co najmniej ${leadLimits.phone.minDigits} cyfr), jeśli wybierasz kontakt telefoniczny.`;

const countDigits = (text: string) => text.replace(/\D/g, "").length;

/** A visitor who wants a call must enter a phone number. */
export const lacksPhone = ({ preferredContact, phone }: Pick<Lead, "preferredContact" | "phone">) =>
  preferredContact === "phone" && countDigits(phone) < leadLimits.phone.minDigits;

export const contactRoles = [
  "Szkoła",
  "Nauczyciel",
  "Rodzic",
  "Uczeń",
  "Dyrektor",
  "Samorząd / organ prowadzący",
  "Ministerstwo / instytucja",
  "Administrator",
  "Inna",
] as const;

/**
 * The preselected role for an audience: the role with the same name, or one whose name starts with
 * it, such as "Samorząd / organ prowadzący" for "Samorząd".
 */
export const startingRole = (audience: string): string =>
  contactRoles.find((role) => role === audience) ??
  contactRoles.find((role) => audience && role.startsWith(audience)) ??
  "Szkoła";

/** The preset number of pupils or users: one for people who ask for themselves. */
export const studentsDefaultForRole = (role: string) =>
  ["Nauczyciel", "Rodzic", "Uczeń"].includes(role) ? "1" : "";
