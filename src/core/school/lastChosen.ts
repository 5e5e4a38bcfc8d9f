import { useContext, useEffect } from "react";
import type { Bootstrap, Pupil } from "./bootstrap";
import { SchoolContext, useSchool } from "./SchoolContext";

/**
 * Returns the function to call after a save for a class; `useWrite` does so by itself. The server
 * then lists this class first, and the next form starts with it.
 */
export function useSavedFor(): (classId: string) => void {
  const school = useContext(SchoolContext);
  return (classId) => {
    const place = school?.b.classes.findIndex(({ id }) => id === classId) ?? 0;
    if (place > 0) void school?.refresh();
  };
}

/** The child whose data a parent with several children opened last. */
export const childInMind = ({ children, childId }: Bootstrap): Pupil | undefined =>
  children.length > 1 ? children.find(({ id }) => id === childId) : undefined;

/** The pupils whose learning the user may see. */
export function pupilsToSee({
  user,
  children,
  students,
}: Bootstrap): readonly Pick<Pupil, "id" | "name">[] {
  if (user.role === "STUDENT") return [user];
  return user.role === "PARENT" ? children : students;
}

/** The pupil that a screen about one pupil starts with. */
export const pupilInMind = (b: Bootstrap) => childInMind(b) ?? pupilsToSee(b)[0];

/** Remembers the child whose data has loaded, so that a parent's next screen starts with them. */
export function useAskedAbout(childId: string | undefined): void {
  const { b, refresh } = useSchool();
  const isNew = b.children.some(({ id }) => id === childId) && pupilInMind(b)?.id !== childId;
  useEffect(() => {
    if (isNew) void refresh();
  }, [isNew, refresh]);
}
