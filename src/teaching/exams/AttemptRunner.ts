import { ApiError, errorText } from "../../core/api/apiError";
import { hasSameValues } from "../../core/forms/hasSameValues";
import { Listeners } from "../../core/Listeners";
import type { ExamAnswers, ExamAttempt } from "./exam";
import { parseServerTime, type ServerClock } from "./ServerClock";

/** One save. It is repeated unchanged until the server has confirmed it. */
export interface SaveRequest {
  requestId: string;
  version: number;
  answers: ExamAnswers;
  submit: boolean;
}

/** Answers that the server has not confirmed yet. */
export interface UnsentAnswers {
  answers: ExamAnswers;
  /** The version of the attempt that the answers were based on. */
  version: number;
  /** Whether the pupil chose answers here that the server has not confirmed. */
  isChanged: boolean;
  pending?: SaveRequest;
  isSubmitRequested: boolean;
  /** The attempt was closed, so nothing can be sent any more. */
  isClosed: boolean;
}

/** `conflict`: another tab or device has saved answers that a save from here would overwrite. */
export type SaveState = "saved" | "dirty" | "saving" | "failed" | "conflict" | "submitted";

interface RunnerView {
  answers: ExamAnswers;
  saveState: SaveState;
  error: string;
  isSaving: boolean;
  secondsLeft: number;
  /** The device's clock may be wrong, and the server's time could not be loaded. */
  isTimeUnknown: boolean;
  /** The pupil can't choose answers any more, since they would be lost. */
  isLocked: boolean;
}

interface RunnerOptions {
  attempt: ExamAttempt;
  /** As saved on the server. */
  answers: ExamAnswers;
  clock: ServerClock;
  /**
   * What an earlier runner of the same attempt could not save, for example because the session
   * ended.
   */
  unsent?: UnsentAnswers;
  save: (request: SaveRequest) => Promise<{ attempt: ExamAttempt }>;
  /** Loads the answers that are saved on the server now. */
  loadAnswers: () => Promise<ExamAnswers>;
  onUnsent?: (unsent: UnsentAnswers | undefined) => void;
  /**
   * Called when the server has closed the attempt, whether the pupil handed it in or the time was
   * over.
   */
  onFinished: () => void;
}

const DEBOUNCE = 900;
const NEXT_SAVE_DELAY = 350;
/** After the deadline, each failure makes the pause before the next try longer by this much. */
const LATE_RETRY_STEP = 1000;

const toJson = (answers: ExamAnswers) => JSON.stringify(answers);

/** Whether the same request may succeed later. */
const canRetry = (status: number | undefined) =>
  status === undefined || status === 408 || status === 429 || status >= 500;

/** A pupil's running attempt: counts down the time, saves the answers and hands them in. */
export class AttemptRunner {
  readonly #options: RunnerOptions;
  #attempt: ExamAttempt;
  #answers: ExamAnswers;
  /** The answers that the server has confirmed, as JSON. */
  #confirmed: string;
  #pending: SaveRequest | undefined;
  #isSubmitRequested: boolean;
  #isInFlight = false;
  #isTimeOver = false;
  /** How often saving the last answers has failed since the time ended. */
  #lateFailures = 0;
  #saveState: SaveState;
  #error = "";
  #secondsLeft = 0;

  #isActive = false;
  #saveTimer: ReturnType<typeof setTimeout> | undefined;
  #ticker: ReturnType<typeof setInterval> | undefined;
  readonly #listeners = new Listeners();
  #view: RunnerView;

  constructor(options: RunnerOptions) {
    const { attempt, answers, unsent } = options;
    this.#options = options;
    this.#attempt = unsent ? { ...attempt, version: unsent.version } : attempt;
    this.#answers = unsent?.answers ?? answers;
    this.#confirmed = toJson(answers);
    this.#pending = unsent?.pending;
    this.#isSubmitRequested = unsent?.isSubmitRequested ?? false;
    this.#saveState = unsent ? "dirty" : "saved";
    this.#secondsLeft = this.#countSeconds();
    this.#view = this.#createView();
  }

