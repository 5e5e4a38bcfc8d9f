import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import type { RecordKindKey } from "./recordKinds";
import type { RecordDataOf } from "./recordRules";
import type { SchoolRecord } from "./schoolRecord";

interface RecordList<Kind extends RecordKindKey = RecordKindKey> {
  kind: Kind;
  /**
   * In the server's order, which differs by kind. Empty during the first request and after an
   * error.
   */
  items: readonly SchoolRecord<RecordDataOf<Kind>>[];
  error: string;
  loading: boolean;
  /** Whether a request is running, even if there are rows to show. */
  busy: boolean;
  load: () => Promise<void>;
}

const none: readonly never[] = [];

/** The records of one kind that the user may read. They reload when they change on the server. */
export function useRecordList<Kind extends RecordKindKey>(kind: Kind): RecordList<Kind> {
  const { data, error, loading, busy, reload } = useLoad<{ items: RecordList<Kind>["items"] }>(
    apiPath`/records/${kind}`,
    { on: ["vs:school"] },
  );
  return { kind, items: data?.items ?? none, error, loading, busy, load: reload };
}
