import { z } from "zod";
import type { SignInResult } from "../../src/sign-in/signInRequests";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { deleteSessionCookies } from "../http/signIn";
import type { User } from "../store/users";
import { accountKey, secretGuesses } from "./guesses";
import { secretMatches } from "./secrets";
import { startSession } from "./startSession";

const text = z.string().max(500);
const passwordInput = z.object({ schoolCode: text, email: text, password: text });
const pinInput = z.object({ schoolCode: text, studentId: text, pin: text });

/** Signing in by password or PIN, and signing out. */
export const signInRoutes: ApiModule = (api) => {
  api.post("/auth/login", { history: false, access: "open" }, (call): SignInResult => {
    const { schoolCode, email, password } = call.read(passwordInput);
    const school = call.store.people.schoolByCode(schoolCode);
    const user = school && call.store.people.userByEmail(school.id, email);
    const account = accountKey(user, schoolCode, email);
    const isRight = secretGuesses(call.store).check(account, () =>
      maySignIn(user, password, user?.passwordHash),
    );
    if (!isRight || !user) {
      throw new Refusal(401, "Nieprawidłowy kod szkoły, e-mail lub hasło.", "WRONG_PASSWORD");
    }
    return startSession(call, user);
  });

  api.post("/auth/pin", { history: false, access: "open" }, (call): SignInResult => {
    const { schoolCode, studentId, pin } = call.read(pinInput);
    const school = call.store.people.schoolByCode(schoolCode);
    const found = call.store.people.user(studentId.trim().toLowerCase());
    const user = found && found.schoolId === school?.id ? found : undefined;
    const account = accountKey(user, schoolCode, studentId);
    const isRight = secretGuesses(call.store).check(account, () =>
      maySignIn(user, pin, user?.pinHash),
    );
    if (!isRight || !user) {
      throw new Refusal(400, "Nieprawidłowy kod szkoły, kod ucznia lub PIN.", "WRONG_PIN");
    }
    return startSession(call, user);
  });

  api.post("/auth/logout", { history: false, access: "pending" }, (call) => {
    call.store.sessions.end(call.session.id);
    deleteSessionCookies(call.http);
  });

  // Not allowed before the second factor: a password alone must not sign its owner out everywhere.
  api.post("/auth/logout-all", { history: false }, (call) => {
    call.store.sessions.endAll(call.user.id);
    deleteSessionCookies(call.http);
  });

  api.get("/auth/me", (call) => describeSignIn(call));
};

// Compare the hash first, so that rejecting a closed account takes as long as a wrong password.
const maySignIn = (user: User | undefined, secret: string, hash = "") =>
  secretMatches(secret, hash) && hash !== "" && user?.active === true;

function describeSignIn({ user, school }: Call) {
  const { id, role, name, email } = user;
  return { user: { id, role, name, email }, school: { code: school.code, name: school.name } };
}
