import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import type { RecordKindKey } from "./recordKinds";
import type { RecordDataOf } from "./recordRules";
import type { SchoolRecord } from "./schoolRecord";

interface RecordList<Kind extends RecordKindKey = RecordKindKey> {
  kind: Kind;
  /** In the server's order, newest first; empty while they load and after a failure. */
  items: readonly SchoolRecord<RecordDataOf<Kind>>[];
  error: string;
  loading: boolean;
  /** A load is under way, whether or not there are rows to show meanwhile. */
  busy: boolean;
  load: () => Promise<void>;
}

const none: readonly never[] = [];

/** The records of a kind that the user may read, kept current while the screen is open. */
export function useRecordList<Kind extends RecordKindKey>(kind: Kind): RecordList<Kind> {
  const { data, error, loading, busy, reload } = useLoad<{ items: RecordList<Kind>["items"] }>(
    apiPath`/records/${kind}`,
    { on: ["vs:school"] },
  );
  return { kind, items: data?.items ?? none, error, loading, busy, load: reload };
}
