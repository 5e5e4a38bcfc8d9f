/*
 * Builds the elements of the floating assistant in their first state and returns them by name. It
 * adds no listeners and attaches nothing to the document: the caller has to insert `fab`,
 * `announcement` and `panel`, which contains the other parts. The panel, the notice and the
 * microphone start hidden.
 */
import { assistantLimits } from "../../protocol/limits";
import { panelTexts as texts, voiceTexts } from "../texts";
import { createElement, nameButton } from "./createElement";
import { createIcon } from "./createIcon";

/**
 * Derived from the returned object, so a part that is added there is in the type at once.
 */
export type PanelParts = ReturnType<typeof buildPanel>;

/** Creates the round button and the panel that it opens. */
export function buildPanel() {
  // The explicit type matters for the microphone, which stands inside the form: a button without a
  // type would submit it.
  const button = (icon: Parameters<typeof createIcon>[0], name: string, tip?: string) => {
    const made = createElement("button", { type: "button" }, createIcon(icon));
    nameButton(made, name, tip);
    return made;
  };

  // Gets no accessible name here, unlike the buttons made by `button`. `title` is also still
  // empty, and it names the dialog.
  const fab = createElement("button", { type: "button", class: "fab" }, createIcon("chat", 27));
  const title = createElement("strong", { id: "title" });
  const speaker = button("speaker", texts.speaker);
  const reset = button("reset", texts.reset);
  const close = button("close", texts.close, texts.closeTip);
  const note = createElement("p", { class: "notice", hidden: true });
  const log = createElement("div", {
    class: "log",
    role: "log",
    "aria-live": "polite",
    "aria-label": texts.log,
    tabindex: "0",
    // Hide ratings and reports until the settings have loaded.
    "data-nofb": true,
    "data-norep": true,
  });
  const status = createElement("p", { class: "status", role: "status" });
  // `maxlength` limits what the user types, not a value that a script sets.
  const input = createElement("textarea", {
    rows: "1",
    maxlength: `${assistantLimits.message}`,
    placeholder: texts.placeholder,
    autocomplete: "off",
    "aria-label": texts.input,
  });
  const mic = button("microphone", voiceTexts.record);
  mic.className = "mic";
  mic.hidden = true;
  // As the form's submit button it triggers the `submit` event, also for a click. Its icon and
  // name are not set here.
  const send = createElement("button", { type: "submit" });
  const form = createElement("form", { class: "composer" }, input, mic, send);
  const panel = createElement(
    "section",
    { class: "panel", role: "dialog", "aria-labelledby": "title", hidden: true },
    createElement(
      "header",
      {},
      createElement("div", {}, title, createElement("small", {}, texts.subtitle)),
      speaker,
      reset,
      close,
    ),
    note,
    log,
    status,
    form,
  );
  // Outside the panel, which may be closed when the assistant asks the user to confirm an action.
  const announcement = createElement("p", {
    class: "announcement visually-hidden",
    role: "status",
  });
  // These states must be the text "false", matching the closed panel. `createElement` would leave
  // out an attribute with the boolean `false`.
  fab.setAttribute("aria-expanded", "false");
  speaker.setAttribute("aria-pressed", "false");
  mic.setAttribute("aria-pressed", "false");
  return {
    fab,
    announcement,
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
