import { type Conflict, type ConflictSide, isUndecided } from "./conflict";

/** Compares the user's unsent input with what others have saved meanwhile. */
export class Comparison {
  readonly #bases: Map<string, string>;
  readonly #isActive: boolean;
  #conflicts: readonly Conflict[] = [];

  /**
   * `bases` has the server's value of each changed field, from before the change. Without
   * `isActive`, unsent values always replace the server's, and there are no conflicts.
   */
  constructor(bases: Map<string, string>, isActive: boolean) {
    this.#bases = bases;
    this.#isActive = isActive;
  }

  get conflicts(): readonly Conflict[] {
    return this.#conflicts;
  }

  /** The user has not changed this value, so the server's newer one may replace it. */
  isUnchanged = (name: string, value: string) => this.#isActive && this.#bases.get(name) === value;

  /**
   * Call this when an unsent value replaces the server's. There is a conflict only if the server's
   * value has changed, too.
   */
  add(conflict: Conflict): void {
    const { name, mine, theirs } = conflict;
    const base = this.#bases.get(name) ?? theirs;
    if (!this.#isActive || base === theirs || mine === theirs) this.#bases.set(name, theirs);
    else this.#conflicts = [...this.#conflicts.filter((one) => one.name !== name), conflict];
  }

  /**
   * Returns the chosen side's value. `typed` is the field's current value: the conflict keeps it,
   * so that the user can switch back.
   */
  choose(name: string, side: ConflictSide, typed: string | undefined): string | undefined {
    const conflict = this.#conflicts.find((one) => one.name === name);
    if (!conflict) return undefined;
    const shown = conflict.chosen ?? "mine";
    const chosen = { ...conflict, [shown]: typed ?? conflict[shown], chosen: side };
    this.#conflicts = this.#conflicts.map((one) => (one === conflict ? chosen : one));
    // The user has seen the server's value, so it is no conflict when the form opens again.
    if (isUndecided(conflict)) this.#bases.set(name, conflict.theirs);
    return chosen[side];
  }

  clear(): void {
    this.#bases.clear();
    this.#conflicts = [];
  }
}
