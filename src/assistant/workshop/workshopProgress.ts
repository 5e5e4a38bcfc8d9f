import type { MaterialRecord } from "../../teaching/MaterialRecord";

/** Shown on any screen, as the teacher may have moved on. */
export const SAVED_FOR_REVIEW = "Materiał zapisany do przeglądu.";

/** Connects a form of the workshop with the list of materials that it creates. */
export interface WorkshopProgress {
  /** The number of materials created so far. */
  count: number;
  onStart: () => void;
  onCreated: (material: MaterialRecord) => void;
}
