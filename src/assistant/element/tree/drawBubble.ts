/*
 * Draws one message and returns its node with a `refresh` that brings it up to date. The bubble
 * object is shared and read anew at each refresh, while the closure remembers what is already on
 * show, so repeated calls change only what differs.
 */
import { assistantCloudNote } from "../../protocol/providers";
import type { Bubble } from "../AssistantTalk";
import { panelTexts as texts } from "../texts";
import { make } from "./make";

/**
 * The three empty elements are the visible dots; the `unseen` text gives the same message in
 * words.
 */
const drawDots = () =>
  make(
    "span",
    { class: "typing" },
    make("i"),
    make("i"),
    make("i"),
    make("span", { class: "unseen" }, texts.writing),
  );

/** One message, which may still be growing. */
export function drawBubble(bubble: Bubble) {
  const words = make("span");
  const node = make("div", { class: `msg ${bubble.kind}` }, words);
  if (bubble.kind === "error") node.setAttribute("role", "alert");
  // Undefined until the first refresh, so even an empty text counts as a change and the dots get
  // drawn.
  let shown: string | undefined;
  let isNoted = false;

  return {
    node,
    refresh() {
      const { entry, isWriting = false } = bubble;
      // An unfinished response may end with blank lines.
      const text = bubble.text.trimEnd();
      // Null removes the attribute.
      node.ariaBusy = isWriting ? "true" : null;
      if (text !== shown) {
        shown = text;
        // Empty text in a bubble still being written shows the dots; the first words replace them.
        words.replaceChildren(text || !isWriting ? text : drawDots());
      }
      const note = entry?.cloud && assistantCloudNote(entry.cloud, true);
      // Added to `node`, not `words`, whose children are replaced when the text changes. `isNoted`
      // keeps a later refresh from adding it again.
      if (note && !isNoted) node.append(make("small", {}, note));
      isNoted ||= Boolean(note);
    },
  };
}
