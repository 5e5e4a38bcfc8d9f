import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import type { ProposedGrade } from "./predictedGrades";

export interface ProposedGrades {
  /** Undefined until the first response, and after an error. */
  items: ProposedGrade[] | undefined;
  loading: boolean;
  error: string;
  enabled: boolean;
  refresh: () => Promise<void>;
}

interface Scope {
  /** Staff load one class at a time. Families load all their predicted grades at once. */
  classId: string;
  staff: boolean;
  /** False outside schools, where there are no predicted grades. */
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
