/** The school answers no more than this many of a user's reports, the newest first. */
export const ownReportsLimit = 50;

/** What a user learns of a report of their own; what the school writes about it stays there. */
export interface OwnReport {
  id: string;
  title: string;
  status: string;
  createdAt: string;
}

/** The code of the refusal by a school where nobody could receive a report. */
export const NO_SAFETY_CONTACT = "SAFETY_CONTACT_NOT_CONFIGURED";
