import { confirmLeave } from "../unsaved/leaving";
import { holdsSecret } from "./fieldValue";

/**
 * Whether a part of the page may be replaced by another one. Unsent text is restored when the part
 * comes back, but passwords and keys are lost with their fields, so this asks the user.
 */
export const confirmHide = async (part: Element | null): Promise<boolean> =>
  !part || !holdsSecret(part) || confirmLeave(part);
