import { z } from "zod";
import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import {
  defaultGradeScale,
  type GradeScale,
  type SchoolGradeScale,
} from "../../../src/teaching/exams/gradeScale";
import { gradeScaleSchema } from "../../../src/teaching/exams/gradeScaleSchema";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Store } from "../../store/openStore";

const scalesIn = (store: Store) => store.collection<GradeScale>("gradeScales");
/** The same id in every school, since each has only one scale of its own. */
const ID = "scale";

const scaleInput = z.strictObject({ scale: gradeScaleSchema.nullable() });

/** The school's scale for proposing grades. */
export function gradeScaleOf(store: Store, schoolId: string): SchoolGradeScale {
  const own = scalesIn(store).find(schoolId, ID);
  return { scale: own?.data ?? defaultGradeScale, custom: own !== undefined };
}

export const gradeScale: ApiModule = (api) => {
  api.get("/assessment/grade-scale", (call): SchoolGradeScale => {
    call.allow(teachingStaffRoles);
    return gradeScaleOf(call.store, call.school.id);
  });

  api.put(
    "/assessment/grade-scale",
    { history: inHistory("exams", "zmieniono") },
    (call): SchoolGradeScale => {
      call.allow(leadershipRoles);
      const { store, school, user } = call;
      const { scale } = call.read(scaleInput);
      const scales = scalesIn(store);
      const own = scales.find(school.id, ID);
      if (!scale) scales.remove(school.id, ID);
      else if (own) scales.update(school.id, own, scale);
      else scales.add(school.id, user.id, scale, ID);
      // Reload open exams and answer sheets, since their proposed grades depend on the scale.
      call.reloadScreens();
      return gradeScaleOf(store, school.id);
    },
  );
};
