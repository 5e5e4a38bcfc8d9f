import { ApiError, errorText, isVersionConflict } from "../../core/api/apiError";
import { WriteRunner } from "../../core/loading/WriteRunner";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { Material } from "../../journal/records/recordRules";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import {
  type AiGenerationRequest,
  type AiGenerationStatus,
  type AiStatus,
  canGenerate,
  endsAttempt,
  findFinishedGeneration,
} from "../generation/materialGeneration";
import type { AssistantClient, AssistantConfig } from "../protocol/assistantClient";
import { AssistantError } from "../protocol/errors";
import type { AssistantAccess } from "../schoolAssistant";
import { TurnRunner } from "../TurnRunner";
import {
  briefText,
  type CopilotBrief,
  type CopilotSheet,
  type CopilotWork,
  consultationPrompt,
  isEdited,
  materialOf,
  numbersOf,
  requestFor,
  withConsultation,
  withPackage,
} from "./copilotWork";

export interface CopilotView extends CopilotWork {
  /** Undefined until it has loaded. */
  status?: AiStatus;
  /** Undefined unless the server has confirmed access. */
  config?: AssistantConfig;
  error: string;
  /** Why the draft was not saved. */
  saveError: string;
  /**
   * Someone else has changed or deleted the saved draft, so this text can only be saved as a copy.
   */
  needsCopy: boolean;
  isPreparing: boolean;
  isSaving: boolean;
  isRating: boolean;
  /** The teacher has confirmed that the text is correct. */
  isConfirmed: boolean;
  /** The number of proposals so far. */
  proposalCount: number;
}

/** A new draft has no version. */
export interface SaveDraftRequest {
  requestId: string;
  data: Partial<Material>;
  classId?: string;
  version?: number;
  reason?: string;
}

export interface CopilotRequests {
  loadStatus: () => Promise<AiStatus>;
  loadAccess: () => Promise<AssistantAccess>;
  findGeneration: (id: string, signal: AbortSignal) => Promise<AiGenerationStatus | undefined>;
  generate: (request: AiGenerationRequest, signal: AbortSignal) => Promise<MaterialRecord>;
  /** Creates a new draft if there is no id. */
  saveDraft: (
    id: string | undefined,
    write: SaveDraftRequest,
  ) => Promise<{ id: string; version: number }>;
}

interface CopilotRunnerOptions {
  client: Pick<AssistantClient, "config" | "chat" | "rate">;
  requests: CopilotRequests;
  work: CopilotWork;
}

const DISABLED = "Asystent jest wyłączony. Możesz przygotować materiał samodzielnie.";
const INCOMPLETE = "Propozycja jest niekompletna. Zmniejsz liczbę zadań i spróbuj ponownie.";
const CHANGED_ELSEWHERE =
  "Ktoś w międzyczasie zmienił lub usunął ten szkic w bibliotece. Twój tekst jest tu bezpieczny. Możesz zapisać go jako kopię.";
const STOPPED = "Przygotowywanie zostało przerwane. Twój wcześniejszy szkic pozostał bez zmian.";

export const canPrepare = (view: CopilotView) =>
  !view.isPreparing && !view.isSaving && (view.pending !== undefined || canSendNew(view));

/** A new request needs all of this; asking for the result of a pending one does not. */
const canSendNew = ({ brief, status, config }: CopilotView) =>
  brief.topic.trim() !== "" &&
  brief.classId !== "" &&
  (brief.mode === "complete" ? canGenerate(status) : config !== undefined);

export const canSave = ({ brief, sheet, isConfirmed, isPreparing, isSaving }: CopilotView) =>
  !isPreparing &&
  !isSaving &&
  isConfirmed &&
  sheet.title.trim() !== "" &&
  sheet.content.trim() !== "" &&
  brief.classId !== "";

/**
 * Turns a teacher's topic into a draft: requests proposals and saves the teacher's edits. A
 * proposal is either a package, which includes an answer key, or the result of a consultation, in
 * which the assistant writes only the pupils' text.
 */
export class CopilotRunner extends TurnRunner<CopilotView> {
  readonly #options: CopilotRunnerOptions;
  readonly #writer = new WriteRunner("lockUntilKnown");
  #checkCount = 0;
  /** The teacher has agreed to lose the unsaved text. */
  #mayDiscard = false;

