import type { Role } from "../../core/school/roles";
import type { RecordDataOf } from "../../journal/records/recordRules";

export type AnnouncementData = RecordDataOf<"announcements">;

/** The confirmation of an announcement, as the current user sees it. */
export interface AnnouncementAckStatus {
  /** Whether the recipients must confirm the announcement. */
  required: boolean;
  /** Whether the user is one of these recipients. */
  expected: boolean;
  acknowledged: boolean;
  /** Empty until the user has confirmed. */
  ackedAt: string;
  canSeeReport: boolean;
}

interface AckCount {
  acknowledged: number;
  expected: number;
}

export interface AnnouncementAckReport extends AckCount {
  title: string;
  audience: AnnouncementData["audience"];
  byRole: (AckCount & { role: Role })[];
  /** `ackedAt` is empty until the person has confirmed. */
  people: { id: string; name: string; role: Role; ackedAt: string }[];
}

export interface AckSummaryRow extends AckCount {
  recordId: string;
  title: string;
  audience: AnnouncementData["audience"];
  priority: AnnouncementData["priority"];
}
