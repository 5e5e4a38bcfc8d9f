import type { Node } from "oxc-parser";
import { drawnText } from "./drawnText.ts";
import { holds } from "./placedParts.ts";
import { hasWords } from "./places.ts";

/** "z" is "with" in one place, "of" or "from" in another. */
const preposition = /^(z|ze|w|we|o|u|na|do|od|po|za|dla|przez|przy)$/i;

/** Every text between tags is translated by itself. Tells what is wrong where that cannot work. */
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
