import { randomUUID } from "node:crypto";
import { z } from "zod";
import type { WorkspaceOverview } from "../../src/administration/workspace/workspaceRequests";
import { requiredText } from "../../src/core/school/fieldRules";
import { hashSecret } from "../auth/secrets";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { checkClass, reachOf } from "../rights";
import { checkBirthYear, emailAddress, newPassword, personName } from "./accountRules";
import { addMember } from "./addMember";
import { isOwner } from "./isOwner";

const groupInput = z.object({
  name: requiredText(100).min(2),
  grade: z.number().int().min(0).max(13),
});
const pupilInput = z.object({
  name: personName,
  email: emailAddress,
  password: newPassword,
  classId: z.string().nullable(),
  birthYear: z.number().int().min(2000),
  guardianConfirmed: z.literal(true),
});

/** The groups and pupils of a learning space, which its owner looks after alone. */
export const workspace: ApiModule = (api) => {
  api.get("/workspace", ({ store, school, user }): WorkspaceOverview => {
    const { accountType } = school;
    if (accountType === "SCHOOL") {
      throw Refusal.forbidden("Klasy i konta tej szkoły prowadzi jej dyrekcja.");
    }
    const { classes, pupils, classIdsOf } = reachOf(store, user);
    return {
      accountType,
      classes: classes.map(({ id, name, grade }) => ({ id, name, grade })),
      students: pupils.map(({ id, name, email, profile }) => ({
        id,
        name,
        email,
        class_id: classIdsOf(id)[0] ?? "",
        birth_year: Number(profile.birthYear),
      })),
    };
  });

  api.post("/workspace/groups", (call) => {
    checkOwner(call);
    const { store, school, user } = call;
    const id = randomUUID();
    const { year } = school.settings;
    const { pupils, classIdsOf } = reachOf(store, user);
    store.people.saveClass({
      ...call.read(groupInput),
      id,
      schoolId: school.id,
      teacherId: user.id,
      year,
    });
    if (user.role === "TEACHER") store.people.joinClass(id, user.id);
    // Whoever came before the first group would have none for ever.
    for (const pupil of pupils) {
      if (!classIdsOf(pupil.id).length) store.people.joinClass(id, pupil.id);
    }
    call.announce();
  });

  api.post("/workspace/children", (call) => {
    checkOwner(call);
    const { store, school, user } = call;
    const { classId, password, birthYear, name, email } = call.read(pupilInput);
    checkBirthYear(birthYear);
    if (classId) checkClass(reachOf(store, user), classId);
    const pupil = addMember(store, {
      schoolId: school.id,
      role: "STUDENT",
      name,
      email,
      passwordHash: hashSecret(password),
      profile: { birthYear, guardianConfirmedAt: new Date().toISOString() },
    });
    if (classId) store.people.joinClass(classId, pupil.id);
    if (user.role === "PARENT") store.people.addGuardian(user.id, pupil.id);
    call.announce();
  });
};

function checkOwner({ school, user }: Call): void {
  if (!isOwner(school, user)) throw Refusal.forbidden();
}
