import type {
  ReviewFlag,
  ReviewStatus,
  ReviewText,
  TeamReply,
} from "../../../src/business/reviews/review";
import { platformAdminRoles, type Role } from "../../../src/core/school/roles";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import { scopeOfClient } from "../platformRights";

export interface StoredReview extends ReviewText {
  status: ReviewStatus;
  flags: ReviewFlag[];
  /** Empty if the review is not published. */
  publishedAt: string;
  changedAt: string;
  reply: TeamReply | null;
}

/** A review with its author and the author's school. */
export interface SignedReview extends StoredDocument<StoredReview> {
  author: User;
  school: School;
}

export type ReviewScope = "LIVE" | "TEST";

interface ReviewSettings {
  /** Publishes a review without a moderator if the filter finds nothing. */
  autoPublish: boolean;
}

export const reviewsIn = ({ collection }: Store) => collection<StoredReview>("reviews");

export const reviewSettingsIn = ({ platformSettings }: Store) =>
  platformSettings<ReviewSettings>("reviews");

/**
 * These roles can't write reviews: pupils are too young, and the others run the platform or its
 * schools.
 */
const rolesWithoutReviews: readonly Role[] = ["STUDENT", "DISTRICT_ADMIN", ...platformAdminRoles];

export const mayReview = ({ role }: User) => !rolesWithoutReviews.includes(role);

/**
 * The reviews of real schools or of test schools, last changed first. Reviews of disabled accounts
 * are left out.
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
 * After a moderator has hidden or deleted a user's review, the user's next one needs a moderator,
 * too. Otherwise, they could publish the same text again.
 */
export function setWatched({ people }: Store, userId: string, isWatched: boolean): void {
  const author = people.user(userId);
  if (!author || isWatchedAuthor(author) === isWatched) return;
  const profile = { ...author.profile, reviewsAreChecked: isWatched };
  people.saveUser({ ...author, profile });
}

export const isWatchedAuthor = ({ profile }: User) => profile.reviewsAreChecked === true;
