import { z } from "zod";
import {
  moderationPageSize,
  type ReviewModerationList,
  reviewReplyLimits,
} from "../../../src/administration/reviews/reviewApi";
import {
  type ModeratedReview,
  type ReviewStatus,
  reviewStatuses,
} from "../../../src/business/reviews/review";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { operatorScope } from "../platformRights";
import { checkReviewVersion } from "./checkReviewVersion";
import { maskRudeWords } from "./reviewFilter";
import {
  averageOf,
  isPublished,
  type ReviewScope,
  type ReviewWithAuthor,
  reviewSettingsIn,
  reviewsIn,
  reviewsWithAuthors,
  type StoredReview,
  setNeedsModerator,
} from "./storedReviews";

const version = z.number().int();

/**
 * Moderation of reviews: the platform's owner handles real ones, other operators those of test
 * schools.
 */
export const reviewModeration: ApiModule = (api) => {
  api.get("/reviews/moderation", (call): ReviewModerationList => {
    const scope = operatorScope(call);
    const reviews = reviewsWithAuthors(call.store, scope);
    const wanted = call.query("status");
    const status = reviewStatuses.find((one) => one === wanted) ?? "PENDING";
    const withStatus = (one: ReviewStatus) => reviews.filter(({ data }) => data.status === one);
    const found = withStatus(status);
    const { offset, limit } = sliceOf(call, moderationPageSize);
    const published = reviews.filter(isPublished);
    return {
      scope,
      status,
      items: found.slice(offset, offset + limit).map(showModerated),
      total: found.length,
      counts: {
        PENDING: withStatus("PENDING").length,
        PUBLISHED: published.length,
        HIDDEN: withStatus("HIDDEN").length,
        REJECTED: withStatus("REJECTED").length,
      },
      summary: { average: averageOf(published), count: published.length },
      settings: settingsOf(call, scope),
    };
  });

  api.get("/reviews/export", (call) => {
    const scope = operatorScope(call);
    const reviews = reviewsWithAuthors(call.store, scope).map(showModerated);
    return { scope, exportedAt: new Date().toISOString(), reviews };
  });

  api.put("/reviews/settings", { history: inHistory("reviews", "zmieniono") }, (call) => {
    const scope = operatorScope(call);
    const input = call.read(z.object({ version, autoPublish: z.boolean() }));
    checkReviewVersion(settingsOf(call, scope).version, input.version);
    const { autoPublish } = input;
    reviewSettingsIn(call.store).save(scope, { autoPublish }, input.version);
  });

  api.post("/reviews/:id/publish", { history: inHistory("reviews", "opublikowano") }, (call) => {
    const scope = operatorScope(call);
    const review = findReview(call, scope, call.read(z.object({ version })).version);
    checkNotRejected(review);
    save(call, review, { status: "PUBLISHED", publishedAt: new Date().toISOString() });
    setNeedsModerator(call.store, review.ownerId, false);
  });

  api.post("/reviews/:id/hide", { history: inHistory("reviews", "ukryto") }, (call) => {
    const scope = operatorScope(call);
    const review = findReview(call, scope, call.read(z.object({ version })).version);
    checkNotRejected(review);
    save(call, review, { status: "HIDDEN", publishedAt: "" });
    setNeedsModerator(call.store, review.ownerId, true);
  });

  api.put(
    "/reviews/:id/reply",
    { history: inHistory("reviews", "zmieniono odpowiedź") },
    (call) => {
      const scope = operatorScope(call);
      const text = z.string().trim().min(reviewReplyLimits.min).max(reviewReplyLimits.max);
      const input = call.read(z.object({ version, text }));
      const review = findReview(call, scope, input.version);
      checkNotRejected(review);
      save(call, review, { reply: { text: input.text, at: new Date().toISOString() } });
    },
  );

  api.delete(
    "/reviews/:id/reply",
    { history: inHistory("reviews", "zmieniono odpowiedź") },
    (call) => {
      save(call, findReview(call, operatorScope(call), versionInQuery(call)), { reply: null });
    },
  );

  api.delete("/reviews/:id", { history: inHistory("reviews", "usunięto") }, (call) => {
    const review = findReview(call, operatorScope(call), versionInQuery(call));
    reviewsIn(call.store).remove(review.school.id, review.id);
    setNeedsModerator(call.store, review.ownerId, true);
  });
};

/** The `offset` and `limit` from the query. */
export function sliceOf(call: Call, maxLimit: number) {
  const wholeNumber = (name: string) => Math.trunc(Number(call.query(name))) || 0;
  const limit = wholeNumber("limit");
  return {
    offset: Math.max(0, wholeNumber("offset")),
    limit: limit > 0 ? Math.min(limit, maxLimit) : maxLimit,
  };
}

function settingsOf({ store }: Call, scope: ReviewScope) {
  const settings = reviewSettingsIn(store).find(scope);
  return { version: settings?.version ?? 0, autoPublish: settings?.data.autoPublish ?? false };
}

const versionInQuery = (call: Call) => Number(call.query("version"));

function findReview(
  { store, params }: Call<"id">,
  scope: ReviewScope,
  seenVersion: number,
): ReviewWithAuthor {
  const review = reviewsWithAuthors(store, scope).find(({ id }) => id === params.id);
  if (!review) throw Refusal.notFound();
  checkReviewVersion(review.version, seenVersion);
  return review;
}

function checkNotRejected({ data }: ReviewWithAuthor): void {
  if (data.status !== "REJECTED") return;
  throw new Refusal(422, "Ta opinia czeka, aż jej autor usunie niedozwolone słowa.");
}

function save({ store }: Call, review: ReviewWithAuthor, change: Partial<StoredReview>): void {
  const { author: _author, school, ...document } = review;
  reviewsIn(store).update(school.id, document, {
    ...document.data,
    changedAt: new Date().toISOString(),
    ...change,
  });
}

function showModerated(review: ReviewWithAuthor): ModeratedReview {
  const { id, version, data, author, school } = review;
  const { publishedAt: _publishedAt, changedAt, ...shown } = data;
  return {
    ...shown,
    title: maskRudeWords(data.title),
    body: maskRudeWords(data.body),
    displayName: maskRudeWords(data.displayName),
    roleLabel: maskRudeWords(data.roleLabel),
    id,
    version,
    updatedAt: changedAt,
    authorRole: author.role,
    schoolName: school.name,
  };
}
