import { assistantCloudNote } from "../../protocol/providers";
import type { AssistantBubble } from "../AssistantConversation";
import { panelTexts as texts } from "../texts";
import { createElement } from "./createElement";

const renderTypingDots = () =>
  createElement(
    "span",
    { class: "typing" },
    createElement("i"),
    createElement("i"),
    createElement("i"),
    createElement("span", { class: "visually-hidden" }, texts.writing),
  );

/** One message. Call `refresh` to show its text, and again whenever the text grows. */
export function renderBubble(bubble: AssistantBubble) {
  const content = createElement("span");
  const node = createElement("div", { class: `msg ${bubble.kind}` }, content);
  if (bubble.kind === "error") node.setAttribute("role", "alert");
  let shown: string | undefined;
  let hasCloudNote = false;

  return {
    node,
    refresh() {
      const { entry, isWriting = false } = bubble;
      // An unfinished response may end with blank lines.
      const text = bubble.text.trimEnd();
      node.ariaBusy = isWriting ? "true" : null;
      if (text !== shown) {
        shown = text;
        content.replaceChildren(text || !isWriting ? text : renderTypingDots());
      }
      const note = entry?.cloud && assistantCloudNote(entry.cloud, true);
      if (note && !hasCloudNote) {
        hasCloudNote = true;
        node.append(createElement("small", {}, note));
      }
    },
  };
}
