import { parseServerTimestamp } from "../../core/time/dates";

/** Even in the longest exam, the device's clocks drift apart by less than this. */
const TOLERANCE = 2000;

const gapOfClocks = () => Date.now() - performance.now();

export const momentOf = (stamp: string) => Date.parse(parseServerTimestamp(stamp));

/**
 * The server's time on a pupil's device. The user may change the system clock during an exam, and
 * the browser's other clock may stop while the device sleeps. Once the two disagree, only the
 * server knows the time.
 */
export class SchoolClock {
  readonly #ask: () => Promise<string>;
  #told = 0;
  #ahead = 0;
  #gap = 0;
  #isAsking = false;
  /**
   * How often loading the server's time has failed, and how many checks to skip before the next
   * try.
   */
  #failures = 0;
  #wait = 0;

  /** `stamp` is the server's time now; `ask` loads it again. */
  constructor(stamp: string, ask: () => Promise<string>) {
    this.#ask = ask;
    this.#set(stamp);
  }

  now = () => performance.now() + this.#ahead;

  /** Whether the server itself has confirmed it: the device's own time must not end an exam. */
  hasPassed = (moment: number) => this.#told >= moment;

  /** The device's clocks disagree, and the server's time could not be loaded. */
  isLost = () => this.#isDoubtful() && this.#failures > 0;

  /**
   * Call this every second. Loads the server's time if the clocks disagree or `moment` has come.
   */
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

  /** The device is online again: the next check may load the time at once. */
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
