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

/** Returns the code that everyone in the new learning space uses to sign in. */
export const confirmEmail = (token: string | null) =>
  apiSend<{ schoolCode: string }>("/public/verify-email", { token });
