import type { GeneratedMaterial } from "../generation/materialGeneration";

/** Shown on any screen, as the teacher may have moved on. */
export const REVIEW = "Materiał zapisany do przeglądu.";

/** How a form of the workshop reports its progress. */
export interface Making {
  /** The number of materials to create. */
  count: number;
  onStart: () => void;
  onMade: (material: GeneratedMaterial) => void;
}
