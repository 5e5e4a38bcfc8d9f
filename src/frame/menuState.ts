import { narrowedTo } from "../core/lists/keptFilters";
import type { Bootstrap } from "../core/school/bootstrap";
import { childInMind } from "../core/school/lastChosen";

/** Lists with the entries of all children of a parent. */
const ofChildren = ["/app/grades", "/app/attendance"];

/**
 * The state of a menu link: for a parent of several children, the list opens for the one selected
 * last.
 */
export function menuState(path: string, b: Bootstrap): object | undefined {
  const child = childInMind(b);
  return child && ofChildren.includes(path) ? narrowedTo({ studentId: child.id }) : undefined;
}
