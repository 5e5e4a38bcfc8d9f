import { parseServerTimestamp } from "../../core/time/dates";

/**
 * In milliseconds. If the system clock and the browser's own clock drift apart by more, one of them
 * was changed or stopped.
 */
const MAX_DRIFT = 2000;

/** How far the system clock is ahead of the browser's own clock. */
const clockDifference = () => Date.now() - performance.now();

/** The milliseconds since 1970, to compare with the clock. */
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
  /** How often loading the time has failed. Each failure makes the next try later. */
  #failures = 0;
  #checksToSkip = 0;

  /** `stamp` is the server's time now; `loadTime` loads it again. */
  constructor(stamp: string, loadTime: () => Promise<string>) {
    this.#loadTime = loadTime;
    this.#set(stamp);
  }

  now = () => performance.now() + this.#offset;

  /** Uses the last time that the server sent: the device's own clock must not end an exam. */
  hasPassed = (moment: number) => this.#confirmed >= moment;

  /** Whether the device's clocks have drifted apart and the server's time could not be loaded. */
  isUnknown = () => this.#hasDrifted() && this.#failures > 0;

  /**
   * Call this every second. Loads the server's time if the device's clocks have drifted apart or
   * `moment` has come. After a failure, it skips some calls before it tries again.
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

  /** Call this when the device is online again: after a failure, the next check tries at once. */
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
