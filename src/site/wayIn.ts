import { csrfCookie, sessionToken } from "../core/api/session";

/** Where the site's links into the school lead: nobody who is signed in has to sign in again. */
export const wayIn = () =>
  typeof document !== "undefined" && (sessionToken() || csrfCookie()) ? "/app" : "/logowanie";
