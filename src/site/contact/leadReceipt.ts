import { billingPeriodLabel } from "../../business/plans/planPrices";
import type { BillingPeriod } from "../../business/plans/subscriptionPlan";
import { intlLocaleTag } from "../../core/locale/locale";
import { uiText } from "../../core/translation/translateText";
import { contactEmail } from "../siteSettings";
import type { LeadRequest, LeadResponse } from "./leadRules";

/** The receipt for a saved message. */
export interface LeadReceipt extends LeadResponse {
  application: string;
  topic: string;
  email: string;
  phone: string;
  preferredContact?: "email" | "phone";
  /** The plan's name, or its id if the name is unknown; empty without a plan. */
  plan: string;
  billing?: BillingPeriod;
  createdAt: string;
}

export const buildLeadReceipt = (
  response: LeadResponse,
  { application, topic, email, phone, preferredContact, plan = "", billing }: LeadRequest,
  chosen?: { id: string; name: string },
): LeadReceipt => ({
  ...response,
  application,
  topic,
  email,
  phone,
  preferredContact,
  plan: chosen?.id === plan ? chosen.name : plan,
  billing,
  createdAt: new Date().toISOString(),
});

/** The receipt as a text file, in the language of the interface. */
export function buildLeadReceiptText(receipt: LeadReceipt): string {
  const { reference, delivery, application, topic, plan, billing, createdAt } = receipt;
  const line = (label: string, value: string) => `${uiText(label)}: ${value}`;
  return [
    uiText("Potwierdzenie zgłoszenia VovazEzozer"),
    "",
    line("Numer sprawy", reference),
    line("Data zapisu", new Date(createdAt).toLocaleString(intlLocaleTag())),
    line("Aplikacja i temat", `${uiText(application)} · ${uiText(topic)}`),
    ...(plan && billing
      ? [line("Wybrany pakiet", `${plan} · ${uiText(billingPeriodLabel(billing))}`)]
      : []),
    line(
      "Preferowany kontakt",
      receipt.preferredContact === "phone"
        ? `${uiText("Telefon")} ${receipt.phone}`
        : `${uiText("E-mail")} ${receipt.email}`,
    ),
    line(
      "Status wysyłki potwierdzenia",
      uiText(delivery === "QUEUED" ? "w kolejce wysyłki" : "wysyłka e-mail chwilowo niedostępna"),
    ),
    "",
    `VovazEzozer · Corvanta · ${contactEmail}`,
  ].join("\r\n");
}
