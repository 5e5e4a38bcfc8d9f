import { isWriting } from "../../../core/kit/isWriting";
import type { ActionCard, AssistantTalk, Bubble } from "../AssistantTalk";
import { drawBubble } from "./drawBubble";
import { drawCard } from "./drawCard";
import { drawFeedback } from "./drawFeedback";

interface Drawn {
  node: HTMLElement;
  refresh: () => void;
  /** Only for an item that waits for the user: moves the focus there. */
  focus?: () => void;
  feedback?: HTMLElement;
}

interface LogPlace {
  log: HTMLElement;
  input: HTMLElement;
  /** Opens the panel, since the user must see a question. */
  openPanel: () => void;
}

/** Shows the conversation and stays scrolled to its end. */
export class TalkLog {
  readonly #place: LogPlace;
  #drawn = new Map<Bubble | ActionCard, Drawn>();

  constructor(place: LogPlace) {
    this.#place = place;
    const { log } = place;
    let isAtEnd = true;
    log.addEventListener("scroll", () => {
      isAtEnd = log.scrollHeight - log.clientHeight - log.scrollTop < 8;
    });
    // A phone's keyboard takes half of the window: keep the latest response visible.
    new ResizeObserver(() => isAtEnd && this.scrollToEnd()).observe(log);
  }

  show(talk: AssistantTalk): void {
    const { log, input } = this.#place;
    const height = log.scrollHeight;
    for (const [item, { node, feedback }] of this.#drawn) {
      if (talk.items.includes(item)) continue;
      node.remove();
      feedback?.remove();
      this.#drawn.delete(item);
    }
    for (const item of talk.items) {
      const drawn = this.#drawn.get(item) ?? this.#draw(item);
      drawn.refresh();
      if (item.kind === "ask" || !item.entry?.requestId || drawn.feedback) continue;
      drawn.feedback = drawFeedback(item.entry, { talk, input });
      drawn.node.after(drawn.feedback);
    }
    if (log.scrollHeight !== height) this.scrollToEnd();
  }

  scrollToEnd(): void {
    const { log } = this.#place;
    log.scrollTop = log.scrollHeight;
  }

  #draw(item: Bubble | ActionCard): Drawn {
    const { log, input, openPanel } = this.#place;
    const drawn: Drawn = item.kind === "ask" ? drawCard(item, input) : drawBubble(item);
    this.#drawn.set(item, drawn);
    log.append(drawn.node);
    const { focus } = drawn;
    if (focus) {
      openPanel();
      requestAnimationFrame(() => isWriting() || focus());
    }
    return drawn;
  }
}
