import { ownEntry } from "../../core/text/ownEntry";
import type { RecordKindKey } from "./recordKinds";

export type RecordStatus =
  | "ACTIVE"
  | "DRAFT"
  | "AI_GENERATED"
  | "REVIEW"
  | "APPROVED"
  | "PUBLISHED"
  | "ARCHIVED"
  | "REVIEWED"
  | "OPEN"
  | "IN_PROGRESS"
  | "RESOLVED";

type Transitions = Partial<Record<RecordStatus, readonly RecordStatus[]>>;

const reportTransitions: Transitions = {
  OPEN: ["IN_PROGRESS", "RESOLVED"],
  IN_PROGRESS: ["RESOLVED"],
};

/**
 * The next statuses that staff can choose in a record's details, by kind and current status.
 * Excuses and reviewed submissions are missing: they have their own screens.
 */
const recordTransitions: Partial<Record<RecordKindKey, Transitions>> = {
  materials: {
    DRAFT: ["REVIEW"],
    AI_GENERATED: ["REVIEW"],
    REVIEW: ["APPROVED", "DRAFT"],
    APPROVED: ["PUBLISHED"],
    PUBLISHED: ["ARCHIVED"],
    ARCHIVED: ["DRAFT"],
  },
  submissions: { ACTIVE: ["REVIEWED"] },
  tickets: reportTransitions,
  safety: reportTransitions,
};

export function nextStatuses(kind: RecordKindKey, status: string): readonly RecordStatus[] {
  return ownEntry<readonly RecordStatus[]>(recordTransitions[kind] ?? {}, status) ?? [];
}
