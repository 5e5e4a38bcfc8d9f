import { isWriting } from "../../../core/kit/isWriting";
import { assistantMessages } from "../../protocol/messages";
import type { AssistantConversation } from "../AssistantConversation";
import { assistantErrorText } from "../AssistantConversation";
import type { AssistantHistoryEntry } from "../storedConversation";
import { feedbackTexts as texts } from "../texts";
import { buildReportForm } from "./buildReportForm";
import { createElement } from "./createElement";
import { createIcon } from "./createIcon";

interface FeedbackOptions {
  conversation: AssistantConversation;
  /** The field that gets the focus after a report. */
  input: HTMLElement;
}

/** Lets the user rate a response and report a bad one. */
export function renderFeedback(
  entry: AssistantHistoryEntry,
  { conversation, input }: FeedbackOptions,
) {
  const up = createElement("button", { type: "button" }, createIcon("thumbsUp", 17), texts.up);
  const down = createElement(
    "button",
    { type: "button" },
    createIcon("thumbsDown", 17),
    texts.down,
  );
  const link = createElement("button", { type: "button", class: "report" }, texts.reportLink);
  const status = createElement("span", { role: "status" });
  const node = createElement(
    "div",
    { class: "feedback", role: "group", "aria-label": texts.groupLabel },
    createElement("div", { class: "rating" }, up, down, link, status),
  );
  let isSending = false;
  let form: ReturnType<typeof buildReportForm> | undefined;

  const allowsReports = () => conversation.settings.config?.feedback?.allowReports === true;

  function refresh(): void {
    for (const [button, rating] of [
      [up, 1],
      [down, -1],
    ] as const) {
      button.ariaPressed = `${entry.rating === rating}`;
      button.disabled = isSending || entry.rating !== undefined;
    }
    link.hidden = entry.reported === true;
  }

  async function rate(rating: 1 | -1): Promise<void> {
    if (isSending || entry.rating) return;
    isSending = true;
    refresh();
    status.textContent = texts.sending;
    try {
      await conversation.rate(entry, rating);
      status.textContent = assistantMessages.feedbackThanks;
      if (rating < 0 && allowsReports()) openReport();
    } catch (failure) {
      status.textContent = assistantErrorText(failure);
    }
    isSending = false;
    refresh();
  }

  function openReport(): void {
    if (entry.reported) return;
    form ??= buildReportForm({
      send: async (report) => {
        try {
          await conversation.report(entry, report);
        } catch (failure) {
          // If reports have been switched off, close the form and show the error below the rating.
          if (!allowsReports()) finishReport(assistantErrorText(failure));
          throw failure;
        }
      },
      done: () => {
        finishReport(assistantMessages.reportSent);
        refresh();
      },
      cancel: () => {
        removeReport();
        // Older browsers lack `checkVisibility`.
        const isLinkVisible = link.checkVisibility?.() ?? true;
        (isLinkVisible ? link : down).focus();
      },
    });
    node.append(form.node);
    form.node.scrollIntoView({ block: "nearest" });
    if (!isWriting()) form.focus();
  }

  function removeReport(): void {
    form?.node.remove();
    form = undefined;
  }

  /** Removes the form, shows the result below the rating and moves the focus to the input field. */
  function finishReport(outcome: string): void {
    removeReport();
    status.textContent = outcome;
    if (!isWriting()) input.focus();
  }

  up.addEventListener("click", () => rate(1));
  down.addEventListener("click", () => rate(-1));
  link.addEventListener("click", openReport);
  refresh();
  return node;
}
