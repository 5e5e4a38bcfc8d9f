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
  const [classId] = useState(() => {
    const unsent = unsentForms.read(user.id, name).map(({ id }) => id);
    // The user had no class when they wrote it, so it continues with any.
    if (unsent.includes("")) return "";
    return schoolClass?.id ?? unsent.at(-1) ?? classes[0]?.id ?? "";
  });
  return `${name} ${classId}`;
}
