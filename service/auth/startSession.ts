import type { SignInResult } from "../../src/sign-in/signInRequests";
import type { Call } from "../http/call";
import { openSession, setSessionCookies } from "../http/signIn";
import type { User } from "../store/users";

/** Signs in a user who has proven who they are, and returns what the client needs. */
export function startSession(call: Call, user: User): SignInResult {
  const session = openSession(call.store, user, call.http.req.header("User-Agent"));
  const { token, csrf } = session;
  const result = { csrf, mfaRequired: user.mfaRequired, mfaEnrolled: user.mfaSecret !== "" };
  if (call.http.req.header("X-VovazEzozer-Native")) return { ...result, token };
  setSessionCookies(call, session);
  return result;
}
