import { z } from "zod";
import { feedbackTexts } from "../../src/assistant/floatingAssistant/texts";
import { assistantReportKinds } from "../../src/assistant/protocol/checks";
import { assistantLimits } from "../../src/assistant/protocol/limits";
import { assistantMessages } from "../../src/assistant/protocol/messages";
import { cutText } from "../../src/core/text/cutText";
import { notifyAll } from "../communication/notify";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { addRecord } from "../journal/records/changeRecord";
import { noticesOfNewRecord } from "../journal/records/notices/noticesOfNewRecord";
import { answersIn, findAnswer } from "./conversations";

const reportInput = z.object({
  kind: z.enum(assistantReportKinds),
  includeText: z.literal(true),
  note: z.string().trim().max(assistantLimits.reportNote).default(""),
});

/** The maximum length of a ticket's content. */
const MAX_TICKET_LENGTH = 8000;

/** In a learning space, nobody would read the report. */
export const allowsReports = ({ school }: Call): boolean => school.accountType === "SCHOOL";

/** Reports an answer as a ticket, and notifies the school's administrators. */
export function reportAsTicket(call: Call): void {
  if (!allowsReports(call)) {
    throw new Refusal(403, assistantMessages.reportsDisabled, "REPORTS_DISABLED");
  }
  const { kind, note } = call.read(reportInput);
  // Reports identify the answer by its id, which the client sends as `requestId`.
  const answer = findAnswer(call, call.requestId);
  const { question, text, isReported } = answer.data;
  // Already reported: the response to an earlier try may have been lost.
  if (isReported) return;
  answersIn(call).update(call.school.id, answer, { ...answer.data, isReported: true });
  const parts = [note, `Pytanie:\n${question}`, `Odpowiedź asystenta:\n${text}`];
  const ticket = addRecord(call, {
    kind: "tickets",
    data: {
      title: `Odpowiedź asystenta: ${feedbackTexts.kinds[kind].toLowerCase()}`,
      category: "Problem",
      content: cutText(parts.filter(Boolean).join("\n\n"), MAX_TICKET_LENGTH),
    },
  });
  notifyAll(call, noticesOfNewRecord(call.store, ticket));
}
