import { randomUUID } from "node:crypto";
import { z } from "zod";
import {
  type InboxRow,
  type LeadDetail,
  leadReplyLimits,
  leadStatuses,
  type ReplyResponse,
} from "../../../src/business/lead";
import { warsawDateTime } from "../../../src/core/time/dates";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { checkPlatformOwner } from "../platformRights";
import { leadsIn } from "./leadStore";

const replyInput = z.strictObject({
  message: z.string().trim().min(leadReplyLimits.min).max(leadReplyLimits.max),
});
const leadStatus = z.enum(leadStatuses);

/** The messages sent with the contact form. Only the platform's owner can see them. */
export const contactInbox: ApiModule = (api) => {
  api.get("/contact", (call): { items: InboxRow[] } => {
    checkOwner(call);
    const leads = leadsIn(call.store).all();
    return {
      items: leads.map(({ id, reference, status, data }) => {
        const { name, email, application, topic, locale } = data;
        return { id, reference, status, name, email, application, topic, locale };
      }),
    };
  });

  api.get("/contact/:id", (call): LeadDetail => {
    checkOwner(call);
    const leads = leadsIn(call.store);
    const { id, reference, status, version, data } = leads.find(call.params.id);
    const { name, email, school, message } = data;
    return {
      lead: { id, reference, status, version, name, email, school, message },
      replies: leads.repliesTo(id).map(({ id, message, createdAt }) => ({
        id,
        message,
        createdAt: warsawDateTime(new Date(createdAt)),
      })),
    };
  });

  api.put("/contact/:id/status", { history: false }, (call) => {
    checkOwner(call);
    const { version, status: next } = call.read(
      z.object({ version: z.number().int(), status: leadStatus }),
    );
    const leads = leadsIn(call.store);
    const lead = leads.find(call.params.id);
    // Already saved: the response to an earlier try may have been lost.
    if (lead.status === next) return;
    if (lead.version !== version) throw Refusal.stale();
    leads.setStatus(lead, next);
  });

  // The operations centre changes only the status, and sends no version.
  api.patch("/platform/leads/:id", { history: false }, (call) => {
    checkOwner(call);
    const { status: next } = call.read(z.object({ status: leadStatus }));
    const leads = leadsIn(call.store);
    leads.setStatus(leads.find(call.params.id), next);
  });

  api.post("/contact/:id/reply", { history: false }, (call): ReplyResponse => {
    checkOwner(call);
    const { message } = call.read(replyInput);
    const leads = leadsIn(call.store);
    const lead = leads.find(call.params.id);
    if (lead.status === "CLOSED") {
      throw new Refusal(422, "Ta sprawa jest zamknięta. Otwórz ją ponownie, aby odpowiedzieć.");
    }
    leads.addReply({
      id: randomUUID(),
      leadId: lead.id,
      authorId: call.user.id,
      message,
      createdAt: new Date().toISOString(),
    });
    // This server sends no real emails.
    return { delivery: "WAITING_SMTP_CONFIGURATION" };
  });
};

const checkOwner = (call: Call) =>
  checkPlatformOwner(call, "Zgłoszenia ze strony obsługuje tylko właściciel platformy.");
