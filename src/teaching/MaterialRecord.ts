import type { Material } from "../journal/records/recordRules";
import type { SchoolRecord } from "../journal/records/schoolRecord";

/** A teacher's material as the server stores it. */
export type MaterialRecord = SchoolRecord<Material>;
