import { randomInt, randomUUID } from "node:crypto";
import { roleLabels } from "../../../src/core/school/roles";
import { hashSecretAsync } from "../../auth/secrets";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import type { ListedPupil } from "./listedPupils";

/** What a user needs for the first sign-in. The school hands it out. */
interface AccessEntry {
  name: string;
  role: string;
  class: string;
  schoolCode: string;
  email: string;
  password: string;
}

export type InitialAccess = ReturnType<typeof initialAccess>;

/** With more hashes at the same time, other requests would have to wait for them. */
const CONCURRENT_HASHES = 4;

/**
 * Makes and hashes passwords for the people in a list who have no account yet. Call this for the
 * preview, since hashing those of a whole school takes too long for the import request.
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
      password: randomPassword(),
    });
    accounts.set(key, { id: randomUUID(), passwordHash: "" });
  }
  for (const { name, email, className, parentName, parentEmail } of pupils) {
    add("STUDENT", name, email, className);
    add("PARENT", parentName, parentEmail, className);
  }

  // All workers share one iterator, so each takes the next entry.
  const remaining = entries.entries();
  async function hash(): Promise<void> {
    for (const [key, { password }] of remaining) {
      if (isStopped) return;
      const account = accounts.get(key);
      if (account) account.passwordHash = await hashSecretAsync(password);
    }
  }

  return {
    entries: [...entries.values()],
    ready: Promise.all(Array.from({ length: CONCURRENT_HASHES }, hash)),
    accountFor: (email: string) => accounts.get(email.toLowerCase()),
    /**
     * Whether an earlier request has already saved the new accounts. False if there are none: then,
     * importing the list again changes nothing.
     */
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
const CHARACTERS = "abcdefghjkmnpqrstuvwxyz23456789";

/** Returns a password that is easy to copy from paper: "k3mf-p7xa-w2hc". */
function randomPassword(): string {
  const part = () =>
    Array.from({ length: 4 }, () => CHARACTERS[randomInt(CHARACTERS.length)]).join("");
  return [part(), part(), part()].join("-");
}
