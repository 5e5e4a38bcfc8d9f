import type {
  ModeratedReview,
  OwnReview,
  ReviewStatus,
  ReviewText,
} from "../../business/reviews/review";
import { ApiError } from "../../core/api/apiError";

/** What a user may know of their one review. */
export interface MyReviewState {
  eligible: boolean;
  /** Why they may not write one. */
  reason: string;
  review: OwnReview | null;
  defaults: { displayName: string };
  limits: Record<"title" | "body" | "displayName" | "roleLabel", number>;
}

/** The version is that of the review which it changes; a first one has none. */
export type OwnReviewWrite = ReviewText & { version?: number };

export interface ReviewModerationList {
  /** The reviews of real schools, or those of example schools. */
  scope: "LIVE" | "TEST";
  status: ReviewStatus;
  items: ModeratedReview[];
  total: number;
  counts: Record<ReviewStatus, number>;
  /** Of the published ones. */
  summary: { average: number | null; count: number };
  settings: { version: number; autoPublish: boolean };
}

export const replyLimits = { min: 2, max: 2000 };

export const moderationPageSize = 25;

/** Somebody else has changed it since it was read. */
export const isOutdated = (failure: unknown) =>
  failure instanceof ApiError && failure.code === "CONFLICT";

/** It is no longer there. */
export const isGone = (failure: unknown) =>
  failure instanceof ApiError && failure.code === "NOT_FOUND";
