import type {
  ModeratedReview,
  OwnReview,
  ReviewStatus,
  ReviewText,
} from "../../business/reviews/review";
import { ApiError } from "../../core/api/apiError";
import { hasSameValues } from "../../core/forms/hasSameValues";

/** The user's review, and whether they may write one. */
export interface MyReviewState {
  eligible: boolean;
  /** Why the user may not write one. */
  reason: string;
  review: OwnReview | null;
  defaults: { displayName: string };
  limits: Record<"title" | "body" | "displayName" | "roleLabel", number>;
}

/** `version` is the version of the review to change; undefined for a first review. */
export type OwnReviewRequest = ReviewText & { version?: number };

export interface ReviewModerationList {
  /** Reviews from real schools, or from test schools. */
  scope: "LIVE" | "TEST";
  status: ReviewStatus;
  items: ModeratedReview[];
  total: number;
  counts: Record<ReviewStatus, number>;
  /** Only of published reviews. */
  summary: { average: number | null; count: number };
  settings: { version: number; autoPublish: boolean };
}

export const reviewReplyLimits = { min: 2, max: 2000 };

/** Whether a saved review has the reply that was sent. */
export const hasSentReply = (sent: object = {}, { reply }: Pick<ModeratedReview, "reply">) =>
  reply !== null && hasSameValues(sent, reply, ["text"]);

export const moderationPageSize = 25;

/** The review no longer exists. */
export const isGone = (failure: unknown) =>
  failure instanceof ApiError && failure.code === "NOT_FOUND";
