import { errorText } from "../../core/api/apiError";
import type { AssistantClient, AssistantConfig } from "../protocol/assistantClient";
import { assistantErrorCode, isAccessRefused, isConversationGone } from "../protocol/errors";
import type { AssistantChatResult } from "../protocol/readAssistantStream";
import type { AssistantAccess } from "../schoolAssistant";
import { TurnRunner } from "../TurnRunner";

export interface ChatTurn {
  question: string;
  reply: AssistantChatResult;
  rating?: 1 | -1;
}

interface ChatView {
  /** Undefined unless the server has confirmed access. */
  config?: AssistantConfig;
  turns: readonly ChatTurn[];
  error: string;
  isAsking: boolean;
  isRating: boolean;
}

interface ChatRunnerOptions {
  client: Pick<AssistantClient, "config" | "chat" | "rate">;
  loadAccess: () => Promise<AssistantAccess>;
}

const DISABLED = "Asystent jest wyłączony. Pozostałe funkcje szkoły działają.";
const INCOMPLETE = "Odpowiedź jest niekompletna. Spróbuj krótszego pytania.";
const STOPPED = "Rozmowa została przerwana. Możesz poprawić pytanie.";

/**
 * One conversation, question by question. Ignores the result of a question or access check once a
 * newer one has started.
 */
export class ChatRunner extends TurnRunner<ChatView> {
  readonly #options: ChatRunnerOptions;
  #conversationId: string | undefined;

  constructor(options: ChatRunnerOptions) {
    super({ turns: [], error: "", isAsking: false, isRating: false });
    this.#options = options;
  }

  /** Returns the cleanup function, which aborts the current turn. */
  readonly open = (): (() => void) => {
    void this.checkAccess();
    return () => void this.begin();
  };

  readonly checkAccess = async (): Promise<void> => {
    const { isCurrent } = this.begin();
    this.show({ config: undefined, error: "", isAsking: false });
    try {
      const { allowed, message } = await this.#options.loadAccess();
      if (!allowed) throw new Error(message || DISABLED);
      const config = await this.#options.client.config();
      if (isCurrent()) this.show({ config });
    } catch (failure) {
      if (isCurrent()) this.show({ error: errorText(failure) });
    }
  };

  /** Returns true if the question was answered, so that its text can be cleared. */
  async ask(text: string): Promise<boolean> {
    const question = text.trim();
    if (!question || this.view().isAsking || !this.view().config) return false;
    const { isCurrent, signal } = this.begin();
    this.show({ isAsking: true, error: "" });
    try {
      const { client } = this.#options;
      // The user may have lost access since the last check.
      const config = await client.config();
      if (!isCurrent()) return false;
      this.show({ config });
      const reply = await client.chat(
        {
          message: question,
          conversationId: this.#conversationId,
          // untranslated: an address.
          context: { route: "/app/ai" },
        },
        { signal },
      );
      if (!isCurrent()) return false;
      if (reply.finishReason === "length") throw new Error(INCOMPLETE);
      this.#conversationId = reply.conversationId;
      this.show({ turns: [...this.view().turns, { question, reply }] });
      return true;
    } catch (failure) {
      if (isCurrent()) this.#fail(failure);
      return false;
    } finally {
      if (isCurrent()) this.show({ isAsking: false });
    }
  }

  /** Takes effect immediately, even if the network request takes longer to end. */
  readonly stop = (): void => {
    if (!this.view().isAsking) return;
    this.begin();
    this.show({ isAsking: false, error: STOPPED });
  };

  /** Returns whether the server saved the rating. */
  async rate(turn: ChatTurn, rating: 1 | -1): Promise<boolean> {
    const { requestId } = turn.reply;
    if (!requestId || this.view().isRating) return false;
    this.show({ isRating: true, error: "" });
    try {
      await this.#options.client.rate(requestId, rating);
      const turns = this.view().turns.map((one) =>
        one.reply.requestId === requestId ? { ...one, rating } : one,
      );
      this.show({ turns });
      return true;
    } catch (failure) {
      this.show({ error: errorText(failure) });
      return false;
    } finally {
      this.show({ isRating: false });
    }
  }

  startOver(): void {
    this.#conversationId = undefined;
    // If access was refused, keep showing the reason.
    this.show({ turns: [], ...(this.view().config && { error: "" }) });
  }

  #fail(failure: unknown): void {
    const code = assistantErrorCode(failure);
    if (isConversationGone(failure)) this.#conversationId = undefined;
    this.show({
      error: code === "ABORTED" ? STOPPED : errorText(failure),
      ...(isAccessRefused(failure) && { config: undefined }),
    });
  }
}
