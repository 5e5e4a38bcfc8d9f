import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import type { PredictedGrade } from "./predictedGrades";

export interface PredictedGrades {
  /** Undefined until the first response, and after an error. */
  items: PredictedGrade[] | undefined;
  loading: boolean;
  error: string;
  enabled: boolean;
  reload: () => Promise<void>;
}

interface Scope {
  /** Staff load one class at a time. Families load all their predicted grades at once. */
  classId: string;
  isStaff: boolean;
  /** False in learning spaces, which have no predicted grades. */
  enabled: boolean;
}

export function usePredictedGrades({ classId, isStaff, enabled }: Scope): PredictedGrades {
  const path =
    isStaff && classId ? apiPath`/proposed-grades?classId=${classId}` : "/proposed-grades";
  const { data, loading, error, reload } = useLoad<{ items: PredictedGrade[] }>(
    enabled ? path : undefined,
    { on: ["vs:school"] },
  );
  return { items: enabled ? data?.items : [], loading, error, enabled, reload };
}
