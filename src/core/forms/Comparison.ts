import { type Clash, type ClashSide, isUndecided } from "./clash";

/** Compares what the user typed with what others have saved since the form was opened first. */
export class Comparison {
  readonly #bases: Map<string, string>;
  readonly #isOn: boolean;
  #clashes: readonly Clash[] = [];

  /** `bases` has the server's value of each changed field, from before the change. */
  constructor(bases: Map<string, string>, isOn: boolean) {
    this.#bases = bases;
    this.#isOn = isOn;
  }

  get clashes(): readonly Clash[] {
    return this.#clashes;
  }

  /** The user has not changed this value, so the server's newer one may replace it. */
  isUnchanged = (name: string, value: string) => this.#isOn && this.#bases.get(name) === value;

  /** A value that was kept takes the place of the server's. Both may have changed since the base. */
  add(clash: Clash): void {
    const { name, mine, theirs } = clash;
    const base = this.#bases.get(name) ?? theirs;
    if (!this.#isOn || base === theirs || mine === theirs) this.#bases.set(name, theirs);
    else this.#clashes = [...this.#clashes.filter((one) => one.name !== name), clash];
  }

  /** Returns the chosen side's value. What was typed into the other one stays with the clash. */
  choose(name: string, side: ClashSide, typed: string | undefined): string | undefined {
    const clash = this.#clashes.find((one) => one.name === name);
    if (!clash) return undefined;
    const shown = clash.chosen ?? "mine";
    const chosen = { ...clash, [shown]: typed ?? clash[shown], chosen: side };
    this.#clashes = this.#clashes.map((one) => (one === clash ? chosen : one));
    if (isUndecided(clash)) this.#bases.set(name, clash.theirs);
    return chosen[side];
  }

  clear(): void {
    this.#bases.clear();
    this.#clashes = [];
  }
}
