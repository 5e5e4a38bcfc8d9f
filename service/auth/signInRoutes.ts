import { z } from "zod";
import type { SignInResult } from "../../src/sign-in/signInRequests";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { deleteSessionCookies } from "../http/signIn";
import type { User } from "../store/users";
import { checkPassword, checkSecret, unchangedUser } from "./checkSecret";
import { accountKey, pinKey } from "./guesses";
import { startSession } from "./startSession";

const text = z.string().max(500);
const passwordInput = z.object({ schoolCode: text, email: text, password: text });
const pinInput = z.object({ schoolCode: text, studentId: text, pin: text });

/** Signing in by password or PIN, and signing out. */
export const signInRoutes: ApiModule = (api) => {
  const byPassword = {
    history: false,
    access: "open",
    before: (call: Call) => checkPassword(call.store, call.read(passwordInput)),
  } as const;
  api.post("/auth/login", byPassword, (call, checked): SignInResult => {
    const user = unchangedUser(call.store, checked);
    if (!user?.active) {
      throw new Refusal(401, "Nieprawidłowy kod szkoły, e-mail lub hasło.", "WRONG_PASSWORD");
    }
    return startSession(call, user);
  });

  const byPin = { history: false, access: "open", before: checkPin } as const;
  api.post("/auth/pin", byPin, (call, checked): SignInResult => {
    const user = unchangedUser(call.store, checked);
    if (!user?.active) {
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

function checkPin(call: Call): Promise<User | undefined> {
  const { schoolCode, studentId, pin } = call.read(pinInput);
  const { people } = call.store;
  const found = people.user(studentId.trim().toLowerCase());
  const user = found && found.schoolId === people.schoolByCode(schoolCode)?.id ? found : undefined;
  const hash = user?.active ? user.pinHash : "";
  const account = pinKey(accountKey(user, schoolCode, studentId));
  return checkSecret(call.store, user, { secret: pin, hash, account });
}

function describeSignIn({ user, school }: Call) {
  const { id, role, name, email } = user;
  return { user: { id, role, name, email }, school: { code: school.code, name: school.name } };
}
