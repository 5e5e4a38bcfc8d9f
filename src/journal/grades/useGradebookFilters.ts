import { useState } from "react";
import { useLocation, useNavigate } from "react-router";
import { useSchool } from "../../core/school/SchoolContext";
import type { GradebookFilters } from "./gradebookRows";

/**
 * Starts with the first class. Every grade leads away to its record, and Back to what was shown:
 * the filters wait in the history's entry, for whoever has set them.
 */
export function useGradebookFilters() {
  const { b } = useSchool();
  const { state } = useLocation();
  const navigate = useNavigate();
  const [filters, setFilters] = useState<GradebookFilters>(
    () => filtersLeft(state, b.user.id) ?? { ...none, classId: b.classes[0]?.id ?? "" },
  );

  function change(next: GradebookFilters) {
    setFilters(next);
    const left: Left = { gradebook: next, userId: b.user.id };
    navigate({}, { replace: true, state: left });
  }
  return [filters, change] as const;
}

const none: GradebookFilters = { classId: "", subject: "", from: "", to: "" };

interface Left {
  gradebook: GradebookFilters;
  userId: string;
}

function filtersLeft(state: Partial<Left> | null, userId: string): GradebookFilters | undefined {
  return state?.userId === userId ? state.gradebook : undefined;
}
