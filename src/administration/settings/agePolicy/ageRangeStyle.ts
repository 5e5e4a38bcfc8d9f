import type { CSSProperties } from "react";
import { aiAgeBands } from "./agePolicy";

/**
 * CSS variables that place a range of ages in the table of AI features: its start and end on the
 * axis of ages, in per cent, and the feature's row.
 */
export const ageRangeStyle = (youngest: number, oldest: number, row = 0) =>
  ({
    "--from": percent(axisPosition(youngest)),
    "--to": percent(axisPosition(oldest + 1, true)),
    "--row": row,
  }) as CSSProperties;

/**
 * Where an age begins on the axis, from 0 to 1. All age groups are equally wide. The last one has
 * no upper limit, so a range that ends in it also fills it.
 */
function axisPosition(age: number, isEnd = false): number {
  const index = aiAgeBands.findIndex((band) => age <= band.oldest);
  const band = aiAgeBands[index];
  if (!band) return 1;
  if (band.id === "adult") return isEnd && age > band.youngest ? 1 : index / aiAgeBands.length;
  const length = band.oldest + 1 - band.youngest;
  return (index + (age - band.youngest) / length) / aiAgeBands.length;
}

const percent = (share: number) => `${(100 * share).toFixed(2)}%`;
