import { plural } from "../../core/text/plural";
import type { MessageTemplateAudience } from "../messageTemplates/messageTemplate";
import type { Contact } from "./directMessages";

/** Whom one group message can reach, in the order of choice. */
export const broadcastAudiences = ["CLASS_PARENTS", "CLASS_STUDENTS", "STAFF"] as const;
export type BroadcastAudience = (typeof broadcastAudiences)[number];

export const broadcastAudienceLabels: Record<BroadcastAudience, string> = {
  CLASS_PARENTS: "Rodzice uczniów klasy",
  CLASS_STUDENTS: "Uczniowie klasy",
  STAFF: "Pracownicy",
};

/** To whom the ready-made messages are written that fit each group. */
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

export interface BroadcastRecipient extends Omit<Contact, "id"> {
  messageId: string;
  threadId: string;
  /** Empty while unread. */
  readAt: string;
  replied: boolean;
}

/** To whom a group message went. */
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
