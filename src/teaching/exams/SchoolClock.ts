import { parseServerTimestamp } from "../../core/time/dates";

/** The device's clocks drift by less in the longest exam. */
const TOLERANCE = 2000;

const gapOfClocks = () => Date.now() - performance.now();

export const momentOf = (stamp: string) => Date.parse(parseServerTimestamp(stamp));

/**
 * The school's time on a pupil's device. Its clock may be set in the middle of an exam, and the one
 * that nobody sets may stand still while the device sleeps: once they part, only the school knows.
 */
export class SchoolClock {
  readonly #ask: () => Promise<string>;
  #told = 0;
  #ahead = 0;
  #gap = 0;
  #isAsking = false;
  /** How often the school was asked in vain, and how many checks pass until it is asked again. */
  #failures = 0;
  #wait = 0;

  /** `stamp` is the school's time now; `ask` brings another one. */
  constructor(stamp: string, ask: () => Promise<string>) {
    this.#ask = ask;
    this.#set(stamp);
  }

  now = () => performance.now() + this.#ahead;

  /** Whether the school itself has said so; what the device believes ends nobody's work. */
  hasPassed = (moment: number) => this.#told >= moment;

  /** The device's clocks have parted, and the school could not be asked. */
  isLost = () => this.#isDoubtful() && this.#failures > 0;

  /** To be called every second. Asks the school when the clocks have parted or `moment` has come. */
  async check(moment: number): Promise<void> {
    const isDue = this.#isDoubtful() || (this.now() >= moment && !this.hasPassed(moment));
    if (!isDue || this.#isAsking || this.#wait-- > 0) return;
    this.#isAsking = true;
    try {
      this.#set(await this.#ask());
    } catch {
      this.#failures += 1;
      this.#wait = this.#failures;
    } finally {
      this.#isAsking = false;
    }
  }

  /** The device is connected again: the next check need not wait. */
  hurry(): void {
    this.#wait = 0;
  }

  #set(stamp: string): void {
    this.#told = momentOf(stamp);
    this.#ahead = this.#told - performance.now();
    this.#gap = gapOfClocks();
    this.#failures = 0;
    this.#wait = 0;
  }

  #isDoubtful = () => Math.abs(gapOfClocks() - this.#gap) >= TOLERANCE;
}
