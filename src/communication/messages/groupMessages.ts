import type { Role } from "../../core/school/roles";

/** Whom one group message can reach, in the order of choice. */
export const broadcastAudiences = ["CLASS_PARENTS", "CLASS_STUDENTS", "STAFF"] as const;
export type BroadcastAudience = (typeof broadcastAudiences)[number];

export interface BroadcastSummary {
  id: string;
  audience: BroadcastAudience;
  /** Empty for the staff of the whole school. */
  className: string;
  subject: string;
  recipients: number;
  readCount: number;
  replies: number;
  createdAt: string;
}

export interface BroadcastRecord {
  subject: string;
  body: string;
  audience: BroadcastAudience;
  className: string;
  createdAt: string;
  people: BroadcastRecipient[];
}

export interface BroadcastRecipient {
  messageId: string;
  threadId: string;
  name: string;
  role: Role;
  /** Empty while unread. */
  readAt: string;
  replied: boolean;
}
