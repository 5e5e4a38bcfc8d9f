import { allStaffRoles } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { Call } from "./call";

/**
 * For each user, the id of the class that a member of staff worked with last, or of the child that
 * a parent looked at last. Screens preselect it.
 */
export const chosenIn = (store: Store) => store.collection<{ id: string }>("lastChosen");

export const lastChosen = ({ store, school, user }: Call): string | undefined =>
  chosenIn(store).find(school.id, user.id)?.data.id;

/**
 * Saves the class that a member of staff works with. Endpoints with the option `activity` needn't
 * call this if the request's body has a `classId`.
 */
export function rememberClass(call: Call, classId: string): void {
  if (classId && allStaffRoles.includes(call.user.role)) save(call, classId);
}

/** Call this when the user opens data about a pupil. Only a parent's choice is saved. */
export function rememberChild(call: Call, pupilId: string): void {
  if (call.user.role === "PARENT") save(call, pupilId);
}

function save({ store, school, user }: Call, id: string): void {
  const chosen = chosenIn(store);
  chosen.saveOwn(school.id, user.id, { id }, chosen.find(school.id, user.id)?.version ?? 0);
}
