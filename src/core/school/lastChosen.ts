import { useContext, useEffect } from "react";
import type { Bootstrap, Pupil } from "./bootstrap";
import { SchoolContext, useSchool } from "./SchoolContext";

/**
 * Answers what to call after a save for a class, which `useWrite` does by itself. The school lists it
 * first from then on, and the next form begins with it.
 */
export function useSavedFor(): (classId: string) => void {
  const school = useContext(SchoolContext);
  return (classId) => {
    const place = school?.b.classes.findIndex(({ id }) => id === classId) ?? 0;
    if (place > 0) void school?.refresh();
  };
}

/** The one of several children that a parent has last asked about. */
export const childInMind = ({ children, childId }: Bootstrap): Pupil | undefined =>
  children.length > 1 ? children.find(({ id }) => id === childId) : undefined;

/** Whose learning the user may look at. */
export function pupilsToSee({
  user,
  children,
  students,
}: Bootstrap): readonly Pick<Pupil, "id" | "name">[] {
  if (user.role === "STUDENT") return [user];
  return user.role === "PARENT" ? children : students;
}

/** The one whom a screen about a single pupil begins with. */
export const pupilInMind = (b: Bootstrap) => childInMind(b) ?? pupilsToSee(b)[0];

/** To be called with the child whose data has arrived: a parent's next screen begins with them. */
export function useAskedAbout(childId: string | undefined): void {
  const { b, refresh } = useSchool();
  const isNew = b.children.some(({ id }) => id === childId) && pupilInMind(b)?.id !== childId;
  useEffect(() => {
    if (isNew) void refresh();
  }, [isNew, refresh]);
}
