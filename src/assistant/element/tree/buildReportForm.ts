/*
 * Builds the form for reporting a response and runs its sending. Consent, the note's length and a
 * request under way together decide whether the submit button works; `refresh` recomputes that
 * after a change. `report` checks consent again, calls `send` and then either `done` or, on
 * failure, opens the form for another try. The caller inserts the returned node and supplies the
 * three steps, so the form knows nothing about the request it belongs to.
 */
import type { AssistantReportInput } from "../../protocol/assistantClient";
import { assistantReportKinds } from "../../protocol/checks";
import { assistantLimits } from "../../protocol/limits";
import { assistantMessages } from "../../protocol/messages";
import { assistantErrorText } from "../AssistantTalk";
import { feedbackTexts as texts } from "../texts";
import { make } from "./make";

interface ReportSteps {
  /**
   * The caller adds the `requestId`. A rejection is shown in the form's status line.
   */
  send: (report: Omit<AssistantReportInput, "requestId">) => Promise<void>;
  done: () => void;
  cancel: () => void;
}

/** Sends a question and its response to the administrator after the user has agreed. */
export function buildReportForm({ send, done, cancel }: ReportSteps) {
  const kind = make(
    "select",
    {},
    ...assistantReportKinds.map((value) => make("option", { value }, texts.kinds[value])),
  );
  const note = make("textarea", {
    rows: "3",
    maxlength: `${assistantLimits.reportNote}`,
    autocomplete: "off",
  });
  const consent = make("input", { type: "checkbox" });
  // Starts disabled because the consent box starts unticked.
  const submit = make("button", { type: "submit", class: "primary", disabled: true }, texts.send);
  const leave = make("button", { type: "button" }, texts.cancel);
  const status = make("p", { role: "status" });
  const node = make(
    "form",
    { class: "report-form", novalidate: true, "aria-label": texts.reportTitle },
    make("label", {}, texts.kind, kind),
    make("label", {}, texts.note, note),
    make("label", { class: "consent" }, consent, texts.consent),
    make("p", {}, texts.privacy),
    make("div", {}, submit, leave),
    status,
  );
  // Stays true after a success, so the same form can't send twice; only a failure resets it.
  let isSending = false;

  const refresh = () => {
    // `maxlength` doesn't bind values set by script, so the length is checked here too. Spaces at
    // the ends count, although they are trimmed before sending.
    const isTooLong = note.value.length > assistantLimits.reportNote;
    submit.disabled = isSending || !consent.checked || isTooLong;
  };

  async function report(): Promise<void> {
    if (isSending) return;
    // The disabled button already holds back an ordinary submit. This covers a submit event raised
    // in another way and tells the user what is needed.
    if (!consent.checked) {
      status.textContent = assistantMessages.consentRequired;
      consent.focus();
      return;
    }
    // Set before the first `await`, so a second submit in the meantime returns at the top.
    isSending = true;
    refresh();
    status.textContent = texts.sending;
    try {
      // `kind.value` is a plain string; the search turns it into one of the known kinds, with
      // "wrong" if none matches.
      const chosen = assistantReportKinds.find((one) => one === kind.value) ?? "wrong";
      await send({ kind: chosen, note: note.value.trim(), consent: true });
      done();
    } catch (failure) {
      isSending = false;
      refresh();
      status.textContent = assistantErrorText(failure);
    }
  }

  consent.addEventListener("change", () => {
    // Removes an earlier request for consent or error message, which no longer fits.
    status.textContent = "";
    refresh();
  });
  note.addEventListener("input", refresh);
  leave.addEventListener("click", cancel);
  node.addEventListener("keydown", (event) => {
    // Other keys pass through, so typing in the note works as usual.
    if (event.key !== "Escape") return;
    // Keep the panel open.
    event.stopPropagation();
    cancel();
  });
  node.addEventListener("submit", (event) => {
    // Without this the browser would submit the form itself and load a page.
    event.preventDefault();
    // `report` catches a failed `send` itself, so there is no result to wait for.
    void report();
  });
  return { node, focus: () => kind.focus() };
}
