import { z } from "zod";
import type { MyReviewState } from "../../../src/administration/reviews/reviewApi";
import type { OwnReview, ReviewStatus } from "../../../src/business/reviews/review";
import { firstName, stripTestMarker } from "../../../src/core/text/personName";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { StoredDocument } from "../../store/documents";
import type { User } from "../../store/users";
import { scopeOfClient } from "../platformRights";
import { checkReviewVersion } from "./checkReviewVersion";
import { findReviewFlags } from "./reviewFilter";
import {
  mayReview,
  needsModerator,
  reviewSettingsIn,
  reviewsIn,
  type StoredReview,
} from "./storedReviews";

const limits = { title: 120, body: 2000, displayName: 60, roleLabel: 80 };

const reviewInput = z.object({
  rating: z.number().int().min(1).max(5),
  title: z.string().trim().min(3).max(limits.title),
  body: z.string().trim().min(10).max(limits.body),
  displayName: z.string().trim().max(limits.displayName),
  roleLabel: z.string().trim().max(limits.roleLabel),
  version: z.number().int().optional(),
});

/** Each parent and each member of a school's staff can write one review of the product. */
export const ownReview: ApiModule = (api) => {
  api.get("/reviews/mine", (call): MyReviewState => {
    const review = ownReviewOf(call);
    return {
      eligible: mayReview(call.user),
      reason: mayReview(call.user) ? "" : "REVIEW_ROLE",
      review: review ? showOwn(review) : null,
      defaults: { displayName: defaultSignature(call.user) },
      limits,
    };
  });

  api.put("/reviews/mine", { history: false }, (call): { review: OwnReview } => {
    const { store, school, user } = call;
    if (!mayReview(user)) {
      throw Refusal.forbidden("Opinię może dodać rodzic, nauczyciel lub pracownik szkoły.");
    }
    const { version, ...input } = call.read(reviewInput);
    const before = ownReviewOf(call);
    const text = { ...input, displayName: input.displayName || defaultSignature(user) };
    // Already saved: the response to an earlier try may have been lost.
    if (before?.data.rating === text.rating && hasSameWords(text, before.data)) {
      return { review: showOwn(before) };
    }
    checkReviewVersion(before?.version, version);

    const flags = findReviewFlags(text);
    const status = statusOf(call, text, flags, before?.data);
    const changedAt = new Date().toISOString();
    const keepsDate = status === "PUBLISHED" && before?.data.status === "PUBLISHED";
    const data: StoredReview = {
      ...text,
      flags,
      status,
      publishedAt: keepsDate ? before.data.publishedAt : status === "PUBLISHED" ? changedAt : "",
      changedAt,
      reply: before?.data.reply ?? null,
    };
    const reviews = reviewsIn(store);
    const saved = before
      ? reviews.update(school.id, before, data)
      : reviews.add(school.id, user.id, data);
    return { review: showOwn(saved) };
  });

  api.delete("/reviews/mine", { history: false }, (call) => {
    const review = ownReviewOf(call);
    if (review) reviewsIn(call.store).remove(call.school.id, review.id);
  });
};

const ownReviewOf = ({ store, school, user }: Call) => reviewsIn(store).list(school.id, user.id)[0];

/** Never the full name, which would tell everyone whose parent this is. */
const defaultSignature = ({ name }: User) => firstName(stripTestMarker(name));

type Words = Pick<StoredReview, "title" | "body" | "displayName" | "roleLabel">;

const hasSameWords = (one: Words, other: Words) =>
  one.title === other.title &&
  one.body === other.body &&
  one.displayName === other.displayName &&
  one.roleLabel === other.roleLabel;

/** Changed words need a new check. If only the rating changes, the status stays. */
function statusOf(
  { store, school, user }: Call,
  text: Words,
  flags: StoredReview["flags"],
  before: StoredReview | undefined,
): ReviewStatus {
  if (flags.includes("PROFANITY")) return "REJECTED";
  if (before && hasSameWords(text, before)) return before.status;
  const { autoPublish } = reviewSettingsIn(store).find(scopeOfClient(school))?.data ?? {};
  return autoPublish && !flags.length && !needsModerator(user) ? "PUBLISHED" : "PENDING";
}

function showOwn({ version, data }: StoredDocument<StoredReview>): OwnReview {
  const { changedAt: _changedAt, publishedAt, ...shown } = data;
  return { ...shown, version, publishedAt: publishedAt || null };
}
