import { mayLeave } from "../unsaved/leaving";
import { holdsSecret } from "./fieldValue";

/**
 * Whether a part of the page may be replaced by another one. Unsent text is there again when it
 * comes back, but passwords and keys are gone with their fields, so the user is asked.
 */
export const mayHide = async (place: Element | null): Promise<boolean> =>
  !place || !holdsSecret(place) || mayLeave(place);
