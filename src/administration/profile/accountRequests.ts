import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";

/** A device on which the user is signed in. */
export interface SignInSession {
  id: string;
  /** The browser's `User-Agent` header at sign-in. */
  device: string;
  created_at: string;
}

export const saveProfileAvatar = (avatar: string) => apiSend("/profile", { avatar }, "PATCH");

export const changePassword = (current: string, password: string) =>
  apiSend("/auth/password", { current, password });

export const endSignInSession = (id: string) =>
  apiSend(apiPath`/auth/sessions/${id}`, undefined, "DELETE");

export const endAllSignInSessions = () => apiSend("/auth/logout-all", {});
