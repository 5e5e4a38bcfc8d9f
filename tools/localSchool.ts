import type { BrowserContext } from "@playwright/test";
import { demoFamilies } from "../service/demo/families";
import { demoSchoolId } from "../service/demo/ids";
import { DEMO_PIN } from "../service/demo/people";
import { chosenIn } from "../service/http/lastChosen";
import type { LiveHub } from "../service/http/liveHub";
import { CSRF_COOKIE, openSession, SESSION_COOKIE } from "../service/http/signIn";
import { listen } from "../service/listen";
import type { Store } from "../service/store/openStore";
import type { User } from "../service/store/users";
import { createDemoSchool } from "../service/testing/createDemoSchool";
import { findOrCreateOwner, isOwnerName, type OwnerName } from "../service/testing/spaceOwners";
import type { Role } from "../src/core/school/roles";

/**
 * A role in lower case, such as `teacher` or `vice_director`, or the owner of a space outside the
 * school.
 */
export type Person = Lowercase<Role> | OwnerName;

/** How the demo school's users sign in. */
export const demoSignIn = {
  schoolCode: "DEMO",
  email: (person: Person) => `${person}@demo.example`,
  password: "demo-szkola-2026",
  studentId: demoFamilies[0]?.children[0]?.id ?? "",
  pin: DEMO_PIN,
};

export interface LocalSchool {
  /** Without a slash at the end. */
  address: string;
  /** The server's data, for preparing and checking it without a screen. */
  store: Store;
  /** Reports changes of school data. */
  hub: LiveHub;
  userOf: (person: Person) => User;
  /** Signs the person in to the browser context without opening a page. */
  signIn: (context: BrowserContext, person: Person) => Promise<void>;
  stop: () => void;
}

/** Starts a server with a new demo school: in memory, on a free port, in this process. */
export async function startSchool(
  service = createDemoSchool(demoSignIn.password),
): Promise<LocalSchool> {
  const { studentId, email } = demoSignIn;
  const { app, store, hub, close } = service;
  const server = await listen(app, 0);
  const address = `http://localhost:${server.port}`;

  function userOf(person: Person): User {
    const user = isOwnerName(person)
      ? store.write(() => findOrCreateOwner(store, person))
      : person === "student"
        ? store.people.user(studentId)
        : store.people.userByEmail(demoSchoolId, email(person));
    if (!user) throw new Error(`The demo school has no ${person}.`);
    return user;
  }

  return {
    address,
    store,
    hub,
    userOf,
    async signIn(context, person) {
      const user = userOf(person);
      // Forget which class or child this person chose in an earlier test.
      chosenIn(store).remove(user.schoolId, user.id);
      const { token, csrf } = openSession(store, { ...user, mfaRequired: false });
      // No expiry date, since the browser would compare it with the machine's clock, not the
      // server's.
      await context.addCookies([
        { name: SESSION_COOKIE, value: token, url: address, httpOnly: true },
        { name: CSRF_COOKIE, value: csrf, url: address },
      ]);
    },
    stop() {
      server.close();
      close();
    },
  };
}
