import { randomInt, randomUUID } from "node:crypto";
import { z } from "zod";
import { leadApplications, leadTopics } from "../../../src/business/lead";
import { warsawToday } from "../../../src/core/time/dates";
import {
  type LeadResponse,
  lacksPhone,
  leadLimits,
  phoneRequiredMessage,
  planIdPattern,
} from "../../../src/site/contact/leadRules";
import type { ApiModule } from "../../http/api";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { emailAddress } from "../accountRules";
import { leadsIn } from "./leadStore";

const oneLine = ({ min = 0, max }: { min?: number; max: number }) =>
  z
    .string()
    .trim()
    .min(min)
    .max(max)
    .refine((text) => !/[\r\n\0]/.test(text), "To pole nie może zawierać nowej linii.");

/** Forms send a number as text, and an empty field as an empty text. */
const typedNumber = (value: unknown) => {
  if (typeof value !== "string") return value ?? undefined;
  return value.trim() ? Number(value) : undefined;
};

const leadInput = z
  .strictObject({
    name: oneLine(leadLimits.name),
    school: oneLine(leadLimits.school),
    email: emailAddress.transform((address) => address.toLowerCase()),
    phone: oneLine(leadLimits.phone).default(""),
    role: oneLine(leadLimits.role),
    students: z.preprocess(
      typedNumber,
      z.number().int().min(leadLimits.students.min).max(leadLimits.students.max).optional(),
    ),
    message: z.string().trim().min(leadLimits.message.min).max(leadLimits.message.max),
    consent: z.literal(true),
    // People can't see this field in the form. A bot that fills it in is rejected.
    website: z.literal("").optional(),
    application: z.enum(leadApplications).default("VovazEzozer"),
    topic: z.enum(leadTopics).default("Prezentacja dla szkoły"),
    locale: z.enum(["pl", "en"]).default("pl"),
    preferredContact: z.enum(["email", "phone"]).optional(),
    plan: z.string().trim().regex(planIdPattern, "Nieprawidłowy identyfikator pakietu.").optional(),
    billing: z.enum(["monthly", "annual"]).optional(),
  })
  .refine((lead) => !lacksPhone(lead), { path: ["phone"], message: phoneRequiredMessage });

const WINDOW = 15 * 60_000;
const MAX_LEADS = 40;

/** Receives the contact form of the public site. It works without a sign-in. */
export const newLeads: ApiModule = (api) => {
  api.post(
    "/public/leads",
    { history: false, access: "open", anonymous: true },
    (call): LeadResponse => {
      const { consent: _, website: __, ...data } = call.read(leadInput);
      const leads = leadsIn(call.store);
      // Visitors are not signed in, so they all share one limit.
      if (leads.countSince(new Date(Date.now() - WINDOW).toISOString()) >= MAX_LEADS) {
        throw new Refusal(
          429,
          "Dostajemy teraz wyjątkowo dużo zgłoszeń. Odczekaj kwadrans i wyślij swoje ponownie.",
          "TOO_MANY_TRIES",
        );
      }
      const reference = newReference(call.store);
      leads.add({
        id: randomUUID(),
        reference,
        status: "NEW",
        version: 1,
        createdAt: new Date().toISOString(),
        closedAt: "",
        data,
      });
      // This server sends no real mails.
      return { reference, delivery: "WAITING_SMTP_CONFIGURATION" };
    },
  );
};

/** Random, so that a deleted lead's number is unlikely to be used again. */
function newReference(store: Store): string {
  let reference: string;
  do reference = `VE-${warsawToday().slice(0, 4)}-${randomInt(100_000, 1_000_000)}`;
  while (leadsIn(store).isTaken(reference));
  return reference;
}
