import { allStaffRoles } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

interface People {
  pupils: readonly User[];
  parents: readonly User[];
  staff: readonly User[];
}

const peopleTables = ["users", "classes", "memberships", "guardians"] as const;

/** The people of a class, including its staff, or of the whole school if no class is given. */
export const peopleOf = (store: Store, schoolId: string, classId = ""): People =>
  store.cached(peopleTables, `people ${schoolId} ${classId}`, () =>
    findPeople(store, schoolId, classId),
  );

function findPeople({ people }: Store, schoolId: string, classId: string): People {
  const classIds = people.classIdsByUser(schoolId);
  const belongs = ({ id }: User) => !classId || (classIds.get(id)?.includes(classId) ?? false);
  const members = people.usersOf(schoolId).filter(({ active }) => active);
  const pupils = members.filter((member) => member.role === "STUDENT" && belongs(member));
  const parentIds = new Set(pupils.flatMap(({ id }) => people.guardiansOf(id)));
  return {
    pupils,
    parents: members.filter(({ id }) => parentIds.has(id)),
    staff: members.filter((member) => allStaffRoles.includes(member.role) && belongs(member)),
  };
}
