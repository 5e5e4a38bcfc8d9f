import { Refusal } from "../../http/refusal";

/**
 * Rejects a change if the review has changed since the user saw it. Both versions are undefined if
 * there is no review yet.
 */
export function checkReviewVersion(current: number | undefined, seen: number | undefined): void {
  if (current === seen) return;
  const { status, message } = Refusal.stale();
  throw new Refusal(status, message, "CONFLICT");
}
