import { aiAgeBands } from "./agePolicy";

/** Where the ages from one to another lie on the line of groups, as shares of its whole length. */
export const placeOfAges = (youngest: number, oldest: number) => ({
  "--from": percent(startOf(youngest)),
  "--to": percent(startOf(oldest + 1, true)),
});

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
