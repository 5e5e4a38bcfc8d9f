import { plural } from "../../core/text/plural";
import type { MessageTemplateAudience } from "../messageTemplates/messageTemplate";
import type { Contact } from "./directMessages";

/** The possible recipients of a group message, in the order of the choices. */
export const broadcastAudiences = ["CLASS_PARENTS", "CLASS_STUDENTS", "STAFF"] as const;
export type BroadcastAudience = (typeof broadcastAudiences)[number];

export const broadcastAudienceLabels: Record<BroadcastAudience, string> = {
  CLASS_PARENTS: "Rodzice uczniów klasy",
  CLASS_STUDENTS: "Uczniowie klasy",
  STAFF: "Pracownicy",
};

/** Which templates fit each group of recipients: those for one of these audiences. */
export const broadcastTemplateAudiences: Record<
  BroadcastAudience,
  readonly MessageTemplateAudience[]
> = {
  CLASS_PARENTS: ["CLASS_PARENTS", "SCHOOL"],
  CLASS_STUDENTS: ["CLASS_STUDENTS"],
  STAFF: ["SCHOOL"],
};

export interface BroadcastSummary {
  id: string;
  audience: BroadcastAudience;
  /** Empty for the whole school's staff. */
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

export interface BroadcastRecipient extends Omit<Contact, "id"> {
  messageId: string;
  threadId: string;
  /** Empty until the message is read. */
  readAt: string;
  replied: boolean;
}

/** The recipients of a group message, in words. */
export function broadcastCaption({
  audience,
  className,
}: Pick<BroadcastRecord, "audience" | "className">): string {
  if (audience === "STAFF" && !className) return "Wszyscy pracownicy szkoły";
  const captions: Record<BroadcastAudience, string> = {
    CLASS_PARENTS: `Rodzice uczniów klasy ${className}`,
    CLASS_STUDENTS: `Uczniowie klasy ${className}`,
    STAFF: `Pracownicy ${className}`,
  };
  return className ? captions[audience] : broadcastAudienceLabels[audience];
}

export const personWord = (count: number) => plural(count, "osoba", "osoby", "osób");
