import { narrowedTo } from "../core/lists/keptFilters";
import type { Bootstrap } from "../core/school/bootstrap";
import { childInMind } from "../core/school/lastChosen";

/** Lists that hold the entries of all children of a parent. */
const ofChildren = ["/app/grades", "/app/attendance"];

/** What a menu's link brings along: a parent goes on with the child that they have in mind. */
export function menuState(path: string, b: Bootstrap): object | undefined {
  const child = childInMind(b);
  return child && ofChildren.includes(path) ? narrowedTo({ studentId: child.id }) : undefined;
}