  /** Returns the function that ends the run. Responses that arrive later change nothing. */
  readonly run = (): (() => void) => {
    this.#isActive = true;
    this.#saveLater(DEBOUNCE);
    this.#tick();
    this.#ticker = setInterval(() => this.#tick(), 1000);
    return () => {
      this.#isActive = false;
      clearTimeout(this.#saveTimer);
      clearInterval(this.#ticker);
    };
  };

  readonly view = () => this.#view;

  readonly subscribe = this.#listeners.listen;

  choose(questionId: string, option: number): void {
    if (this.#isLocked()) return;
    this.#answers = { ...this.#answers, [questionId]: option };
    this.#saveState = "dirty";
    this.#saveLater(DEBOUNCE);
    this.#publish();
  }

  /** Sends unsent answers. A failed save is first repeated unchanged. */
  readonly save = (): void => void this.#save();

  /** Call this when the device is online again. */
  readonly resume = (): void => {
    this.#options.clock.resetDelay();
    if (this.#lateFailures) this.save();
  };

  /** Call this with the server's newest attempt: another tab or device may have saved answers. */
  checkVersion({ version }: ExamAttempt): void {
    // Unsent answers need no check here: saving them will reveal the newer version.
    if (version <= this.#attempt.version || this.#isInFlight || this.#unsent()) return;
    this.#saveState = "conflict";
    this.#publish();
  }

  handIn(): void {
    this.#isSubmitRequested = true;
    this.#publish();
    void this.#save();
  }

  async #save(): Promise<void> {
    if (!this.#isActive || this.#isInFlight || !this.#canSave()) return;
    const isRepeated = this.#pending !== undefined;
    this.#pending ??= this.#nextRequest();
    const sent = this.#pending;
    if (!sent) {
      // The pupil has returned to the saved answers.
      this.#saveState = "saved";
      this.#publish();
      return;
    }
    this.#isInFlight = true;
    this.#saveState = "saving";
    this.#error = "";
    this.#publish();
    try {
      const { attempt } = await this.#options.save(sent);
      const isReplaced = isRepeated && (await this.#isReplaced(sent, attempt));
      if (this.#isActive) this.#confirm(sent, attempt, isReplaced);
    } catch (failure) {
      if (this.#isActive) this.#fail(failure);
    } finally {
      this.#isInFlight = false;
      if (this.#isActive) this.#publish();
    }
  }

  #nextRequest(): SaveRequest | undefined {
    const submit = this.#isSubmitRequested;
    if (!submit && toJson(this.#answers) === this.#confirmed) return undefined;
    this.#isSubmitRequested = false;
    const { version } = this.#attempt;
    return { requestId: crypto.randomUUID(), version, answers: this.#answers, submit };
  }

  /** Whether an earlier try did arrive, but newer answers have replaced it since. */
  async #isReplaced(sent: SaveRequest, { status, version }: ExamAttempt): Promise<boolean> {
    if (status !== "RUNNING" || version <= sent.version + 1) return false;
    // With some servers, a single save raises the version by more than one.
    const saved = await this.#options.loadAnswers();
    return !hasSameValues(sent.answers, saved, Object.keys({ ...saved, ...sent.answers }));
  }

  #confirm(sent: SaveRequest, attempt: ExamAttempt, isReplaced: boolean): void {
    if (isReplaced) {
      this.#saveState = "conflict";
      return;
    }
    this.#attempt = attempt;
    if (attempt.status !== "RUNNING") {
      // Keep the unsent answers: the result card compares them with the closed attempt, to tell the
      // pupil if some came too late.
      this.#saveState = "submitted";
      this.#options.onFinished();
      return;
    }
    this.#pending = undefined;
    this.#lateFailures = 0;
    this.#confirmed = toJson(sent.answers);
    const isSaved = toJson(this.#answers) === this.#confirmed;
    this.#saveState = isSaved ? "saved" : "dirty";
    if (!isSaved || this.#isSubmitRequested) this.#saveLater(NEXT_SAVE_DELAY);
  }

  #fail(failure: unknown): void {
    const { status, code } = failure instanceof ApiError ? failure : {};
    // Without this code, the save may still succeed later, so the pupil can repeat it.
    this.#saveState = code?.includes("CONFLICT") ? "conflict" : "failed";
    this.#error = errorText(failure);
    // For one more minute the server accepts answers that were chosen in time.
    if (this.#secondsLeft > 0 || !canRetry(status)) return;
    this.#lateFailures += 1;
    this.#saveLater(this.#lateFailures * LATE_RETRY_STEP);
  }

  #saveLater(wait: number): void {
    clearTimeout(this.#saveTimer);
    this.#saveTimer = setTimeout(this.save, wait);
  }

  #tick(): void {
    const { clock } = this.#options;
    const deadline = parseServerTime(this.#attempt.deadline);
    const hadTime = this.#secondsLeft > 0;
    this.#secondsLeft = this.#countSeconds();
    if (clock.hasPassed(deadline) && !this.#isTimeOver) {
      this.#isTimeOver = true;
      this.handIn();
      return;
    }
    // Send the last answers at once, before the server confirms that the time is over.
    if (hadTime && this.#secondsLeft === 0) this.save();
    void clock.check(deadline);
    this.#updateView();
  }

  #countSeconds(): number {
    const left = parseServerTime(this.#attempt.deadline) - this.#options.clock.now();
    return Math.max(0, Math.ceil(left / 1000));
  }

  #canSave = () => this.#attempt.status === "RUNNING" && this.#saveState !== "conflict";

  #isLocked(): boolean {
    const isHandedIn = this.#isSubmitRequested || this.#pending?.submit === true;
    return isHandedIn || this.#secondsLeft === 0 || !this.#canSave();
  }

  #unsent(): UnsentAnswers | undefined {
    const isChanged = toJson(this.#answers) !== this.#confirmed;
    if (!isChanged && !this.#pending && !this.#isSubmitRequested) return undefined;
    return {
      answers: this.#answers,
      isChanged,
      version: this.#attempt.version,
      pending: this.#pending,
      isSubmitRequested: this.#isSubmitRequested,
      isClosed: this.#attempt.status !== "RUNNING",
    };
  }

  readonly #createView = (): RunnerView => ({
    answers: this.#answers,
    saveState: this.#saveState,
    error: this.#error,
    isSaving: this.#isInFlight,
    secondsLeft: this.#secondsLeft,
    isTimeUnknown: this.#options.clock.isUnknown(),
    isLocked: this.#isLocked(),
  });

  #publish(): void {
    this.#options.onUnsent?.(this.#unsent());
    this.#updateView();
  }

  #updateView(): void {
    this.#view = this.#createView();
    this.#listeners.notify();
  }
}
