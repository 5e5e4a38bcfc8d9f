import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import type { ProposedGrade } from "./predictedGrades";

export interface ProposedGrades {
  /** Absent until the first answer, and after a failure. */
  items: ProposedGrade[] | undefined;
  loading: boolean;
  error: string;
  enabled: boolean;
  refresh: () => Promise<void>;
}

interface Scope {
  /** Staff load one class at a time; a family has few enough to load at once. */
  classId: string;
  staff: boolean;
  /** Predicted grades exist in schools only. */
  enabled: boolean;
}

export function useProposedGrades({ classId, staff, enabled }: Scope): ProposedGrades {
  const path = staff && classId ? apiPath`/proposed-grades?classId=${classId}` : "/proposed-grades";
  const { data, loading, error, reload } = useLoad<{ items: ProposedGrade[] }>(
    enabled ? path : undefined,
    { on: ["vs:school"] },
  );
  return { items: enabled ? data?.items : [], loading, error, enabled, refresh: reload };
}
