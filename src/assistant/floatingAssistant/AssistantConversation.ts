import { isObject } from "../../core/isObject";
import { unlessAborted } from "../../core/loading/unlessAborted";
import { cutText } from "../../core/text/cutText";
import { isUuid } from "../../core/text/uuid";
import type {
  AssistantActionResult,
  AssistantClient,
  AssistantReportInput,
} from "../protocol/assistantClient";
import type { AssistantActionCall } from "../protocol/checks";
import { AssistantError, assistantErrorCode, isConversationGone } from "../protocol/errors";
import { assistantLimits } from "../protocol/limits";
import { assistantMessages } from "../protocol/messages";
import type { AssistantChatResult } from "../protocol/readAssistantStream";
import { AssistantSettings } from "./AssistantSettings";
import { type AssistantStore, actionCallLabel, actionDeclarations } from "./pageActions";
import { collectPageContext } from "./pageContext";
import type { ReadAloud } from "./speech/ReadAloud";
import {
  type AssistantHistoryEntry,
  historyLength,
  readConversation,
  writeConversation,
} from "./storedConversation";
import { elementTexts as texts } from "./texts";

export interface AssistantBubble {
  kind: "user" | "assistant" | "note" | "error";
  text: string;
  isWriting?: boolean;
  /** What is stored for this tab, so that the message is still there after a reload. */
  entry?: AssistantHistoryEntry;
}

/** Asks for the user's permission before the page runs an action. */
export interface ActionCard {
  kind: "ask";
  label: string;
  /** Undefined until the user has answered. */
  isAllowed?: boolean;
  answer: (isAllowed: boolean) => void;
}

interface ConversationOptions {
  client: Pick<AssistantClient, "config" | "chat" | "rate" | "report">;
  storageKey: string;
  store: AssistantStore;
  voice: Pick<ReadAloud, "beginQuestion" | "startFeed" | "stop">;
  /** Called when the visible content has changed. */
  onChange: () => void;
}

/** The message to show for any error. */
export function assistantErrorText(failure: unknown): string {
  if (!(failure instanceof AssistantError)) return assistantMessages.generic;
  if (failure.code === "ASSISTANT_DISABLED") return assistantMessages.ASSISTANT_DISABLED;
  return failure.message || assistantMessages.generic;
}

/**
 * One user's conversation at one endpoint. `startOver` and `end` discard a pending response. After
 * `end`, no questions are sent and nothing is stored.
 */
export class AssistantConversation {
  readonly settings: AssistantSettings;
  /** The question whose answer was lost, wholly or in part, when the page was reloaded. */
  readonly lostQuestion: string | undefined;
  items: readonly (AssistantBubble | ActionCard)[] = [];
  busy: "reply" | "action" | undefined;

  readonly #options: ConversationOptions;
  #conversationId: string | undefined;
  #history: AssistantHistoryEntry[] = [];
  #pendingResults: AssistantActionResult[] = [];
  /** Number of automatic follow-up turns since the last question. */
  #followUps = 0;
  /** Aborted by `startOver` and `end`. */
  #lifetime = new AbortController();
  #turn: AbortController | undefined;
  #card: ActionCard | undefined;
  #isOver = false;

