/** What the server itself adds to a record's data. */
interface ServerData {
  /** A reviewed submission's comment and points. */
  feedback?: string;
  score?: number;
  /** The comment on a decided excuse. */
  decisionComment?: string;
  /** The message or the AI answer that a safety report was made from. */
  sourceMessageId?: string;
  /** Who wrote that message; the report stays hidden from them. */
  reportedId?: string;
  sourceAiAnswer?: string;
}

export type RecordData = Record<string, unknown>;

export interface SchoolRecord<Data extends RecordData = RecordData> {
  id: string;
  /** Empty for a record of no class. */
  classId: string;
  /** Empty for a record that concerns no pupil. */
  studentId: string;
  /** Who created the record. */
  ownerId: string;
  status: string;
  /** Raised by every change; each write names the version that its user last read. */
  version: number;
  createdAt: string;
  data: Data & ServerData;
}

/** One entry of a record's history. */
export interface RecordRevision {
  version: number;
  /** Who made the change, as text to show. */
  actor: string;
  created_at: string;
  snapshot: {
    /** `ACTIVE` when missing. */
    status?: string;
    data: RecordData;
    reason?: string;
  };
}
