import { apiSend } from "../core/api/client";
import type { SignInAnswer } from "../core/api/session";
import type { SignInMode } from "./signInMode";

/** The answer to a password, a PIN or a one-time link. */
export interface SignInResult extends SignInAnswer {
  /** The sign-in is complete only after a code of the second factor. */
  mfaRequired: boolean;
  /** The account has an authenticator already. */
  mfaEnrolled: boolean;
}

/** What is left of an answer while its second factor is awaited; its secrets are kept elsewhere. */
export type PendingSignIn = Pick<SignInResult, "mfaEnrolled">;

/** What a user needs to add the account to an authenticator. */
export interface AuthenticatorSetup {
  /** The address of a picture with a QR code. */
  qr: string;
  /** The same key as text, to be typed. */
  secret: string;
}

export type FormFields = Record<string, FormDataEntryValue>;

export const sendCredentials = (mode: SignInMode, fields: FormFields) =>
  apiSend<SignInResult>(mode === "pin" ? "/auth/pin" : "/auth/login", fields);

export const prepareAuthenticator = () => apiSend<AuthenticatorSetup>("/auth/mfa/setup", {});

export const confirmCode = (code: string) => apiSend("/auth/mfa/verify", { code });

export const signOut = () => apiSend("/auth/logout", {});

export const requestReset = (fields: FormFields) =>
  apiSend<{ message: string }>("/auth/request-reset", fields);

export const consumeToken = (body: { token: string; password?: string }) =>
  apiSend<SignInResult>("/auth/consume-token", body);
