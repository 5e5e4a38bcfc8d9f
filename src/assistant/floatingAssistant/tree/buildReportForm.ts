/*
 * Builds the form for reporting a response and controls when it can be sent. Changes to the
 * consent box or the note go through `refresh`, which enables the submit button; a submit runs
 * `report`, which passes the chosen kind and the note to `send`. Success calls `done`, and a
 * failure shows its message and keeps the form filled in for another attempt. The caller adds the
 * request's id and removes the form.
 */
import type { AssistantReportInput } from "../../protocol/assistantClient";
import { assistantReportKinds } from "../../protocol/checks";
import { assistantLimits } from "../../protocol/limits";
import { assistantMessages } from "../../protocol/messages";
import { assistantErrorText } from "../AssistantConversation";
import { feedbackTexts as texts } from "../texts";
import { createElement } from "./createElement";

interface ReportFormOptions {
  send: (report: Omit<AssistantReportInput, "requestId">) => Promise<void>;
  done: () => void;
  cancel: () => void;
}

/**
 * The form that reports a problem with a response. To send it, the user must allow the
 * administrator to read the question and the response.
 */
export function buildReportForm({ send, done, cancel }: ReportFormOptions) {
  const kind = createElement(
    "select",
    {},
    ...assistantReportKinds.map((value) => createElement("option", { value }, texts.kinds[value])),
  );
  const note = createElement("textarea", {
    rows: "3",
    maxlength: `${assistantLimits.reportNote}`,
    autocomplete: "off",
  });
  const consent = createElement("input", { type: "checkbox" });
  // Starts disabled because the consent box starts unchecked; `refresh` first runs on a change.
  const submit = createElement(
    "button",
    { type: "submit", class: "primary", disabled: true },
    texts.send,
  );
  const cancelButton = createElement("button", { type: "button" }, texts.cancel);
  const status = createElement("p", { role: "status" });
  const node = createElement(
    "form",
    { class: "report-form", novalidate: true, "aria-label": texts.reportTitle },
    createElement("label", {}, texts.kind, kind),
    createElement("label", {}, texts.note, note),
    createElement("label", { class: "consent" }, consent, texts.consent),
    createElement("p", {}, texts.privacy),
    createElement("div", {}, submit, cancelButton),
    status,
  );
  // Stays true after a success, so the same form cannot send a second report. Only a failure
  // resets it.
  let isSending = false;

  const refresh = () => {
    // Checked in addition to `maxlength`, which doesn't limit a value set by a script.
    const isTooLong = note.value.length > assistantLimits.reportNote;
    submit.disabled = isSending || !consent.checked || isTooLong;
  };

  async function report(): Promise<void> {
    if (isSending) return;
    // The disabled button normally prevents this. It covers a submit started in another way, such
    // as `requestSubmit()`.
    if (!consent.checked) {
      status.textContent = assistantMessages.consentRequired;
      consent.focus();
      return;
    }
    isSending = true;
    refresh();
    status.textContent = texts.sending;
    try {
      // `kind.value` is a plain string. The search narrows it to a known kind, with "wrong" if
      // none matches.
      const chosen = assistantReportKinds.find((one) => one === kind.value) ?? "wrong";
      await send({ kind: chosen, note: note.value.trim(), consent: true });
      done();
    } catch (failure) {
      // Reset before `refresh`, which would otherwise leave the button disabled and make a retry
      // impossible.
      isSending = false;
      refresh();
      status.textContent = assistantErrorText(failure);
      status.scrollIntoView({ block: "nearest" });
    }
  }

  // Also clears an earlier message, such as the request for consent, once the user has reacted to
  // it.
  consent.addEventListener("change", () => {
    status.textContent = "";
    refresh();
  });
  note.addEventListener("input", refresh);
  cancelButton.addEventListener("click", cancel);
  node.addEventListener("keydown", (event) => {
    if (event.key !== "Escape") return;
    // Keep the panel open.
    event.stopPropagation();
    cancel();
  });
  node.addEventListener("submit", (event) => {
    // Without this the browser would submit the form itself and load a page.
    event.preventDefault();
    // Nothing waits for the promise, since `report` shows a failed `send` in the form.
    void report();
  });
  return { node, focus: () => kind.focus() };
}
