import type { Role } from "../../core/school/roles";
import type { RecordDataOf } from "../../journal/records/recordRules";

export type Announcement = RecordDataOf<"announcements">;

/** What the viewer of an announcement has to do with its confirmations. */
export interface AnnouncementAckStatus {
  /** The announcement asks its readers to confirm. */
  required: boolean;
  /** The viewer is one of those asked. */
  expected: boolean;
  acknowledged: boolean;
  /** Empty until the viewer has confirmed. */
  ackedAt: string;
  canSeeReport: boolean;
}

interface AckCount {
  acknowledged: number;
  expected: number;
}

export interface AnnouncementAckReport extends AckCount {
  title: string;
  audience: Announcement["audience"];
  byRole: (AckCount & { role: Role })[];
  /** `ackedAt` is empty while the person has not confirmed. */
  people: { id: string; name: string; role: Role; ackedAt: string }[];
}

export interface AckSummaryRow extends AckCount {
  recordId: string;
  title: string;
  audience: Announcement["audience"];
  priority: Announcement["priority"];
}
