import type { BrowserContext } from "@playwright/test";
import { codeAt, codeStep } from "../service/auth/oneTimeCode";
import { createService } from "../service/createService";
import { demoFamilies } from "../service/demo/families";
import { DEMO_PIN } from "../service/demo/people";
import { chosenIn } from "../service/lastChosen";
import { listen } from "../service/listen";
import type { Store } from "../service/store/openStore";
import type { User } from "../service/store/users";
import type { Role } from "../src/core/school/roles";

/** A role as people type it: `teacher`, `vice_director`. */
export type Person = Lowercase<Role>;

/** How the people of the demo school sign in. */
export const demoSignIn = {
  schoolCode: "DEMO",
  email: (person: Person) => `${person}@demo.example`,
  password: "demo-szkola-2026",
  studentId: demoFamilies[0]?.children[0]?.id ?? "",
  pin: DEMO_PIN,
};

export interface LocalSchool {
  /** Where it is served, without a slash at the end. */
  address: string;
  /** What it keeps, for preparing and checking data without a screen. */
  store: Store;
  /** Signs the person in to the browser context without opening a page. */
  signIn: (context: BrowserContext, person: Person) => Promise<void>;
  stop: () => void;
}

/** Starts a demo school of its own: in memory, on a free port, within this process. */
export async function startSchool(): Promise<LocalSchool> {
  const { password, schoolCode, studentId, pin, email } = demoSignIn;
  const { app, store, close } = createService({
    database: ":memory:",
    password,
    origin: "http://localhost",
  });
  const server = await listen(app, 0);
  const address = `http://localhost:${server.port}`;

  return {
    address,
    store,
    async signIn(context, person) {
      const headers: Record<string, string> = { "X-VovazEzozer-Native": "1" };
      const send = async (path: string, data: object) => {
        const answer = await context.request.post(`${address}/api/v1${path}`, { data, headers });
        if (!answer.ok()) throw new Error(`${person}: ${path} answered ${await answer.text()}`);
        return answer.json();
      };

      forgetAuthenticator(store, person);
      forgetLastChosen(store, person);
      const { token, csrf, mfaRequired } =
        person === "student"
          ? await send("/auth/pin", { schoolCode, studentId, pin })
          : await send("/auth/login", { schoolCode, email: email(person), password });
      // Without an end, which the browser would look for on the machine's clock and not the school's.
      await context.addCookies([
        { name: "vs_session", value: token, url: address, httpOnly: true },
        { name: "vs_csrf", value: csrf, url: address },
      ]);
      if (!mfaRequired) return;
      headers["X-CSRF-Token"] = csrf;
      const { secret } = await send("/auth/mfa/setup", {});
      await send("/auth/mfa/verify", { code: codeAt(secret, codeStep()) });
    },
    stop() {
      server.close();
      close();
    },
  };
}

function accountOf({ people }: Store, person: Person): User | undefined {
  const school = people.schoolByCode(demoSignIn.schoolCode);
  return school && people.userByEmail(school.id, demoSignIn.email(person));
}

/** Lets the account set up its second factor anew, since a code is good for one sign-in only. */
export function forgetAuthenticator(store: Store, person: Person): void {
  const user = accountOf(store, person);
  if (user) store.people.saveUser({ ...user, mfaSecret: "", mfaStep: 0 });
}

/** Lets the account begin with the class or the child that it began with at first. */
function forgetLastChosen(store: Store, person: Person): void {
  const user = accountOf(store, person);
  if (user) chosenIn(store).remove(user.schoolId, user.id);
}
