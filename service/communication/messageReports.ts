import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { findThreadOfMessage } from "./messages";

const reportInput = z.object({ messageId: uuidString.optional() });

/** Tells whether the user has already reported a message, and the report's status. */
export const messageReports: ApiModule = (api) => {
  api.get("/records/safety/reports/message/:id", ({ store, school, user, params }) => {
    const report = store.records
      .list(school.id, "safety")
      .find(({ ownerId, data }) => ownerId === user.id && data.sourceMessageId === params.id);
    return { report: report && { id: report.id, status: report.status } };
  });
};

/**
 * Returns the data about a reported message that the safety report stores. Users can only report
 * messages that they received.
 */
export function reportedMessage(call: Call): { sourceMessageId?: string; reportedId?: string } {
  const { messageId } = call.read(reportInput);
  if (!messageId) return {};
  const message = findThreadOfMessage(call, messageId).data.messages.find(
    ({ id }) => id === messageId,
  );
  if (!message || message.senderId === call.user.id) throw Refusal.notFound();
  return { sourceMessageId: messageId, reportedId: message.senderId };
}
