import type { GeneratedMaterial } from "../generation/materialGeneration";

/** How a form of the workshop tells what it makes. */
export interface Making {
  /** So many are made. */
  count: number;
  onStart: () => void;
  onMade: (material: GeneratedMaterial) => void;
}