  constructor(options: ConversationOptions) {
    this.#options = options;
    this.settings = new AssistantSettings(options.client, this.#changed);
    const { conversationId, history } = readConversation(options.storageKey);
    this.#conversationId = conversationId;
    this.#history = history;
    this.items = history.map((entry) => ({ kind: entry.role, text: entry.text, entry }));
    const last = history.at(-1);
    const isLost = last?.role === "user" ? !last.isStopped : last?.isIncomplete;
    if (!isLost) return;
    this.lostQuestion = history.findLast(({ role }) => role === "user")?.text;
    this.fail(assistantMessages.interrupted);
  }

  /**
   * Resolves when the question and all its follow-up turns are done. Returns undefined if it can't
   * be sent now.
   */
  send(text: string): Promise<void> | undefined {
    const message = text.trim();
    if (!message || this.busy || this.settings.isDisabled || this.#isOver) return undefined;
    if (message.length > assistantLimits.message) {
      this.fail(texts.tooLong);
      return undefined;
    }
    this.#options.voice.beginQuestion();
    this.#followUps = 0;
    this.#add({ kind: "user", text: message, entry: this.#addToHistory("user", message) });
    return this.#takeTurn(message, this.#pendingResults.splice(0));
  }

  /** Keeps the part of the response that has already arrived. */
  stop(): void {
    this.#turn?.abort();
  }

  startOver(): void {
    this.#reset();
    this.#persist();
    this.greet();
  }

  /** Call this when the user has signed out or the endpoint changes. */
  end(): void {
    this.#isOver = true;
    this.#reset();
  }

  greet(): void {
    const { config, isDisabled } = this.settings;
    if (config?.greeting && !isDisabled && !this.items.length) {
      this.#add({ kind: "assistant", text: config.greeting });
    }
  }

  note(text: string): void {
    this.#add({ kind: "note", text, entry: this.#addToHistory("note", text) });
  }

  /** Shows an error, which disappears after a reload. */
  fail(text: string): void {
    this.#add({ kind: "error", text });
  }

  async rate(entry: AssistantHistoryEntry, rating: 1 | -1): Promise<void> {
    await this.#sendFeedback(this.#options.client.rate(entry.requestId ?? "", rating));
    entry.rating = rating;
    this.#persist();
  }

  async report(
    entry: AssistantHistoryEntry,
    report: Omit<AssistantReportInput, "requestId">,
  ): Promise<void> {
    const { client } = this.#options;
    await this.#sendFeedback(client.report({ ...report, requestId: entry.requestId ?? "" }));
    entry.reported = true;
    this.#persist();
  }

  async #sendFeedback(request: Promise<void>): Promise<void> {
    try {
      await request;
    } catch (failure) {
      this.settings.updateFromError(failure);
      // While ratings are switched off, the row that would show the error is hidden.
      if (!this.settings.config?.feedback?.enabled) this.fail(assistantErrorText(failure));
      throw failure;
    }
  }

  async #takeTurn(message: string, actionResults: readonly AssistantActionResult[]): Promise<void> {
    const { client, store, voice } = this.#options;
    const lifetime = this.#lifetime.signal;
    const turn = new AbortController();
    this.#turn = turn;
    this.busy = "reply";
    const bubble: AssistantBubble = { kind: "assistant", text: "", isWriting: true };
    this.#add(bubble);
    const feed = voice.startFeed();
    let calls: readonly AssistantActionCall[] = [];
    try {
      const context = await unlessAborted(this.#prepare(), turn.signal);
      const reply = await client.chat(
        {
          message,
          conversationId: this.#conversationId,
          context,
          actions: this.settings.config?.actions ? actionDeclarations(store) : [],
          actionResults,
        },
        {
          signal: turn.signal,
          onDelta: (piece) => {
            if (lifetime.aborted) return;
            bubble.text += piece;
            this.#changed();
            feed?.push(piece);
          },
        },
      );
      if (lifetime.aborted) return;
      this.#finish(bubble, reply);
      feed?.end();
      calls = reply.actions;
    } catch (failure) {
      if (lifetime.aborted) return;
      if (feed) voice.stop();
      this.#handleFailure(bubble, failure, turn.signal.aborted);
    }
    bubble.isWriting = false;
    this.#turn = undefined;
    this.busy = calls.length ? "action" : undefined;
    this.#changed();
    if (calls.length) await this.#runActions(calls, lifetime);
  }

  async #prepare(): Promise<object> {
    await this.settings.ensureLoaded();
    if (this.settings.isDisabled) {
      throw new AssistantError(403, "ASSISTANT_DISABLED", assistantMessages.ASSISTANT_DISABLED);
    }
    return collectPageContext(this.#options.store.context);
  }

  #finish(bubble: AssistantBubble, reply: AssistantChatResult): void {
    const { text, cloudUsed, provider, requestId, conversationId, actions } = reply;
    if (isUuid(conversationId)) this.#conversationId = conversationId;
    bubble.text = text;
    if (text.trim()) {
      bubble.entry = this.#addToHistory("assistant", text, {
        ...(cloudUsed && { cloud: provider }),
        ...(this.settings.config?.feedback?.enabled && requestId && { requestId }),
      });
    } else if (actions.length) this.#remove(bubble);
    else bubble.text = texts.noAnswer;
    this.#persist();
  }

  #handleFailure(bubble: AssistantBubble, failure: unknown, isStopped: boolean): void {
    const code = assistantErrorCode(failure);
    const isIncomplete = !isStopped && code !== "ABORTED";
    if (isConversationGone(failure)) this.#conversationId = undefined;
    const last = this.#history.at(-1);
    if (bubble.text.trim()) {
      bubble.entry = this.#addToHistory("assistant", bubble.text, { isIncomplete });
    } else this.#remove(bubble);
    if (isStopped && last?.role === "user") last.isStopped = true;
    this.#persist();
    if (code === "ASSISTANT_DISABLED") this.settings.disable();
    if (isIncomplete) this.fail(assistantErrorText(failure));
  }

  /**
   * Runs the actions that a response asks for, and sends their results in one automatic follow-up
   * turn. The results of later actions are sent with the user's next question.
   */
  async #runActions(calls: readonly AssistantActionCall[], signal: AbortSignal): Promise<void> {
    const results: AssistantActionResult[] = [];
    for (const call of calls.slice(0, assistantLimits.actionCalls)) {
      const result = await this.#runAction(call, signal);
      if (signal.aborted) return;
      results.push({ ...result, summary: cutText(result.summary, assistantLimits.actionSummary) });
    }
    this.busy = undefined;
    this.#changed();
    if (this.#followUps > 0 || this.settings.isDisabled) this.#pendingResults = results;
    else {
      this.#followUps += 1;
      await this.#takeTurn(texts.goOn, results);
    }
  }

  async #runAction(call: AssistantActionCall, signal: AbortSignal): Promise<AssistantActionResult> {
    const { name } = call;
    const definition = this.#options.store.actions.get(name);
    if (!definition) {
      this.fail(texts.unknownAction(name));
      return { name, ok: false, summary: texts.unknownActionResult };
    }
    const label = actionCallLabel(call, definition);
    if (definition.confirm !== false && !(await this.#confirm(label))) {
      return { name, ok: false, summary: texts.declinedResult };
    }
    try {
      const outcome = await definition.handler(structuredClone(call.arguments));
      if (!signal.aborted) this.note(texts.done(label));
      return { name, ok: true, summary: summaryOf(outcome) };
    } catch (failure) {
      if (!signal.aborted) this.fail(texts.failed(label));
      const reason = failure instanceof Error ? failure.message : String(failure);
      return { name, ok: false, summary: texts.failedResult(reason) };
    }
  }

  #confirm(label: string): Promise<boolean> {
    return new Promise((resolve) => {
      const card: ActionCard = {
        kind: "ask",
        label,
        answer: (isAllowed) => {
          if (this.#card !== card) return;
          this.#card = undefined;
          card.isAllowed = isAllowed;
          this.#changed();
          resolve(isAllowed);
        },
      };
      this.#card = card;
      this.#add(card);
    });
  }

  /** Ends the conversation and aborts everything that still runs for it. */
  #reset(): void {
    this.#lifetime.abort();
    this.#lifetime = new AbortController();
    this.#turn?.abort();
    this.#turn = undefined;
    this.#card?.answer(false);
    this.#pendingResults = [];
    this.#followUps = 0;
    this.#options.voice.stop();
    this.#conversationId = undefined;
    this.#history = [];
    this.items = [];
    this.busy = undefined;
    this.#changed();
  }

  #addToHistory(
    role: AssistantHistoryEntry["role"],
    text: string,
    more?: Partial<AssistantHistoryEntry>,
  ): AssistantHistoryEntry {
    const entry = { role, text: cutText(text, assistantLimits.responseText), ...more };
    this.#history = [...this.#history, entry].slice(-historyLength);
    this.#persist();
    return entry;
  }

  #persist(): void {
    if (this.#isOver) return;
    const conversation = { conversationId: this.#conversationId, history: this.#history };
    writeConversation(this.#options.storageKey, conversation);
  }

  #add(item: AssistantBubble | ActionCard): void {
    this.items = [...this.items, item];
    this.#changed();
  }

  #remove(bubble: AssistantBubble): void {
    this.items = this.items.filter((item) => item !== bubble);
  }

  readonly #changed = (): void => {
    if (!this.#isOver) this.#options.onChange();
  };
}

function summaryOf(outcome: unknown): string {
  const summary = isObject(outcome) ? outcome.summary : outcome;
  return typeof summary === "string" ? summary : texts.doneResult;
}
