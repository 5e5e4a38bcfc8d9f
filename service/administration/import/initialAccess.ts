import { randomInt, randomUUID } from "node:crypto";
import { roleLabels } from "../../../src/core/school/roles";
import { hashSecretAside } from "../../auth/secrets";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import type { ListedPupil } from "./listedPupils";

/** What somebody needs for their first sign-in, as their school hands it to them. */
interface AccessEntry {
  name: string;
  role: string;
  class: string;
  schoolCode: string;
  email: string;
  password: string;
}

export type InitialAccess = ReturnType<typeof initialAccess>;

/** Hashes under way at once: no more than the machine computes aside, or others would queue behind. */
const AT_ONCE = 4;

/**
 * Passwords for the people of a list who have no account yet. Their slow hashes begin at once: for a
 * whole school they take longer than anybody waits for an answer.
 */
export function initialAccess({ people }: Store, school: School, pupils: readonly ListedPupil[]) {
  const entries = new Map<string, AccessEntry>();
  const accounts = new Map<string, Pick<User, "id" | "passwordHash">>();
  let isStopped = false;

  function add(role: "STUDENT" | "PARENT", name: string, email: string, className: string) {
    const key = email.toLowerCase();
    if (!email || entries.has(key) || people.userByEmail(school.id, email)) return;
    entries.set(key, {
      name,
      role: roleLabels[role],
      class: className,
      schoolCode: school.code,
      email,
      password: newPassword(),
    });
    accounts.set(key, { id: randomUUID(), passwordHash: "" });
  }
  for (const { name, email, className, parentName, parentEmail } of pupils) {
    add("STUDENT", name, email, className);
    add("PARENT", parentName, parentEmail, className);
  }

  // Who hashes next takes the next one from the list that all share.
  const waiting = entries.entries();
  async function hash(): Promise<void> {
    for (const [key, { password }] of waiting) {
      if (isStopped) return;
      const account = accounts.get(key);
      if (account) account.passwordHash = await hashSecretAside(password);
    }
  }

  return {
    entries: [...entries.values()],
    ready: Promise.all(Array.from({ length: AT_ONCE }, hash)),
    of: (email: string) => accounts.get(email.toLowerCase()),
    /** Whether the list has been imported: the answer may have been lost. */
    isSaved(store: Store): boolean {
      const [first] = accounts.values();
      return first !== undefined && store.people.user(first.id) !== undefined;
    },
    stop() {
      isStopped = true;
    },
  };
}

/** Without letters and digits that look alike on paper. */
const SIGNS = "abcdefghjkmnpqrstuvwxyz23456789";

/** "k3mf-p7xa-w2hc": a password to be copied from a sheet of paper. */
function newPassword(): string {
  const part = () => Array.from({ length: 4 }, () => SIGNS[randomInt(SIGNS.length)]).join("");
  return [part(), part(), part()].join("-");
}
