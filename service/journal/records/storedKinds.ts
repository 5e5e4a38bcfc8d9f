import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { RecordDataOf } from "../../../src/journal/records/recordRules";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";

/** The data of each record kind, including the keys that the server adds. */
type DataByKind = { [Kind in RecordKindKey]: SchoolRecord<RecordDataOf<Kind>>["data"] };

// The store must not import the journal, so the journal adds its types to the store.
declare module "../../store/records" {
  interface StoredDataByKind extends DataByKind {}
}
