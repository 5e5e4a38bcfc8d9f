import { round } from "../../core/round";
import type { Role } from "../../core/school/roles";
import { withDecimalSign } from "../../core/text/formatNumber";
import { formatMoment } from "../../core/time/dates";

export const reviewStatuses = ["PENDING", "PUBLISHED", "HIDDEN", "REJECTED"] as const;

export type ReviewStatus = (typeof reviewStatuses)[number];

/** What the content filter can find. */
export type ReviewFlag =
  "PROFANITY" | "LINK" | "EMAIL" | "PHONE" | "SHOUTING" | "TOO_LONG" | "REPEATED_CHARACTERS";

export interface TeamReply {
  text: string;
  at: string;
}

/** A user's opinion of the platform, in their own words. */
export interface ReviewText {
  rating: number;
  title: string;
  body: string;
  displayName: string;
  /** The author's role or school, in their own words. */
  roleLabel: string;
}

interface Review extends ReviewText {
  reply: TeamReply | null;
}

/** A review as the public sees it. */
export interface PublicReview extends Review {
  id: string;
  authorRole: Role;
  publishedAt: string | null;
}

/** A review as its author sees it. */
export interface OwnReview extends Review {
  version: number;
  status: ReviewStatus;
  publishedAt: string | null;
  flags: ReviewFlag[];
}

/** A review as the platform's operators see it. */
export interface ModeratedReview extends Review {
  id: string;
  version: number;
  status: ReviewStatus;
  authorRole: Role;
  schoolName: string;
  updatedAt: string;
  flags: ReviewFlag[];
}

export interface PublicReviewList {
  /** `TEST`: the reviews are from the example school, as there are none from real schools yet. */
  scope: "LIVE" | "TEST";
  /** The number of all published reviews. */
  count: number;
  average: number | null;
  /** The number of reviews for each number of stars; a missing key means none. */
  histogram: Record<string, number>;
  /** The number of reviews with the requested rating. */
  total: number;
  items: PublicReview[];
}

/** "12 grudnia 2026" */
export const formatReviewDate = (stamp: string | null | undefined): string =>
  stamp ? formatMoment(stamp, { day: "numeric", month: "long", year: "numeric" }) : "";

export const formatAverageRating = (rating: number | null | undefined): string =>
  typeof rating === "number" ? withDecimalSign(round(rating, 1).toFixed(1)) : "—";
