import type { CSSProperties } from "react";
import { aiAgeBands } from "./agePolicy";

/**
 * Where the ages from one to another lie on the line of groups, as shares of its whole length, and in
 * which of its rows; the styles draw by it.
 */
export const placeOfAges = (youngest: number, oldest: number, row = 0) =>
  ({
    "--from": percent(startOf(youngest)),
    "--to": percent(startOf(oldest + 1, true)),
    "--row": row,
  }) as CSSProperties;

/** The last group has no end: whoever belongs there takes all of it. */
function startOf(age: number, isEnd = false): number {
  const index = aiAgeBands.findIndex((band) => age <= band.oldest);
  const band = aiAgeBands[index];
  if (!band) return 1;
  if (band.id === "adult") return isEnd && age > band.youngest ? 1 : index / aiAgeBands.length;
  const length = band.oldest + 1 - band.youngest;
  return (index + (age - band.youngest) / length) / aiAgeBands.length;
}

const percent = (share: number) => `${(100 * share).toFixed(2)}%`;
