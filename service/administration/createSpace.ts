import { randomInt, randomUUID } from "node:crypto";
import type { AccountType } from "../../src/core/school/bootstrap";
import type { Role } from "../../src/core/school/roles";
import { schoolYearOf, warsawToday } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";
import type { School } from "../store/users";

/** The role of the first account, by type of space. */
export const ownerRoles: Record<AccountType, Role> = {
  SCHOOL: "DIRECTOR",
  TEACHER: "TEACHER",
  FAMILY: "PARENT",
};

/** Without letters and digits that are easily confused when a code is read out or copied. */
const CHARACTERS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

/** Creates a school or learning space for the current school year, without any users. */
export function createSpace(
  { people }: Store,
  space: Pick<School, "name" | "accountType"> & Partial<Pick<School, "code" | "isTest">>,
): School {
  const school: School = {
    id: randomUUID(),
    code: space.code ?? freeCode(people),
    name: space.name,
    accountType: space.accountType,
    isTest: space.isTest ?? false,
    version: 1,
    settings: { year: schoolYearOf(warsawToday()) },
  };
  people.saveSchool(school);
  return school;
}

function freeCode(people: Store["people"]): string {
  let code = newCode();
  while (people.schoolByCode(code)) code = newCode();
  return code;
}

/** Returns a code that users type to sign in: "K7MF-4QXP". */
function newCode(): string {
  const characters = Array.from({ length: 8 }, () =>
    CHARACTERS.charAt(randomInt(CHARACTERS.length)),
  );
  return `${characters.slice(0, 4).join("")}-${characters.slice(4).join("")}`;
}
