/*
 * Builds the elements of the assistant's button and panel and returns those that need later
 * access. Nothing is attached to the page here and no listener is added, so the parts do nothing
 * until the caller wires them up. The panel, its notice and the microphone start hidden, and the
 * state attributes start at "false" to match. Whoever shows or switches a part must update its
 * attribute as well.
 */
import { assistantLimits } from "../../protocol/limits";
import { panelTexts as texts, voiceTexts } from "../texts";
import { drawIcon } from "./drawIcon";
import { make, nameButton } from "./make";

/**
 * Derived from the returned object, so a part added there appears in the type by itself.
 */
export type PanelParts = ReturnType<typeof buildPanel>;

/** Creates the round button and the panel that it opens. */
export function buildPanel() {
  // The explicit type "button" matters for the microphone, which sits in the form: by default a
  // button there would submit it.
  const button = (icon: Parameters<typeof drawIcon>[0], name: string, tip?: string) => {
    const made = make("button", { type: "button" }, drawIcon(icon));
    nameButton(made, name, tip);
    return made;
  };

  const fab = make("button", { type: "button", class: "fab" }, drawIcon("chat", 27));
  // Still empty. The dialog takes its accessible name from this element through `aria-labelledby`,
  // so it has none until a text is set.
  const title = make("strong", { id: "title" });
  const speaker = button("speaker", texts.speaker);
  const reset = button("reset", texts.reset);
  const close = button("close", texts.close, texts.closeTip);
  const note = make("p", { class: "notice", hidden: true });
  // The tab stop lets keyboard users scroll the log, and "polite" lets a screen reader finish
  // speaking before it reads new messages.
  const log = make("div", {
    class: "log",
    role: "log",
    "aria-live": "polite",
    "aria-label": texts.log,
    tabindex: "0",
    "data-nofb": true,
    "data-norep": true,
  });
  const status = make("p", { class: "status", role: "status" });
  // `maxlength` restrains what the user types, not a value set by script.
  const input = make("textarea", {
    rows: "1",
    maxlength: `${assistantLimits.message}`,
    placeholder: texts.placeholder,
    autocomplete: "off",
    "aria-label": texts.input,
  });
  const mic = button("microphone", voiceTexts.record);
  mic.className = "mic";
  mic.hidden = true;
  // The form's one submit button; it has neither text nor label yet.
  const send = make("button", { type: "submit" });
  const form = make("form", { class: "message" }, input, mic, send);
  const panel = make(
    "section",
    { class: "panel", role: "dialog", "aria-labelledby": "title", hidden: true },
    make(
      "header",
      {},
      make("div", {}, title, make("small", {}, texts.subtitle)),
      speaker,
      reset,
      close,
    ),
    note,
    log,
    status,
    form,
  );
  // Outside the panel, which may be closed when the assistant asks a question.
  const call = make("p", { class: "call unseen", role: "status" });
  // ARIA states need the word "false". The attribute list of `make` leaves out a boolean false,
  // which would say that there is no such state.
  fab.setAttribute("aria-expanded", "false");
  speaker.setAttribute("aria-pressed", "false");
  mic.setAttribute("aria-pressed", "false");
  return {
    fab,
    call,
    panel,
    title,
    speaker,
    reset,
    close,
    note,
    log,
    status,
    form,
    input,
    mic,
    send,
  };
}
