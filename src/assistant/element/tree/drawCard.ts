/*
 * Draws a question with two buttons and passes the user's choice to the card. A click only calls
 * `card.answer`; the card looks settled once a refresh finds an outcome, so an outcome that came
 * about without a click is shown in the same way.
 */
import type { ActionCard } from "../AssistantTalk";
import { panelTexts as texts } from "../texts";
import { make } from "./make";

/** Asks whether the page may run the assistant's action, then moves the focus to `input`. */
export function drawCard(card: ActionCard, input: HTMLElement) {
  const allow = make("button", { type: "button", class: "primary" }, texts.allow);
  const decline = make("button", { type: "button" }, texts.decline);
  const node = make(
    "div",
    { class: "ask", role: "group", "aria-label": texts.card },
    make("p", {}, `${texts.cardQuestion} `, make("b", {}, card.label)),
    make("div", {}, allow, decline),
  );
  for (const button of [allow, decline]) {
    button.addEventListener("click", () => {
      // True for the allow button, false for decline.
      card.answer(button === allow);
      // The buttons are disabled once the card settles, so the focus needs another place to go.
      input.focus();
    });
  }

  return {
    node,
    // `TalkLog` takes the presence of this method as the sign that an item waits for the user, and
    // opens the panel for it.
    focus: () => allow.focus(),
    refresh() {
      // An undefined outcome means no answer yet, while false is a refusal. The disabled button
      // marks a card already settled, so later refreshes don't add the closing line again.
      if (card.outcome === undefined || allow.disabled) return;
      allow.disabled = true;
      decline.disabled = true;
      node.classList.add("settled");
      node.append(make("p", {}, card.outcome ? texts.allowed : texts.declined));
    },
  };
}
