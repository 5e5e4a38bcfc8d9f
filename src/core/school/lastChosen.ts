import { useContext, useEffect } from "react";
import type { Bootstrap, Pupil } from "./bootstrap";
import { distinctPupils } from "./distinctNames";
import { SchoolContext, useSchool } from "./SchoolContext";

/**
 * Returns a function to call after something was saved for a class. It reloads the bootstrap, where
 * the server now puts this class first, so that the next form preselects it. `useWrite` calls it
 * itself.
 */
export function useRememberClass(): (classId: string) => void {
  const school = useContext(SchoolContext);
  return (classId) => {
    const index = school?.b.classes.findIndex(({ id }) => id === classId) ?? 0;
    if (index > 0) void school?.refresh();
  };
}

/** The child whose data a parent with several children opened last. */
export const lastChosenChild = ({ children, childId }: Bootstrap): Pupil | undefined =>
  children.length > 1 ? children.find(({ id }) => id === childId) : undefined;

/** The pupils whose grades and progress the user may see. */
export function visiblePupils(b: Bootstrap): readonly Pick<Pupil, "id" | "name">[] {
  if (b.user.role === "STUDENT") return [b.user];
  return b.user.role === "PARENT" ? b.children : distinctPupils(b);
}

/** The pupil whom a screen about one pupil shows first. */
export const initialPupil = (b: Bootstrap) => lastChosenChild(b) ?? visiblePupils(b)[0];

/**
 * Reloads the bootstrap after a parent has opened another child, whom the next screen then shows.
 */
export function useRememberChild(childId: string | undefined): void {
  const { b, refresh } = useSchool();
  const isNew = b.children.some(({ id }) => id === childId) && initialPupil(b)?.id !== childId;
  useEffect(() => {
    if (isNew) void refresh();
  }, [isNew, refresh]);
}
