import { SafetyRecordAiEvidence } from "../../../assistant/report/SafetyRecordAiEvidence";
import { RecordAuthor } from "../RecordAuthor";
import type { SchoolRecord } from "../schoolRecord";

/** Who has written a safety report, and the message or AI response that it is about. */
export function SafetyReportSource({ record }: { record: SchoolRecord }) {
  const { id, data } = record;
  return (
    <>
      <RecordAuthor kind="safety" record={record} />
      {data.sourceMessageId && (
        <p className="muted">
          Identyfikator wiadomości <code translate="no">{data.sourceMessageId}</code>
        </p>
      )}
      {data.sourceAiAnswer && <SafetyRecordAiEvidence recordId={id} />}
    </>
  );
}