  constructor(options: CopilotRunnerOptions) {
    super({
      ...options.work,
      error: "",
      saveError: "",
      needsCopy: false,
      isPreparing: false,
      isSaving: false,
      isRating: false,
      isConfirmed: false,
      proposalCount: 0,
    });
    this.#options = options;
    if (options.work.lostSave) this.#writer.resume(options.work.lostSave);
  }

  /** Returns the cleanup function, which aborts a running preparation but not a save. */
  readonly open = (): (() => void) => {
    void this.checkAvailability();
    return () => {
      this.#checkCount += 1;
      this.begin();
    };
  };

  readonly checkAvailability = async (): Promise<void> => {
    this.begin();
    this.#checkCount += 1;
    const thisCheck = this.#checkCount;
    const show = (change: Partial<CopilotView>) =>
      thisCheck === this.#checkCount && this.show(change);
    const { requests, client } = this.#options;
    show({ config: undefined, error: "", isPreparing: false });
    // Without the status only complete packages are unavailable, and the form explains that.
    void requests.loadStatus().then(
      (status) => show({ status }),
      () => {},
    );
    try {
      const { allowed, message } = await requests.loadAccess();
      if (!allowed) throw new Error(message || DISABLED);
      show({ config: await client.config() });
    } catch (failure) {
      show({ error: errorText(failure) });
    }
  };

  readonly changeBrief = (change: Partial<CopilotBrief>): void => {
    const needsNewConfirmation = (["type", "classId", "subject", "level"] as const).some(
      (key) => key in change,
    );
    const isConfirmed = this.view().isConfirmed && !needsNewConfirmation;
    this.show({ brief: { ...this.view().brief, ...change }, isConfirmed });
  };

  /** Corrects a number outside its limits once the user has finished typing. */
  readonly correctNumbers = (): void => {
    const { count, minutes } = numbersOf(this.view().brief);
    this.changeBrief({ count: String(count), minutes: String(minutes) });
  };

  readonly edit = (change: Partial<CopilotSheet>): void => {
    this.#mayDiscard = false;
    this.show({ sheet: { ...this.view().sheet, ...change }, isConfirmed: false });
  };

  readonly confirm = (isConfirmed: boolean): void => this.show({ isConfirmed });

  /** The next save creates another material, which may be for another class. */
  readonly copy = (): void =>
    this.show({ stored: undefined, isConfirmed: false, saveError: "", needsCopy: false });

  /** Whether closing the page now would lose text. */
  readonly hasUnsavedSheet = (): boolean => isEdited(this.view()) && !this.#mayDiscard;

  readonly allowDiscard = (): void => {
    this.#mayDiscard = true;
    // This changes the result of `unfinished`, so notify the subscribers.
    this.show({});
  };

  /** The unfinished work to restore later, if there is any. */
  readonly unfinished = (): CopilotWork | undefined => {
    const { brief, used, known, proposed, stored, pending, reply, rating, lostSave } = this.view();
    const hasUnsavedSheet = this.hasUnsavedSheet();
    if (!hasUnsavedSheet && !pending && briefText(brief) === used) return undefined;
    const sheet = hasUnsavedSheet ? this.view().sheet : known;
    return {
      brief,
      used,
      sheet,
      known,
      proposed,
      stored,
      pending,
      reply,
      rating,
      lostSave,
    };
  };

  async prepare(classes: Bootstrap["classes"]): Promise<void> {
    if (!canPrepare(this.view())) return;
    const { isCurrent, signal } = this.begin();
    this.show({
      isPreparing: true,
      error: "",
      saveError: "",
      needsCopy: false,
      isConfirmed: false,
      reply: undefined,
      rating: undefined,
    });
    try {
      const isPackage = this.view().brief.mode === "complete";
      const proposal = isPackage
        ? await this.#generate(signal)
        : await this.#consult(classes, signal);
      if (!isCurrent()) return;
      // An earlier unfinished save belongs to another material.
      this.#writer.forget();
      const preparedText = briefText(this.view().brief);
      this.show({
        ...proposal,
        used: preparedText,
        lostSave: undefined,
        proposalCount: this.view().proposalCount + 1,
      });
    } catch (failure) {
      if (isCurrent()) this.#fail(failure);
    } finally {
      if (isCurrent()) {
        this.#mayDiscard = false;
        this.show({ isPreparing: false });
      }
    }
  }

