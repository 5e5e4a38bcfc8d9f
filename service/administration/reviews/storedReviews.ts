import type {
  ReviewFlag,
  ReviewStatus,
  ReviewText,
  TeamReply,
} from "../../../src/business/reviews/review";
import { platformAdminRoles, type Role } from "../../../src/core/school/roles";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import { scopeOfClient } from "../platformReach";

export interface StoredReview extends ReviewText {
  status: ReviewStatus;
  flags: ReviewFlag[];
  /** Empty for what is not published. */
  publishedAt: string;
  changedAt: string;
  reply: TeamReply | null;
}

/** A review with the person and the school that it comes from. */
export interface SignedReview extends Document<StoredReview> {
  author: User;
  school: School;
}

export type ReviewScope = "LIVE" | "TEST";

interface ReviewSettings {
  /** What the filter finds nothing in is published without a moderator. */
  autoPublish: boolean;
}

export const reviewsIn = ({ collection }: Store) => collection<StoredReview>("reviews");

export const reviewSettingsIn = ({ platformSettings }: Store) =>
  platformSettings<ReviewSettings>("reviews");

/** Pupils are too young, and whoever runs the platform or its schools does not praise it. */
const silentRoles: readonly Role[] = ["STUDENT", "DISTRICT_ADMIN", ...platformAdminRoles];

export const mayReview = ({ role }: User) => !silentRoles.includes(role);

/**
 * Those of real schools, or of example schools; the last changed come first. With an account that
 * was switched off its review goes, too.
 */
export function reviewsOf(store: Store, scope: ReviewScope): SignedReview[] {
  const schools = store.people.schools().filter((school) => scopeOfClient(school) === scope);
  return schools
    .flatMap((school) =>
      reviewsIn(store)
        .list(school.id)
        .flatMap((review) => {
          const author = store.people.user(review.ownerId);
          return author?.active ? { ...review, author, school } : [];
        }),
    )
    .sort((one, other) => other.data.changedAt.localeCompare(one.data.changedAt));
}

export const isPublished = ({ data }: SignedReview) => data.status === "PUBLISHED";

export const averageOf = (reviews: readonly SignedReview[]): number | null =>
  reviews.length ? reviews.reduce((sum, { data }) => sum + data.rating, 0) / reviews.length : null;

/**
 * Whose review a moderator has once taken down waits for one the next time, whatever became of the
 * review meanwhile: withdrawn and written anew, it would otherwise be published by itself.
 */
export function setWatched({ people }: Store, userId: string, isWatched: boolean): void {
  const author = people.user(userId);
  if (!author || isWatchedAuthor(author) === isWatched) return;
  const profile = { ...author.profile, reviewsAreChecked: isWatched };
  people.saveUser({ ...author, profile });
}

export const isWatchedAuthor = ({ profile }: User) => profile.reviewsAreChecked === true;
