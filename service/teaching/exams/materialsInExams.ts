import { isFamily } from "../../../src/core/school/roles";
import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import { examsIn, type StoredExam } from "./examStore";

type Course = Pick<StoredExam, "status" | "opensAt" | "resultsReleased">;

/** From its opening on, an exam's tasks are secret, until what its pupils earned is known. */
export const hasSecretTasks = (
  { status, opensAt, resultsReleased }: Course,
  now = Date.now(),
): boolean => status !== "CANCELLED" && !resultsReleased && Date.parse(opensAt) <= now;

/** The materials that the user's family could read on, while an exam asks for the same. */
export function materialsInExams({ store, school, user }: Call): ReadonlySet<string> {
  if (!isFamily(user.role)) return new Set();
  const { hasPupil } = reachOf(store, user);
  const secret = examsIn(store)
    .list(school.id)
    .filter(({ data }) => hasSecretTasks(data) && data.roster.some(hasPupil));
  return new Set(secret.flatMap(({ data }) => data.materialId ?? []));
}
