import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";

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
}

const ofSchools = new WeakMap<Store, Guesses>();

/** The wrong passwords and PINs of every account, wherever they were typed. */
export function secretGuesses(store: Store): Guesses {
  const guesses = ofSchools.get(store) ?? new Guesses();
  ofSchools.set(store, guesses);
  return guesses;
}
