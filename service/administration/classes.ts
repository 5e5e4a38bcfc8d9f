import { randomUUID } from "node:crypto";
import { z } from "zod";
import { requiredText, uuidString } from "../../src/core/school/fieldRules";
import { leadershipRoles, teachingStaffRoles } from "../../src/core/school/roles";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { schoolYearText } from "../journal/schoolYearText";
import { checkYearOpen } from "../journal/year/yearLock";
import { visibleTo } from "../rights";
import { isSameName } from "./isSameName";

const classInput = z.strictObject({
  name: requiredText(40),
  year: schoolYearText,
  grade: z.number().int().min(0).max(13),
  teacherId: uuidString,
});

/** Adds a single class. The change to a new school year creates all its classes together. */
export const classes: ApiModule = (api) => {
  api.post("/classes", { history: inHistory("classes", "dodano") }, (call) => {
    call.allow(leadershipRoles);
    const { store, school, user } = call;
    const input = call.read(classInput);
    checkYearOpen(call, input.year);
    const isTaken = store.people
      .classesOf(school.id)
      .some(({ name, year }) => year === input.year && isSameName(name, input.name));
    if (isTaken) throw Refusal.field("name", `Rok ${input.year} ma już klasę ${input.name}.`);
    const teacher = visibleTo(store, user).staff.find(({ id }) => id === input.teacherId);
    if (!teacher || !teachingStaffRoles.includes(teacher.role)) {
      throw Refusal.field("teacherId", "Wybierz nauczyciela z listy.");
    }
    const id = randomUUID();
    store.people.saveClass({ ...input, id, schoolId: school.id });
    store.people.joinClass(id, teacher.id);
    call.reloadScreens();
    return { id };
  });
};
