import { filterState } from "../core/lists/keptFilters";
import type { Bootstrap } from "../core/school/bootstrap";
import { lastChosenChild } from "../core/school/lastChosen";

/** Screens that list the entries of all of a parent's children. */
const childLists = ["/app/grades", "/app/attendance"];

/**
 * The router state of a menu link. For a parent of several children, the list opens filtered by the
 * child that they selected last.
 */
export function menuLinkState(path: string, b: Bootstrap): object | undefined {
  const child = lastChosenChild(b);
  return child && childLists.includes(path) ? filterState({ studentId: child.id }) : undefined;
}
