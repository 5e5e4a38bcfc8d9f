import { randomUUID } from "node:crypto";
import type { Role } from "../../src/core/school/roles";
import { secretGuesses } from "../auth/guesses";
import { secretMatches } from "../auth/secrets";
import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

type NewMember = Pick<User, "schoolId" | "role" | "name" | "email"> &
  Partial<Pick<User, "id" | "passwordHash" | "pinHash" | "profile" | "active">>;

/**
 * Finds the account that an earlier try created if its response was lost: the same person with the
 * same password. Wrong passwords are counted, so that this can't be used to guess them.
 */
export function findJustAdded(
  store: Store,
  { schoolId, name, role, email }: NewMember,
  password: string,
): User | undefined {
  const known = store.people.userByEmail(schoolId, email.trim());
  if (!known?.active || known.name !== name || known.role !== role) return undefined;
  const isSame = () => secretMatches(password, known.passwordHash);
  return secretGuesses(store).check(known.id, isSame) ? known : undefined;
}

const rolesWithSecondFactor: readonly Role[] = [
  "SCHOOL_ADMIN",
  "DISTRICT_ADMIN",
  "CORVANTA_ADMIN",
  "SUPER_ADMIN",
];

/** Creates an account. Each e-mail address can be used only once in a school. */
export function addMember({ people }: Store, member: NewMember): User {
  const email = member.email.trim();
  if (people.userByEmail(member.schoolId, email)) {
    throw Refusal.field("email", "Ten adres e-mail ma tu już konto.");
  }
  const user: User = {
    id: randomUUID(),
    passwordHash: "",
    pinHash: "",
    active: true,
    mfaRequired: rolesWithSecondFactor.includes(member.role),
    mfaSecret: "",
    mfaStep: 0,
    createdAt: new Date().toISOString(),
    profile: {},
    ...member,
    email,
  };
  people.saveUser(user);
  return user;
}
