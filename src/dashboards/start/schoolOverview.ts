import type { RecordKindKey } from "../../journal/records/recordKinds";
import type { RecordDataOf } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";

type RecordOf<Kind extends RecordKindKey> = SchoolRecord<RecordDataOf<Kind>>;

/** `ACTIVE`: the pupil has submitted something, and it has not been reviewed yet. */
export type AssignmentChildState = "MISSING" | "ACTIVE" | "REVIEWED";

export interface OverviewAssignment extends RecordOf<"assignments"> {
  overdue: boolean;
  progress: { submitted: number; total: number };
  /** The pupils who have this assignment. */
  children: { id: string; name: string; status: AssignmentChildState }[];
}

/** Coming dates, open tasks and recent grades that the user may see. */
export interface SchoolOverview {
  generatedAt: string;
  /** Whether only the most recently changed entries are counted. */
  limited: boolean;
  counts: {
    openAssignments: number;
    /** In the next seven days. */
    events: number;
    unexcused: number;
    unread: number;
    pendingExcuses: number;
  };
  students: { id: string; name: string }[];
  assignments: OverviewAssignment[];
  events: RecordOf<"events">[];
  absences: (RecordOf<"attendance"> & { pendingExcuse: boolean })[];
  grades: RecordOf<"grades">[];
}
