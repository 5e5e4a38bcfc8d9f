import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";

/** A device on which the user is signed in. */
export interface SignInSession {
  id: string;
  /** The device's description of itself. */
  device: string;
  created_at: string;
}

export const saveProfileAvatar = (avatar: string) => apiSend("/profile", { avatar }, "PATCH");

export const changePassword = (current: string, password: string) =>
  apiSend("/auth/password", { current, password });

export const endDevice = (id: string) =>
  apiSend(apiPath`/auth/sessions/${id}`, undefined, "DELETE");

export const endAllDevices = () => apiSend("/auth/logout-all", {});
