import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { secretGuesses } from "./guesses";
import { acceptedStep } from "./oneTimeCode";

/** Refuses whoever does not hold the account's authenticator; where it has none, there is no code. */
export function confirmCode(store: Store, user: User, code = ""): void {
  if (!user.mfaSecret) return;
  if (!code) throw new Refusal(403, "Podaj kod z aplikacji uwierzytelniającej.", "OTP_REQUIRED");
  let step: number | undefined;
  // Counted apart from passwords: a right one would start the count of wrong codes anew.
  const isRight = secretGuesses(store).check(`${user.id} code`, () => {
    step = acceptedStep(user.mfaSecret, code, user.mfaStep);
    return step !== undefined;
  });
  if (!isRight || step === undefined) {
    throw new Refusal(
      403,
      "Kod jest nieprawidłowy lub został już użyty. Wpisz aktualny kod z aplikacji.",
      "WRONG_CODE",
    );
  }
  store.people.saveUser({ ...user, mfaStep: step });
}
