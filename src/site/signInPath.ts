import { csrfCookie, sessionToken } from "../core/api/session";

/** The address of the site's sign-in links. Users who are already signed in go to the app. */
export const signInPath = () =>
  typeof document !== "undefined" && (sessionToken() || csrfCookie()) ? "/app" : "/logowanie";
