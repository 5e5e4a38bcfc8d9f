import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { RecordDataOf } from "../../../src/journal/records/recordRules";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";

/** A record's data includes the keys that the server adds. */
type DataByKind = { [Kind in RecordKindKey]: SchoolRecord<RecordDataOf<Kind>>["data"] };

declare module "../../store/records" {
  interface StoredDataByKind extends DataByKind {}
}
