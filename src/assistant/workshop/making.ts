import type { GeneratedMaterial } from "../generation/materialGeneration";

/** Told wherever its teacher is by then. */
export const REVIEW = "Materiał zapisany do przeglądu.";

/** How a form of the workshop tells what it makes. */
export interface Making {
  /** So many are made. */
  count: number;
  onStart: () => void;
  onMade: (material: GeneratedMaterial) => void;
}
