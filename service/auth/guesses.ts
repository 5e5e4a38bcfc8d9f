import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

const ALLOWED = 10;
const WINDOW = 15 * 60_000;

/** Counts wrong tries for one account, so that a PIN or code cannot be found by trying them all. */
export class Guesses {
  readonly #wrong = new Map<string, { count: number; until: number }>();

  /** Runs the check; after too many wrong ones it refuses to run any for a while. */
  check(account: string, isRight: () => boolean): boolean {
    const now = Date.now();
    for (const [key, { until }] of this.#wrong) if (until <= now) this.#wrong.delete(key);
    const earlier = this.#wrong.get(account);
    if (earlier && earlier.count >= ALLOWED) {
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

  /** To be called when the account gets a new secret: wrong tries of the old one don't count. */
  forget(account: string): void {
    this.#wrong.delete(account);
  }
}

const ofSchools = new WeakMap<Store, Guesses>();

/** The wrong passwords and PINs of every account, wherever they were typed. */
export function secretGuesses(store: Store): Guesses {
  const guesses = ofSchools.get(store) ?? new Guesses();
  ofSchools.set(store, guesses);
  return guesses;
}

/**
 * What the tries to sign in are counted by: the account, or what was typed where there is none. The
 * same differences are ignored as when an account is looked up, or they would tell that it exists.
 */
export function accountKey(user: User | undefined, schoolCode: string, name: string): string {
  const typed = `${schoolCode.trim()}:${name.trim()}`;
  // Only A to Z, as the database does: "K", the sign for kelvin, is no "k" there.
  return user?.id ?? typed.replace(/[A-Z]/g, (letter) => letter.toLowerCase());
}
