import { SafetyRecordAiEvidence } from "../../../assistant/report/SafetyRecordAiEvidence";
import type { SchoolRecord } from "../schoolRecord";

/** The message or AI response that a safety report is about. */
export function SafetyReportSource({ record: { id, data } }: { record: SchoolRecord }) {
  return (
    <>
      {data.sourceMessageId && (
        <p className="muted">
          Identyfikator wiadomości <code translate="no">{data.sourceMessageId}</code>
        </p>
      )}
      {data.sourceAiAnswer && <SafetyRecordAiEvidence recordId={id} />}
    </>
  );
}
