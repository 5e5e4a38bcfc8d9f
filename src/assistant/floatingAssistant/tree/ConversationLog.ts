import { isWriting } from "../../../core/kit/isWriting";
import type { ActionCard, AssistantBubble, AssistantConversation } from "../AssistantConversation";
import { renderActionCard } from "./renderActionCard";
import { renderBubble } from "./renderBubble";
import { renderFeedback } from "./renderFeedback";

interface RenderedItem {
  node: HTMLElement;
  refresh: () => void;
  /** Only for a question to the user: moves the focus to it. */
  focus?: () => void;
  feedback?: HTMLElement;
}

interface LogOptions {
  log: HTMLElement;
  input: HTMLElement;
  /** Called when the assistant asks the user something, since the panel may be closed. */
  alertUser: () => void;
}

/** Shows the conversation and stays scrolled to its end. */
export class ConversationLog {
  readonly #options: LogOptions;
  #rendered = new Map<AssistantBubble | ActionCard, RenderedItem>();

  constructor(options: LogOptions) {
    this.#options = options;
    const { log } = options;
    let isAtEnd = true;
    log.addEventListener("scroll", () => {
      isAtEnd = log.scrollHeight - log.clientHeight - log.scrollTop < 8;
    });
    // A phone's keyboard takes half of the window: keep the latest response visible.
    new ResizeObserver(() => isAtEnd && this.scrollToEnd()).observe(log);
  }

  show(conversation: AssistantConversation): void {
    const { log, input } = this.#options;
    const height = log.scrollHeight;
    for (const [item, { node, feedback }] of this.#rendered) {
      if (conversation.items.includes(item)) continue;
      node.remove();
      feedback?.remove();
      this.#rendered.delete(item);
    }
    for (const item of conversation.items) {
      const rendered = this.#rendered.get(item) ?? this.#render(item);
      rendered.refresh();
      if (item.kind === "ask" || !item.entry?.requestId || rendered.feedback) continue;
      rendered.feedback = renderFeedback(item.entry, { conversation, input });
      rendered.node.after(rendered.feedback);
    }
    if (log.scrollHeight !== height) this.scrollToEnd();
  }

  scrollToEnd(): void {
    const { log } = this.#options;
    log.scrollTop = log.scrollHeight;
  }

  #render(item: AssistantBubble | ActionCard): RenderedItem {
    const { log, input, alertUser } = this.#options;
    const rendered: RenderedItem =
      item.kind === "ask" ? renderActionCard(item, input) : renderBubble(item);
    this.#rendered.set(item, rendered);
    log.append(rendered.node);
    const { focus } = rendered;
    if (focus) {
      alertUser();
      requestAnimationFrame(() => {
        if (!isWriting()) focus();
      });
    }
    return rendered;
  }
}
