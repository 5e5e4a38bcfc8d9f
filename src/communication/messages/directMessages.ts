import type { Role } from "../../core/school/roles";

export const messageSubjectLimit = 200;
export const messageBodyLimit = 12_000;

/** A conversation in the list, with the fields of its latest message. */
export interface ThreadSummary extends Omit<DirectMessage, "id" | "read_at"> {
  thread_id: string;
  /** The number of messages that the user has not read. Some servers send it as a string. */
  unread: number | string;
  /** Whether the conversation began with a group message. */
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
  /** Empty until the message is read. */
  read_at: string;
}

/** A person to whom the user may write. */
export interface Contact {
  id: string;
  name: string;
  role: Role;
  /** Only for parents: the names of their children, as far as the user may know them. */
  children?: readonly string[];
}

export interface ContactState {
  /** Whether the user has blocked the other person. */
  own: boolean;
  /** Whether direct messages are impossible here, for any reason. */
  unavailable: boolean;
}
