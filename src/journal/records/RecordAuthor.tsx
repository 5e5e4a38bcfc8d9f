import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordKindKey } from "./recordKinds";
import { mayReadHistory } from "./recordRights";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";

interface RecordAuthorProps {
  kind: RecordKindKey;
  record: SchoolRecord;
}

/** Who has written the record, for those who have to answer or ask them. */
export function RecordAuthor({ kind, record: { id, ownerId } }: RecordAuthorProps) {
  const { students, staff, user } = useSchool().b;
  const known = [...students, ...staff].find((person) => person.id === ownerId)?.name;
  // Only the history has the names of parents.
  const history = useLoad<{ items: RecordRevision[] }>(
    known || !mayReadHistory(kind, user) ? undefined : apiPath`/records/${kind}/${id}/history`,
    { onFailure: "silent" },
  );
  const author = known ?? history.data?.items.find(({ version }) => version === 1)?.actor;
  return (
    author && (
      <p>
        Zgłasza: <b translate="no">{author}</b>
      </p>
    )
  );
}
