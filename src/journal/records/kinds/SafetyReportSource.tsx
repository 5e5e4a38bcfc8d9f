import { SafetyRecordAiEvidence } from "../../../assistant/report/SafetyRecordAiEvidence";
import { apiPath } from "../../../core/api/apiPath";
import { useLoad } from "../../../core/loading/useLoad";
import { useSchool } from "../../../core/school/SchoolContext";
import type { RecordRevision, SchoolRecord } from "../schoolRecord";

/** Who has written a safety report, and the message or AI response that it is about. */
export function SafetyReportSource({ record }: { record: SchoolRecord }) {
  const { id, ownerId, data } = record;
  const { students, staff } = useSchool().b;
  const known = [...students, ...staff].find((person) => person.id === ownerId)?.name;
  // Only the history has the names of parents.
  const history = useLoad<{ items: RecordRevision[] }>(
    known ? undefined : apiPath`/records/safety/${id}/history`,
    { onFailure: "silent" },
  );
  const author = known ?? history.data?.items.find(({ version }) => version === 1)?.actor;
  return (
    <>
      {author && (
        <p>
          Zgłasza: <b translate="no">{author}</b>
        </p>
      )}
      {data.sourceMessageId && (
        <p className="muted">
          Identyfikator wiadomości <code translate="no">{data.sourceMessageId}</code>
        </p>
      )}
      {data.sourceAiAnswer && <SafetyRecordAiEvidence recordId={id} />}
    </>
  );
}
