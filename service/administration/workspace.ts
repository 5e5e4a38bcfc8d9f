/*
 * Shows a learning space and lets its owner add groups and pupils. What a user may see comes from
 * visibleTo, which serves the overview, the search for an existing group and the check of a
 * pupil's class. Both writes check the owner first and accept a repeat of the same data without
 * creating a duplicate, since a client may resend a request whose response was lost.
 */
import { randomUUID } from "node:crypto";
import { z } from "zod";
import type { WorkspaceOverview } from "../../src/administration/workspace/workspaceRequests";
import { requiredText } from "../../src/core/school/fieldRules";
import { secretGuesses } from "../auth/guesses";
import { hashTyped } from "../auth/hashTyped";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { checkClass, visibleTo } from "../rights";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { checkBirthYear, emailAddress, newPassword, personName } from "./accountRules";
import { addMember, findJustAdded } from "./addMember";
import { isOwner } from "./isOwner";

const groupInput = z.object({
  name: requiredText(100).min(2),
  grade: z.number().int().min(0).max(13),
});
/**
 * classId must be sent but may be null, for a pupil without a group. The schema limits the birth
 * year only from below, and checkBirthYear tests it again after reading.
 */
const pupilInput = z.object({
  name: personName,
  email: emailAddress,
  password: newPassword,
  classId: z.string().nullable(),
  birthYear: z.number().int().min(2000),
  guardianConfirmed: z.literal(true),
});

/** The groups and pupils of a learning space outside any school. Only its owner manages them. */
export const workspace: ApiModule = (api) => {
  api.get("/workspace", ({ store, school, user }): WorkspaceOverview => {
    const { accountType } = school;
    if (accountType === "SCHOOL") {
      throw Refusal.forbidden("Klasy i konta tej szkoły prowadzi jej dyrekcja.");
    }
    // Reading isn't limited to the owner. A pupil gets the same overview, narrowed to what
    // visibleTo allows, and a pupil without a group has "" as class_id.
    const { classes, pupils, classIdsOf } = visibleTo(store, user);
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

  api.post("/workspace/groups", { history: inHistory("workspace", "dodano") }, (call) => {
    checkOwner(call);
    const { store, school, user } = call;
    const group = call.read(groupInput);
    const { year } = school.settings;
    const { classes, pupils, classIdsOf } = visibleTo(store, user);
    // Already saved: the response to an earlier try may have been lost. Users couldn't delete a
    // second group.
    if (classes.some(({ name, grade }) => name === group.name && grade === group.grade)) return;
    const id = randomUUID();
    store.people.saveClass({
      ...group,
      id,
      schoolId: school.id,
      teacherId: user.id,
      year,
    });
    // A teacher also joins the group as a member, while a parent is recorded only as its
    // teacherId.
    if (user.role === "TEACHER") store.people.joinClass(id, user.id);
    // Pupils added before the first group would otherwise never have one.
    for (const pupil of pupils) {
      // Only pupils without any group are added. One who is already in "Matematyka" stays there
      // when "Fizyka" is created.
      if (!classIdsOf(pupil.id).length) store.people.joinClass(id, pupil.id);
    }
    call.reloadScreens();
  });

  // The password is hashed before the handler runs and arrives as passwordHash. The handler still
  // reads the typed password, which findJustAdded needs to recognise a repeat.
  const addPupil = { history: inHistory("workspace", "dodano"), before: hashTyped("password") };
  api.post("/workspace/children", addPupil, (call, passwordHash) => {
    checkOwner(call);
    const { store, school, user } = call;
    const { classId, password, birthYear, name, email } = call.read(pupilInput);
    checkBirthYear(birthYear);
    // A class outside the user's view must be refused before any account is created or changed.
    if (classId) checkClass(visibleTo(store, user), classId);
    const member = { schoolId: school.id, role: "STUDENT", name, email } as const;
    // The order matters: first a repeat of a request that succeeded, then a disabled account, and
    // only then a new one. addMember refuses an address that is already taken, so it must come
    // last.
    const known = findJustAdded(store, member, password) ?? findDisabled(store, member);
    const pupil = known ?? addMember(store, member);
    const guardianConfirmedAt = new Date().toISOString();
    // One save serves all three cases, so an account that was enabled again also gets the new
    // password and birth year. The rest of its profile is kept.
    store.people.saveUser({
      ...pupil,
      active: true,
      passwordHash,
      profile: { ...pupil.profile, birthYear, guardianConfirmedAt },
    });
    secretGuesses(store).forget(pupil.id);
    // The list replaces the pupil's earlier groups, so a child who returns doesn't keep the old
    // one.
    store.people.setClasses(pupil.id, classId ? [classId] : []);
    if (user.role === "PARENT") store.people.addGuardian(user.id, pupil.id);
    call.reloadScreens();
  });
};

/**
 * Finds a disabled pupil with the same data. No list shows such accounts, so adding the pupil again
 * enables the old one.
 */
function findDisabled(
  { people }: Store,
  { schoolId, name, role, email }: Pick<User, "schoolId" | "name" | "role" | "email">,
): User | undefined {
  // An active account, or one with another name or role, isn't returned. The caller then goes on
  // to addMember with the same address.
  const known = people.userByEmail(schoolId, email);
  return known && !known.active && known.role === role && known.name === name ? known : undefined;
}

function checkOwner({ school, user }: Call): void {
  if (!isOwner(school, user)) throw Refusal.forbidden();
}
