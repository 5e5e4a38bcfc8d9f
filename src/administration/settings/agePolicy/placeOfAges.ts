import type { CSSProperties } from "react";
import { aiAgeBands } from "./agePolicy";

/**
 * CSS variables for a range of ages: its start and end as a share of the line's length, and its
 * row.
 */
export const placeOfAges = (youngest: number, oldest: number, row = 0) =>
  ({
    "--from": percent(startOf(youngest)),
    "--to": percent(startOf(oldest + 1, true)),
    "--row": row,
  }) as CSSProperties;

/** The last group has no upper limit, so an age in it fills the whole group. */
function startOf(age: number, isEnd = false): number {
  const index = aiAgeBands.findIndex((band) => age <= band.oldest);
  const band = aiAgeBands[index];
  if (!band) return 1;
  if (band.id === "adult") return isEnd && age > band.youngest ? 1 : index / aiAgeBands.length;
  const length = band.oldest + 1 - band.youngest;
  return (index + (age - band.youngest) / length) / aiAgeBands.length;
}

const percent = (share: number) => `${(100 * share).toFixed(2)}%`;
