import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

const MAX_WRONG = 10;
const WINDOW = 15 * 60_000;

/**
 * Counts the wrong tries for each account, so that nobody can find a PIN or code by trying them
 * all.
 */
class Guesses {
  readonly #wrong = new Map<string, { count: number; until: number }>();

  /** Runs the check. After too many wrong tries, it throws for a while without running it. */
  check(account: string, isRight: () => boolean): boolean {
    const now = Date.now();
    for (const [key, { until }] of this.#wrong) if (until <= now) this.#wrong.delete(key);
    const earlier = this.#wrong.get(account);
    if (earlier && earlier.count >= MAX_WRONG) {
      throw new Refusal(
        429,
        "Zbyt wiele nieudanych prób. Odczekaj kwadrans i spróbuj ponownie.",
        "TOO_MANY_TRIES",
      );
    }
    const right = isRight();
    if (right) this.#wrong.delete(account);
    else this.#wrong.set(account, { count: (earlier?.count ?? 0) + 1, until: now + WINDOW });
    return right;
  }

  /** Call this when the account gets a new secret: wrong tries for the old one no longer count. */
  forget(account: string): void {
    this.#wrong.delete(account);
  }
}

const guessesByStore = new WeakMap<Store, Guesses>();

/** Returns the store's counter of wrong passwords, PINs and one-time codes from all screens. */
export function secretGuesses(store: Store): Guesses {
  const guesses = guessesByStore.get(store) ?? new Guesses();
  guessesByStore.set(store, guesses);
  return guesses;
}

/**
 * The key under which tries to sign in are counted: the account, or the typed text if there is
 * none. Case and spaces are ignored exactly as when an account is looked up. Otherwise, the count
 * would tell whether the account exists.
 */
export function accountKey(user: User | undefined, schoolCode: string, login: string): string {
  const typed = `${schoolCode.trim()}:${login.trim()}`;
  // Only A to Z, as in the database, for which "Ł" and "ł" are different letters.
  return user?.id ?? typed.replace(/[A-Z]/g, (letter) => letter.toLowerCase());
}
