import type { ActionCard } from "../AssistantConversation";
import { panelTexts as texts } from "../texts";
import { createElement } from "./createElement";

let cardCount = 0;

/** Asks whether the page may run the assistant's action, then moves the focus to `input`. */
export function renderActionCard(card: ActionCard, input: HTMLElement) {
  cardCount += 1;
  const questionId = `question-${cardCount}`;
  const allow = createElement("button", { type: "button", class: "primary" }, texts.allow);
  const decline = createElement("button", { type: "button" }, texts.decline);
  const node = createElement(
    "div",
    {
      class: "ask",
      role: "group",
      "aria-label": texts.card,
      "aria-describedby": questionId,
      tabindex: "-1",
    },
    createElement(
      "p",
      { id: questionId },
      `${texts.cardQuestion} `,
      createElement("b", {}, card.label),
    ),
    createElement("div", {}, allow, decline),
  );
  for (const button of [allow, decline]) {
    button.addEventListener("click", () => {
      card.answer(button === allow);
      input.focus();
    });
  }

  return {
    node,
    // Not a button: the next Space or Enter would answer a question that the user hasn't read.
    focus: () => node.focus(),
    refresh() {
      if (card.isAllowed === undefined || allow.disabled) return;
      allow.disabled = true;
      decline.disabled = true;
      node.classList.add("settled");
      node.append(createElement("p", {}, card.isAllowed ? texts.allowed : texts.declined));
    },
  };
}
