/** The server returns at most this many of a user's reports, newest first. */
export const ownReportsLimit = 50;

/** What users see of a problem that they reported. The school's notes about it stay private. */
export interface OwnReport {
  id: string;
  title: string;
  status: string;
  createdAt: string;
}

/** The server's error code if the school has nobody to receive reports. */
export const NO_SAFETY_CONTACT = "SAFETY_CONTACT_NOT_CONFIGURED";
