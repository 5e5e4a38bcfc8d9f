import { isFamily } from "../../../src/core/school/roles";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { examsIn, type StoredExam } from "./examStore";

/** The questions of an exam are secret from its start until its results are released. */
export const hasSecretQuestions = (
  { status, opensAt, resultsReleased }: Pick<StoredExam, "status" | "opensAt" | "resultsReleased">,
  now = Date.now(),
): boolean => status !== "CANCELLED" && !resultsReleased && Date.parse(opensAt) <= now;

/** The ids of materials that the family must not see now, since an exam uses their questions. */
export function secretMaterialIds({ store, school, user }: Call): ReadonlySet<string> {
  if (!isFamily(user.role)) return new Set();
  const { hasPupil } = visibleTo(store, user);
  const secret = examsIn(store)
    .list(school.id)
    .filter(({ data }) => hasSecretQuestions(data) && data.roster.some(hasPupil));
  return new Set(secret.flatMap(({ data }) => data.materialId ?? []));
}
