import { randomUUID } from "node:crypto";
import { addMember } from "../administration/addMember";
import { createSpace } from "../administration/createSpace";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

/** Users without a school, each with a learning space. */
const owners = {
  own_teacher: { name: "Maria Sowa", accountType: "TEACHER", role: "TEACHER" },
  own_parent: { name: "Adam Bocian", accountType: "FAMILY", role: "PARENT" },
} as const;

export type OwnerName = keyof typeof owners;

export const isOwnerName = (person: string): person is OwnerName => Object.hasOwn(owners, person);

/** Returns the owner of a learning space with a group and two pupils, and adds them if needed. */
export function findOrCreateOwner(store: Store, person: OwnerName): User {
  const { name, accountType, role } = owners[person];
  const email = `${person}@space.example`;
  const space = store.people.schools().find((space) => space.name === name);
  const earlier = space && store.people.userByEmail(space.id, email);
  if (earlier) return earlier;

  const { id: schoolId, settings } = createSpace(store, { name, accountType });
  const owner = addMember(store, { schoolId, role, name, email });
  const group = { id: randomUUID(), schoolId, name: "Mali odkrywcy", grade: 4 };
  store.people.saveClass({ ...group, teacherId: owner.id, year: settings.year });
  if (role === "TEACHER") store.people.joinClass(group.id, owner.id);
  for (const { birthYear, ...pupil } of [
    { name: "Hania Wilga", email: "hania@wilga.example", birthYear: 2016 },
    { name: "Staś Wilga", email: "stas@wilga.example", birthYear: 2017 },
  ]) {
    const { id } = addMember(store, {
      ...pupil,
      schoolId,
      role: "STUDENT",
      profile: { birthYear },
    });
    store.people.joinClass(group.id, id);
    if (role === "PARENT") store.people.addGuardian(owner.id, id);
  }
  return owner;
}
