import { useState } from "react";
import { unsentForms } from "../../../core/forms/keptInput";
import type { SchoolClass } from "../../../core/school/bootstrap";
import { useSchool } from "../../../core/school/SchoolContext";

/**
 * Returns the draft key of a form that sends a topic to a class. The key keeps the class with which
 * the form opened first: the page's, or else the first of the list, which may be another one after
 * a reload. If the page has no class, the form continues with the last unsent draft.
 */
export function useTopicDraftKey(name: string, schoolClass: SchoolClass | undefined): string {
  const { user, classes } = useSchool().b;
  const [classId] = useState(
    () => schoolClass?.id ?? unsentForms.read(user.id, name).at(-1)?.id ?? classes[0]?.id,
  );
  return `${name} ${classId}`;
}
