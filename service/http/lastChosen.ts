import { allStaffRoles } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { Call } from "./call";

/** The class or child that the user worked with last, and will most likely need next. */
export const chosenIn = (store: Store) => store.collection<{ id: string }>("lastChosen");

export const lastChosen = ({ store, school, user }: Call): string | undefined =>
  chosenIn(store).find(school.id, user.id)?.data.id;

/** Call this when a write concerns a class that its body doesn't name. */
export function savedFor(call: Call, classId: string): void {
  if (classId && allStaffRoles.includes(call.user.role)) choose(call, classId);
}

/** Call this when the user opens data about a pupil. It matters for parents only. */
export function askedAbout(call: Call, pupilId: string): void {
  if (call.user.role === "PARENT") choose(call, pupilId);
}

function choose({ store, school, user }: Call, id: string): void {
  const chosen = chosenIn(store);
  chosen.saveOwn(school.id, user.id, { id }, chosen.find(school.id, user.id)?.version ?? 0);
}
