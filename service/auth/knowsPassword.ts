import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { secretGuesses } from "./guesses";
import { secretMatches } from "./secrets";

/**
 * Rejects a user of a signed-in device who doesn't know the account's password, or its PIN where
 * `orPin` allows it. If several secrets are given, one must be right. The status is 403, since a
 * 401 would sign the user out.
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