  /** Takes effect immediately. For a package, the next attempt asks the server for the result. */
  readonly stop = (): void => {
    if (!this.view().isPreparing) return;
    this.begin();
    this.#mayDiscard = false;
    this.show({ isPreparing: false, error: STOPPED });
  };

  /** Returns the material's id; undefined if it was not saved. */
  async save(): Promise<string | undefined> {
    if (!canSave(this.view())) return undefined;
    this.show({ isSaving: true, saveError: "", needsCopy: false });
    try {
      return await this.#saveDraft();
    } catch (failure) {
      const needsCopy = this.view().stored !== undefined && isChangedElsewhere(failure);
      this.show({ saveError: needsCopy ? CHANGED_ELSEWHERE : errorText(failure), needsCopy });
      return undefined;
    } finally {
      const lostSave = this.#writer.isPending ? this.#writer.operation : undefined;
      this.show({ isSaving: false, lostSave });
    }
  }

  /** Returns whether the server saved the rating. */
  async rate(rating: 1 | -1): Promise<boolean> {
    const { reply, isRating } = this.view();
    if (!reply?.requestId || isRating) return false;
    this.show({ isRating: true, error: "" });
    try {
      await this.#options.client.rate(reply.requestId, rating);
      if (this.view().reply === reply) this.show({ rating });
      return true;
    } catch (failure) {
      this.show({ error: errorText(failure) });
      return false;
    } finally {
      this.show({ isRating: false });
    }
  }

  /** First checks the result of an earlier attempt, so that nothing is generated twice. */
  async #generate(signal: AbortSignal): Promise<Partial<CopilotWork>> {
    const { requests } = this.#options;
    const request = this.view().pending ?? requestFor(this.view().brief);
    this.show({ pending: request });
    try {
      const earlier = await findFinishedGeneration(() =>
        requests.findGeneration(request.requestId, signal),
      );
      return withPackage(this.view(), earlier ?? (await requests.generate(request, signal)));
    } catch (failure) {
      const status = failure instanceof ApiError ? failure.status : undefined;
      if (status !== undefined && endsAttempt(status)) this.show({ pending: undefined });
      throw failure;
    }
  }

  async #consult(
    classes: Bootstrap["classes"],
    signal: AbortSignal,
  ): Promise<Partial<CopilotWork>> {
    const { client } = this.#options;
    const config = await client.config();
    if (!signal.aborted) this.show({ config });
    const message = consultationPrompt(this.view().brief, classes);
    // untranslated: an address.
    const reply = await client.chat({ message, context: { route: "/app/ai" } }, { signal });
    if (reply.finishReason === "length" || !reply.text.trim()) throw new Error(INCOMPLETE);
    return withConsultation(this.view(), reply);
  }

  /**
   * If the response to a save was lost, repeat the same request, even if the text has changed
   * since. Its response identifies the material, and the later changes are then saved as an update.
   */
  async #saveDraft(): Promise<string> {
    const data = materialOf(this.view());
    const { stored, brief, sheet } = this.view();
    let sent = data;
    const saved = await this.#writer.run(
      () => ({
        id: stored?.id,
        write: stored
          ? {
              version: stored.version,
              data,
              // untranslated: stored on the server.
              reason: "Nauczyciel sprawdził i dostosował propozycję do klasy.",
            }
          : { classId: brief.classId, data },
      }),
      ({ id, write, requestId }) => {
        sent = write.data;
        return this.#options.requests.saveDraft(id, { ...write, requestId });
      },
    );
    this.show({ stored: { id: saved.id, version: saved.version } });
    if (JSON.stringify(sent) !== JSON.stringify(data)) return this.#saveDraft();
    this.show({ known: sheet, used: briefText(brief) });
    return saved.id;
  }

  #fail(failure: unknown): void {
    const code = failure instanceof AssistantError ? failure.code : "";
    this.show({
      error: code === "ABORTED" ? STOPPED : errorText(failure),
      ...(code === "ASSISTANT_DISABLED" && { config: undefined }),
    });
  }
}

const isChangedElsewhere = (failure: unknown): boolean =>
  isVersionConflict(failure) || (failure instanceof ApiError && failure.status === 404);
