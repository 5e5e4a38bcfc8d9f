import type { Node } from "oxc-parser";
import { contains } from "./partsWithUsage.ts";
import { renderedText } from "./renderedText.ts";
import { hasWords } from "./textUsage.ts";

/** These can't be translated alone: "z" may mean "with", "of" or "from". */
const preposition = /^(z|ze|w|we|o|u|na|do|od|po|za|dla|przez|przy)$/i;

/** Each text between tags is translated separately. Returns what is wrong if that can't work. */
export function findBrokenSentence(parts: readonly Node[]): string | undefined {
  /** What the current sentence ends with so far: words, or a value after words. */
  let previous: "words" | "value" | undefined;
  for (const [index, part] of parts.entries()) {
    if (part.type === "JSXText") {
      const text = renderedText(part.value);
      const sentences = text.split(/[.!?:;·|—/]/);
      if (previous === "value" && hasWords(sentences[0] ?? "")) {
        return "a value splits this sentence; write the whole sentence as one template";
      }
      const neighbours = [parts[index - 1], parts[index + 1]];
      if (preposition.test(text.trim()) && neighbours.some((node) => node?.type === "JSXElement")) {
        return "a preposition alone beside an element can't be translated; put it into the element";
      }
      if (text) previous = hasWords(sentences.at(-1) ?? "") ? "words" : undefined;
    } else if (part.type === "JSXExpressionContainer" && !contains(part, isElementOrComment)) {
      if (previous) previous = "value";
    } else previous = undefined;
  }
  return undefined;
}

const isElementOrComment = ({ type }: Node) =>
  type === "JSXElement" || type === "JSXEmptyExpression";
