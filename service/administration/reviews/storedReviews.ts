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
export interface ReviewWithAuthor extends StoredDocument<StoredReview> {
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

/** Pupils are too young to write reviews. The others are the school authority and the operators. */
const rolesWithoutReviews: readonly Role[] = ["STUDENT", "DISTRICT_ADMIN", ...platformAdminRoles];

export const mayReview = ({ role }: User) => !rolesWithoutReviews.includes(role);

/**
 * The reviews of real schools or of test schools, last changed first. Reviews of disabled accounts
 * are left out.
 */
export function reviewsWithAuthors(store: Store, scope: ReviewScope): ReviewWithAuthor[] {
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

export const isPublished = ({ data }: ReviewWithAuthor) => data.status === "PUBLISHED";

export const averageOf = (reviews: readonly ReviewWithAuthor[]): number | null =>
  reviews.length ? reviews.reduce((sum, { data }) => sum + data.rating, 0) / reviews.length : null;

/**
 * Sets whether a moderator must check the user's next review. Otherwise, the user could publish the
 * same text again after a moderator has hidden or deleted it.
 */
export function setNeedsModerator({ people }: Store, userId: string, isNeeded: boolean): void {
  const author = people.user(userId);
  if (!author || needsModerator(author) === isNeeded) return;
  const profile = { ...author.profile, reviewsAreChecked: isNeeded };
  people.saveUser({ ...author, profile });
}

export const needsModerator = ({ profile }: User) => profile.reviewsAreChecked === true;
