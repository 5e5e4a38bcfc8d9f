import { csrfCookie, sessionToken } from "../core/api/session";

/** Where the site's sign-in links lead: signed-in users go directly to the app. */
export const wayIn = () =>
  typeof document !== "undefined" && (sessionToken() || csrfCookie()) ? "/app" : "/logowanie";
