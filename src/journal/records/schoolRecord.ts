/**
 * Fields that the server adds to a record's data. This is no interface, since TypeScript would not
 * accept one as `RecordData`.
 */
type ServerData = {
  /** The teacher's comment and points on a reviewed submission. */
  feedback?: string;
  score?: number;
  /** The comment on the decision about an excuse. */
  decisionComment?: string;
  /** The ID of the message that a safety report is about. */
  sourceMessageId?: string;
  /** The author of that message. They can't see the report. */
  reportedId?: string;
  /** The ID of the saved AI answer that a safety report is about. */
  sourceAiAnswer?: string;
};

export type RecordData = Record<string, unknown>;

export interface SchoolRecord<Data extends RecordData = RecordData> {
  id: string;
  /** Empty if the record belongs to no class. */
  classId: string;
  /** Empty if the record is about no pupil. */
  studentId: string;
  /** The user who created the record. */
  ownerId: string;
  status: string;
  /** Every change increases it. Each write must include the version that the user has read. */
  version: number;
  createdAt: string;
  data: Data & ServerData;
}

/** One entry of a record's history. */
export interface RecordRevision {
  version: number;
  /** The name of the user who made the change. */
  actor: string;
  created_at: string;
  snapshot: {
    /** `ACTIVE` when missing. */
    status?: string;
    data: RecordData;
    reason?: string;
  };
}
