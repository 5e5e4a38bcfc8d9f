import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { secretGuesses } from "./guesses";
import { secretMatchesAsync } from "./secrets";

/**
 * Whether the user of a signed-in device knows the account's password, or its PIN where `orPin`
 * allows it. If several secrets are given, one must be right. This takes long, so call it in an
 * endpoint's `before`. Changing the password ends the session, so the result stays right.
 */
export function knowsPassword(
  { store, user }: Call,
  secrets: readonly string[],
  orPin = false,
): Promise<boolean> {
  const hashes = [user.passwordHash, ...(orPin ? [user.pinHash] : [])];
  return secretGuesses(store).checkSlowly(user.id, async () => {
    for (const secret of secrets) {
      for (const hash of hashes) if (await secretMatchesAsync(secret, hash)) return true;
    }
    return false;
  });
}

/** The status is 403, since a 401 would sign the user out. */
export const wrongPassword = (orPin = false) =>
  new Refusal(
    403,
    orPin ? "Nieprawidłowe hasło lub PIN." : "Nieprawidłowe hasło.",
    "WRONG_PASSWORD",
  );
