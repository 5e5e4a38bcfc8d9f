import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { secretGuesses } from "./guesses";
import { acceptedStep } from "./oneTimeCode";

/** Rejects a wrong code. An account without an authenticator needs none. */
export function confirmSecondFactor(store: Store, user: User, code = ""): void {
  if (!user.mfaSecret) return;
  if (!code) throw new Refusal(403, "Podaj kod z aplikacji uwierzytelniającej.", "OTP_REQUIRED");
  const mfaStep = checkCode(store, user, { code, secret: user.mfaSecret, errorStatus: 403 });
  store.people.saveUser({ ...user, mfaStep });
}

interface CodeCheck {
  code: string;
  secret: string;
  /** The status of the response to a wrong code. */
  errorStatus: 400 | 403;
}

/**
 * Returns the time step of a valid code. Save it as the user's `mfaStep`, so that the code can't be
 * used again. Wrong codes from all screens count towards the same limit.
 */
export function checkCode(
  store: Store,
  user: User,
  { code, secret, errorStatus }: CodeCheck,
): number {
  let step: number | undefined;
  // Count wrong codes separately, since a right password resets the count of wrong passwords.
  secretGuesses(store).check(`${user.id} code`, () => {
    step = acceptedStep(secret, code.replace(/\s/g, ""), user.mfaStep);
    return step !== undefined;
  });
  if (step !== undefined) return step;
  throw new Refusal(
    errorStatus,
    "Kod jest nieprawidłowy lub został już użyty. Wpisz aktualny kod z aplikacji.",
    "WRONG_CODE",
  );
}
