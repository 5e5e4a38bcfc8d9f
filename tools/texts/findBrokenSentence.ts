import type { Node } from "oxc-parser";
import { drawnText } from "./drawnText.ts";
import { holds } from "./placedParts.ts";
import { hasWords } from "./places.ts";

/** These can't be translated alone: "z" may mean "with", "of" or "from". */
const preposition = /^(z|ze|w|we|o|u|na|do|od|po|za|dla|przez|przy)$/i;

/** Each text between tags is translated separately. Returns what is wrong if that can't work. */
export function findBrokenSentence(parts: readonly Node[]): string | undefined {
  let before: "words" | "value" | undefined;
  for (const [index, part] of parts.entries()) {
    if (part.type === "JSXText") {
      const text = drawnText(part.value);
      const sentences = text.split(/[.!?:;·|—/]/);
      if (before === "value" && hasWords(sentences[0] ?? "")) {
        return "a value splits this sentence; write all of it as one template";
      }
      const beside = [parts[index - 1], parts[index + 1]];
      if (preposition.test(text.trim()) && beside.some((node) => node?.type === "JSXElement")) {
        return "a word alone beside an element has no English; draw it within the element";
      }
      if (text) before = hasWords(sentences.at(-1) ?? "") ? "words" : undefined;
    } else if (part.type === "JSXExpressionContainer" && !holds(part, isElement)) {
      before &&= "value";
    } else before = undefined;
  }
  return undefined;
}

const isElement = ({ type }: Node) => type === "JSXElement" || type === "JSXEmptyExpression";
