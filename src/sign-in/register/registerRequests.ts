import { apiSend } from "../../core/api/client";

interface Registration {
  name: string;
  email: string;
  password: string;
  accountType: string;
  terms: boolean;
}

export const register = (body: Registration) =>
  apiSend<{ message: string }>("/public/register", body);

/** Answers the code with which everybody of the new space signs in. */
export const confirmEmail = (token: string | null) =>
  apiSend<{ schoolCode: string }>("/public/verify-email", { token });
