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
  /** The last slow check of each account. */
  readonly #running = new Map<string, Promise<boolean>>();

  /** Runs the check. After too many wrong tries, it throws for a while without running it. */
  check(account: string, isRight: () => boolean): boolean {
    this.#refuseBlocked(account);
    return this.#count(account, isRight());
  }

  /**
   * Does the same with a slow check. Checks of the same account run one after another: otherwise,
   * many tries at the same time would exceed the limit.
   */
  async checkSlowly(account: string, isRight: () => Promise<boolean>): Promise<boolean> {
    const earlier = this.#running.get(account);
    const check = async () => {
      await earlier?.catch(() => {});
      this.#refuseBlocked(account);
      return this.#count(account, await isRight());
    };
    const running = check();
    this.#running.set(account, running);
    try {
      return await running;
    } finally {
      if (this.#running.get(account) === running) this.#running.delete(account);
    }
  }

  /** Call this when the account gets a new secret: wrong tries for the old one no longer count. */
  forget(account: string): void {
    this.#wrong.delete(account);
  }

  #refuseBlocked(account: string): void {
    const now = Date.now();
    for (const [key, { until }] of this.#wrong) if (until <= now) this.#wrong.delete(key);
    if ((this.#wrong.get(account)?.count ?? 0) < MAX_WRONG) return;
    throw new Refusal(
      429,
      "Zbyt wiele nieudanych prób. Odczekaj kwadrans i spróbuj ponownie.",
      "TOO_MANY_TRIES",
    );
  }

  #count(account: string, isRight: boolean): boolean {
    const count = (this.#wrong.get(account)?.count ?? 0) + 1;
    if (isRight) this.#wrong.delete(account);
    else this.#wrong.set(account, { count, until: Date.now() + WINDOW });
    return isRight;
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

/**
 * The key under which wrong PINs of an account are counted. Otherwise, a classmate who knows the
 * pupil's e-mail could block the PIN, too, by typing wrong passwords.
 */
export const pinKey = (account: string): string => `${account} pin`;
