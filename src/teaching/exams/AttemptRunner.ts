import { errorText } from "../../core/api/apiError";
import type { ExamAnswers, ExamAttempt } from "./exam";

/** One save, sent unchanged until the school has answered it. */
export interface SaveRequest {
  requestId: string;
  version: number;
  answers: ExamAnswers;
  submit: boolean;
}

/** What the school has not confirmed yet. */
export interface UnsentAnswers {
  answers: ExamAnswers;
  pending?: SaveRequest;
  isSubmitRequested: boolean;
  /** The work was closed: nothing can be sent any more. */
  isClosed: boolean;
}

export type SaveState = "saved" | "dirty" | "saving" | "failed" | "submitted";

interface RunnerView {
  answers: ExamAnswers;
  saveState: SaveState;
  error: string;
  /** A save is on its way. */
  isSaving: boolean;
  secondsLeft: number;
  /** The time is over, or the work is being handed in: what is chosen now would be lost. */
  isLocked: boolean;
}

interface RunnerStart {
  attempt: ExamAttempt;
  /** As the school has them. */
  answers: ExamAnswers;
  /** How many milliseconds the school's clock is ahead of the device's. */
  clockOffset: number;
  /** What an earlier runner of the same attempt has left behind, such as at the end of a sign-in. */
  unsent?: UnsentAnswers;
  save: (request: SaveRequest) => Promise<{ attempt: ExamAttempt }>;
  onUnsent?: (unsent: UnsentAnswers | undefined) => void;
  /** The school has closed the attempt, by the pupil's wish or its own. */
  onFinished: () => void;
}

const DEBOUNCE = 900;
const FOLLOW_UP = 350;

const textOf = (answers: ExamAnswers) => JSON.stringify(answers);

/** A pupil's running attempt: counts the time, saves what is chosen, hands the work in. */
export class AttemptRunner {
  readonly #start: RunnerStart;
  #attempt: ExamAttempt;
  #answers: ExamAnswers;
  /** The text of the answers that the school has confirmed. */
  #confirmed: string;
  #pending: SaveRequest | undefined;
  #isSubmitRequested: boolean;
  #isInFlight = false;
  #isTimeOver = false;
  #saveState: SaveState;
  #error = "";
  #secondsLeft = 0;

  #isShown = false;
  #saveTimer: ReturnType<typeof setTimeout> | undefined;
  #clock: ReturnType<typeof setInterval> | undefined;
  readonly #followers = new Set<() => void>();
  #view: RunnerView;

  constructor(start: RunnerStart) {
    const { attempt, answers, unsent } = start;
    this.#start = start;
    this.#attempt = attempt;
    this.#answers = unsent?.answers ?? answers;
    this.#confirmed = textOf(answers);
    this.#pending = unsent?.pending;
    this.#isSubmitRequested = unsent?.isSubmitRequested ?? false;
    this.#saveState = unsent ? "dirty" : "saved";
    this.#secondsLeft = this.#countSeconds();
    this.#view = this.#draw();
  }

  /** Answers the operation that ends the run; an answer still on its way then changes nothing. */
  readonly run = (): (() => void) => {
    this.#isShown = true;
    this.#saveLater(DEBOUNCE);
    this.#tick();
    this.#clock = setInterval(() => this.#tick(), 1000);
    return () => {
      this.#isShown = false;
      clearTimeout(this.#saveTimer);
      clearInterval(this.#clock);
    };
  };

  readonly view = () => this.#view;

  readonly follow = (tell: () => void): (() => void) => {
    this.#followers.add(tell);
    return () => this.#followers.delete(tell);
  };

  choose(questionId: string, option: number): void {
    if (this.#isLocked()) return;
    this.#answers = { ...this.#answers, [questionId]: option };
    this.#saveState = "dirty";
    this.#saveLater(DEBOUNCE);
    this.#changed();
  }

  /** Sends what waits, a failed save first and as it was. */
  readonly save = (): void => void this.#save();

  handIn(): void {
    this.#isSubmitRequested = true;
    this.#changed();
    void this.#save();
  }

  async #save(): Promise<void> {
    if (!this.#isShown || this.#isInFlight || this.#attempt.status !== "RUNNING") return;
    this.#pending ??= this.#nextRequest();
    const sent = this.#pending;
    if (!sent) return;
    this.#isInFlight = true;
    this.#saveState = "saving";
    this.#error = "";
    this.#changed();
    try {
      const { attempt } = await this.#start.save(sent);
      if (this.#isShown) this.#confirm(sent, attempt);
    } catch (failure) {
      this.#saveState = "failed";
      this.#error = errorText(failure);
    } finally {
      this.#isInFlight = false;
      if (this.#isShown) this.#changed();
    }
  }

  #nextRequest(): SaveRequest | undefined {
    const submit = this.#isSubmitRequested;
    if (!submit && textOf(this.#answers) === this.#confirmed) return undefined;
    this.#isSubmitRequested = false;
    const { version } = this.#attempt;
    return { requestId: crypto.randomUUID(), version, answers: this.#answers, submit };
  }

  #confirm(sent: SaveRequest, attempt: ExamAttempt): void {
    this.#attempt = attempt;
    if (attempt.status === "SUBMITTED") {
      // Whether the last answers were in time, the closed work itself tells.
      this.#saveState = "submitted";
      this.#start.onFinished();
      return;
    }
    this.#pending = undefined;
    this.#confirmed = textOf(sent.answers);
    const isSaved = textOf(this.#answers) === this.#confirmed;
    this.#saveState = isSaved ? "saved" : "dirty";
    if (!isSaved || this.#isSubmitRequested) this.#saveLater(FOLLOW_UP);
  }

  #saveLater(wait: number): void {
    clearTimeout(this.#saveTimer);
    this.#saveTimer = setTimeout(this.save, wait);
  }

  #tick(): void {
    this.#secondsLeft = this.#countSeconds();
    if (this.#secondsLeft === 0 && !this.#isTimeOver) {
      this.#isTimeOver = true;
      this.handIn();
    } else this.#show();
  }

  #countSeconds(): number {
    const now = Date.now() + this.#start.clockOffset;
    return Math.max(0, Math.ceil((Date.parse(this.#attempt.deadline) - now) / 1000));
  }

  #isLocked(): boolean {
    const isHandedIn = this.#isSubmitRequested || this.#pending?.submit === true;
    return isHandedIn || this.#secondsLeft === 0 || this.#attempt.status !== "RUNNING";
  }

  #unsent(): UnsentAnswers | undefined {
    const isSent = !this.#pending && textOf(this.#answers) === this.#confirmed;
    if (isSent && !this.#isSubmitRequested) return undefined;
    return {
      answers: this.#answers,
      pending: this.#pending,
      isSubmitRequested: this.#isSubmitRequested,
      isClosed: this.#attempt.status !== "RUNNING",
    };
  }

  readonly #draw = (): RunnerView => ({
    answers: this.#answers,
    saveState: this.#saveState,
    error: this.#error,
    isSaving: this.#isInFlight,
    secondsLeft: this.#secondsLeft,
    isLocked: this.#isLocked(),
  });

  #changed(): void {
    this.#start.onUnsent?.(this.#unsent());
    this.#show();
  }

  #show(): void {
    this.#view = this.#draw();
    for (const tell of this.#followers) tell();
  }
}
