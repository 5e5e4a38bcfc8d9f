import { z } from "zod";
import type { AiEvidence } from "../../src/assistant/report/answerReport";
import { uuidString } from "../../src/core/school/fieldRules";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { readRecord } from "../journal/records/findRecords";
import type { Store } from "../store/openStore";
import { isKind } from "../store/records";
import { sha256 } from "../store/sha256";
import { ownAnswer } from "./tutor";

const reportInput = z.object({
  aiAnswer: z
    .object({ conversationId: uuidString, index: z.number().int().min(0), digest: z.string() })
    .optional(),
});

export const reportedAnswersIn = (store: Store) => store.collection<AiEvidence>("reportedAnswers");

/** Shows the safety team the AI answers that users have reported. */
export const aiEvidence: ApiModule = (api) => {
  api.get("/records/safety/:id/ai-evidence", (call): AiEvidence => {
    const record = readRecord(call, call.params.id);
    const copyId = isKind(record, "safety") ? record.data.sourceAiAnswer : undefined;
    const copy = copyId && reportedAnswersIn(call.store).find(call.school.id, copyId);
    if (!copy) throw Refusal.notFound();
    return copy.data;
  });
};

/**
 * Copies the AI answer that the user reports, and returns the copy's id for the safety report. The
 * copy is not part of the report, whose data is sent with every list of reports. It stays after the
 * conversation is deleted.
 */
export function copyReportedAnswer(call: Call): { sourceAiAnswer?: string } {
  const { aiAnswer } = call.read(reportInput);
  if (!aiAnswer) return {};
  const answer = ownAnswer(call, aiAnswer.conversationId, aiAnswer.index);
  if (sha256(answer) !== aiAnswer.digest) {
    throw new Refusal(
      409,
      "Ta odpowiedź jest w szkole zapisana inaczej. Otwórz rozmowę ponownie i zgłoś ją jeszcze raz.",
      "ANSWER_CHANGED",
    );
  }
  return {
    sourceAiAnswer: reportedAnswersIn(call.store).add(call.school.id, call.user.id, { answer }).id,
  };
}
