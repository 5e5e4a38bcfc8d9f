import { parseServerTimestamp } from "../../core/time/dates";

/** In milliseconds. Even in the longest exam, the device's two clocks drift apart by less. */
const MAX_DRIFT = 2000;

/** How far the system clock is ahead of the browser's own clock. */
const clockDifference = () => Date.now() - performance.now();

export const parseServerTime = (stamp: string) => Date.parse(parseServerTimestamp(stamp));

/**
 * The server's time on a pupil's device. The user may change the system clock during an exam, and
 * the browser's own clock may stop while the device sleeps. If the difference between the two has
 * changed, the time must be loaded from the server again.
 */
export class ServerClock {
  readonly #loadTime: () => Promise<string>;
  #confirmed = 0;
  #offset = 0;
  #difference = 0;
  #isLoading = false;
  /** How often loading the time has failed. Each failure makes the next pause longer. */
  #failures = 0;
  #checksToSkip = 0;

  /** `stamp` is the server's time now; `loadTime` loads it again. */
  constructor(stamp: string, loadTime: () => Promise<string>) {
    this.#loadTime = loadTime;
    this.#set(stamp);
  }

  now = () => performance.now() + this.#offset;

  /** By the last time that the server sent: the device's own time must not end an exam. */
  hasPassed = (moment: number) => this.#confirmed >= moment;

  /** Whether the device's clocks disagree and the server's time could not be loaded. */
  isUnknown = () => this.#hasDrifted() && this.#failures > 0;

  /**
   * Call this every second. Loads the server's time if the clocks disagree or `moment` has come.
   */
  async check(moment: number): Promise<void> {
    const isDue = this.#hasDrifted() || (this.now() >= moment && !this.hasPassed(moment));
    if (!isDue || this.#isLoading || this.#checksToSkip-- > 0) return;
    this.#isLoading = true;
    try {
      this.#set(await this.#loadTime());
    } catch {
      this.#failures += 1;
      this.#checksToSkip = this.#failures;
    } finally {
      this.#isLoading = false;
    }
  }

  /** Call this when the device is online again, so that the next check loads the time. */
  resetDelay(): void {
    this.#checksToSkip = 0;
  }

  #set(stamp: string): void {
    this.#confirmed = parseServerTime(stamp);
    this.#offset = this.#confirmed - performance.now();
    this.#difference = clockDifference();
    this.#failures = 0;
    this.#checksToSkip = 0;
  }

  #hasDrifted = () => Math.abs(clockDifference() - this.#difference) >= MAX_DRIFT;
}
