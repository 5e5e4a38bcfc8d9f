import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { secretGuesses } from "./guesses";
import { secretMatches } from "./secrets";

/**
 * Refuses whoever sits at a signed-in device without knowing the account's password, or its PIN
 * where that may stand in. Of several secrets one has to be right. With a 403: a 401 would sign the
 * user out.
 */
export function confirmPassword(
  { store, user }: Call,
  secret: string | readonly string[],
  orPin = false,
): void {
  const hashes = [user.passwordHash, ...(orPin ? [user.pinHash] : [])];
  const isRight = () =>
    [secret].flat().some((one) => hashes.some((hash) => secretMatches(one, hash)));
  if (secretGuesses(store).check(user.id, isRight)) return;
  const message = orPin ? "Nieprawidłowe hasło lub PIN." : "Nieprawidłowe hasło.";
  throw new Refusal(403, message, "WRONG_PASSWORD");
}
