import { apiSend } from "../core/api/client";
import type { SignInResponse } from "../core/api/session";
import type { SignInMode } from "./signInMode";

/** The response to a password, a PIN or a one-time link. */
export interface SignInResult extends SignInResponse {
  /** The sign-in still needs a code of the second factor. */
  mfaRequired: boolean;
  /** The account already has an authenticator. */
  mfaEnrolled: boolean;
}

/** The part of the response that the second step needs, without the session's secrets. */
export type PendingSignIn = Pick<SignInResult, "mfaEnrolled">;

/** The data for adding the account to an authenticator app. */
export interface AuthenticatorSetup {
  /** The address of the QR code's image. */
  qr: string;
  /** The same key as text, to type in. */
  secret: string;
}

type FieldValues = Record<string, FormDataEntryValue>;

export const sendCredentials = (mode: SignInMode, fields: FieldValues) =>
  apiSend<SignInResult>(mode === "pin" ? "/auth/pin" : "/auth/login", fields);

export const prepareAuthenticator = () => apiSend<AuthenticatorSetup>("/auth/mfa/setup", {});

export const confirmCode = (code: string) => apiSend("/auth/mfa/verify", { code });

export const signOut = () => apiSend("/auth/logout", {});

export const requestReset = (fields: FieldValues) =>
  apiSend<{ message: string }>("/auth/request-reset", fields);

/** Signs in with the one-time link from an e-mail. Some links also set a new password. */
export const consumeToken = (body: { token: string; password?: string }) =>
  apiSend<SignInResult>("/auth/consume-token", body);
