import type { Lead } from "../../business/lead";

/** What the form sends: the question itself, and what only its arrival depends on. */
export interface LeadRequest extends Omit<Lead, "application" | "topic"> {
  application: string;
  topic: string;
  consent: boolean;
  /** People neither see the field nor fill it in. */
  website: string;
}

export interface LeadAnswer {
  /** The case number. */
  reference: string;
  /** What becomes of the mail that confirms it. */
  delivery: "QUEUED" | "WAITING_SMTP_CONFIGURATION";
}

export const leadLimits = {
  name: { min: 2, max: 150 },
  school: { min: 2, max: 200 },
  email: { max: 254 },
  phone: { digits: 7, max: 50 },
  role: { min: 2, max: 80 },
  students: { min: 1, max: 200_000 },
  message: { min: 3, max: 5000 },
};

export const planIdPattern = /^[a-z\d][\w-]{0,39}$/i;

export const phoneRequiredMessage = `Podaj numer telefonu (co najmniej ${leadLimits.phone.digits} cyfr), jeśli wybierasz kontakt telefoniczny.`;

const countDigits = (text: string) => text.replace(/\D/g, "").length;

/** Whoever wants to be called back has to say where. */
export const lacksPhone = ({ preferredContact, phone }: Pick<Lead, "preferredContact" | "phone">) =>
  preferredContact === "phone" && countDigits(phone) < leadLimits.phone.digits;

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

/** The role of a visitor who comes from an audience's page: "Samorząd" begins one of them. */
export const startingRole = (audience: string): string =>
  contactRoles.find((role) => role === audience) ??
  contactRoles.find((role) => audience && role.startsWith(audience)) ??
  "Szkoła";

/** Whoever asks for themselves is one user. */
export const studentsDefaultForRole = (role: string) =>
  ["Nauczyciel", "Rodzic", "Uczeń"].includes(role) ? "1" : "";
