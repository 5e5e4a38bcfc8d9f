import type { Role } from "../../core/school/roles";

export const messageSubjectLimit = 200;
export const messageBodyLimit = 12_000;

/** A conversation as the list shows it: by its latest message. */
export interface ThreadSummary extends Omit<DirectMessage, "id" | "read_at"> {
  thread_id: string;
  /** How many messages the user has not read; some servers send it as text. */
  unread: number | string;
  /** The conversation was started by a group message. */
  isBroadcast: boolean;
}

export interface DirectMessage {
  id: string;
  sender_id: string;
  recipient_id: string;
  senderName: string;
  recipientName: string;
  subject: string;
  body: string;
  created_at: string;
  /** Empty while unread. */
  read_at: string;
}

/** Someone to whom the user may write. */
export interface Contact {
  id: string;
  name: string;
  role: Role;
  /** Of a parent: the names of those children whom the user may know. */
  children?: readonly string[];
}

export interface ContactState {
  /** The user has blocked the other party. */
  own: boolean;
  /** Direct messages cannot be written here, whoever blocked and whatever the reason. */
  unavailable: boolean;
}
