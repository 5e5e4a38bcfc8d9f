import type { MaterialRecord } from "../../teaching/MaterialRecord";

/** A toast, since the teacher may have opened another screen in the meantime. */
export const SAVED_FOR_REVIEW = "Materiał zapisany do przeglądu.";

/** Connects a form of the workshop with the list of materials that it creates. */
export interface WorkshopProgress {
  /** The number of materials created so far. */
  count: number;
  onStart: () => void;
  onCreated: (material: MaterialRecord) => void;
}
