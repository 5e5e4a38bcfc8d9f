import {
  type Comment,
  type Expression,
  type Node,
  parseSync,
  type StringLiteral,
} from "oxc-parser";
import { normalizeUiText } from "../../src/core/translation/normalizeUiText.ts";
import { findBrokenSentence } from "./findBrokenSentence.ts";
import { contains, partsWithUsage } from "./partsWithUsage.ts";
import { renderedText } from "./renderedText.ts";
import { hasWords, isShown, type TextUsage } from "./textUsage.ts";

interface SourceText {
  /** Normalised, with `{p0}`, `{p1}`… in place of values. */
  text: string;
  line: number;
  /** Whether users see it. The other texts help to find translations that are no longer used. */
  shown: boolean;
}

export interface Findings {
  texts: SourceText[];
  /** Sentences that can't be translated the way they are written. */
  faults: { line: number; message: string }[];
}

/**
 * Finds the texts that a source file shows to users. A comment that starts with `untranslated:` and
 * a reason excludes the statement, entry or value after it.
 */
export function findTexts(file: string, source: string): Findings {
  const { program, comments, errors } = parseSync(file, source, { preserveParens: false });
  if (errors[0]) return { texts: [], faults: [{ line: 1, message: errors[0].message }] };

  const found: Findings = { texts: [], faults: [] };
  const excludedPositions = new Set(
    comments.filter(isUntranslatedComment).map(({ end }) => codeAfter(source, end)),
  );
  for (const statement of program.body) visit(statement, "unclear");
  return found;

  function visit(node: Node, usage: TextUsage) {
    if (excludedPositions.has(node.start)) return;
    if (isText(node)) add(node, node.value, usage);
    else if (node.type === "JSXText") add(node, renderedText(node.value), usage);
    else if (isSentence(node)) addSentence(node, usage);
    else {
      const parts = partsWithUsage(node, usage);
      const shownChildren = parts.flatMap(([part, inner]) =>
        part && inner === "shown" ? [part] : [],
      );
      const broken = "children" in node && findBrokenSentence(shownChildren);
      if (broken) fault(node, broken);
      for (const [part, inner] of parts) if (part) visit(part, inner);
    }
  }

  function add(node: Node, text: string, usage: TextUsage): boolean {
    const normal = normalizeUiText(text);
    const shown = isShown(normal, usage);
    if (normal) found.texts.push({ text: normal, line: lineOf(node), shown });
    return shown;
  }

  function addSentence(node: Node, usage: TextUsage) {
    const { pieces, values } = readSentence(node);
    const text = pieces.reduce((all, piece, index) => `${all}{p${index - 1}}${piece}`);
    const shown = add(node, text, usage) && hasWords(text);
    if (shown && values.length > 6) fault(node, "a sentence can hold at most six values");
    if (shown && values.some((value) => contains(value, isSentenceWithValues))) {
      fault(
        node,
        "a sentence with values is inside another one; write each as a separate, whole text",
      );
    }
    if (
      shown &&
      values.some((value, index) => index && !pieces[index] && contains(value, isText))
    ) {
      fault(node, "words directly after a value, without a space, can't be told apart from it");
    }
    for (const value of values)
      visit(value, shown ? "shown" : usage === "code" ? usage : "unclear");
  }

  function fault(node: Node, message: string) {
    found.faults.push({ line: lineOf(node), message });
  }

  function lineOf({ start }: Node): number {
    // The text of an element may start with the line break before it.
    return source.slice(0, start + source.slice(start).search(/\S/)).split("\n").length;
  }
}

const isUntranslatedComment = ({ value }: Comment) => /^[\s*]*untranslated:/m.test(value);

/** The position of the first code after a comment and any further comments. */
function codeAfter(source: string, end: number): number {
  const gap = /(?:\s|\/\/.*|\/\*[\s\S]*?\*\/)*/y;
  gap.lastIndex = end;
  return end + (gap.exec(source)?.[0].length ?? 0);
}

const isText = (node: Node): node is StringLiteral =>
  node.type === "Literal" && typeof node.value === "string";

const isSum = (node: Node) => node.type === "BinaryExpression" && node.operator === "+";

const isSentence = (node: Node) => node.type === "TemplateLiteral" || isSum(node);

const isSentenceWithValues = (node: Node) => {
  if (!isSentence(node)) return false;
  const { pieces } = readSentence(node);
  return pieces.length > 1 && hasWords(pieces.join(" "));
};

/**
 * Splits a template, or a sum of texts and values, into its fixed pieces and the values between
 * them.
 */
function readSentence(node: Node): { pieces: string[]; values: Expression[] } {
  if (node.type === "TemplateLiteral") {
    const pieces = node.quasis.map(({ value }) => value.cooked ?? "");
    return { pieces, values: node.expressions };
  }
  if (node.type === "BinaryExpression" && isSum(node)) {
    const left = readSentence(node.left);
    const right = readSentence(node.right);
    const [next = "", ...later] = right.pieces;
    const pieces = [...left.pieces.slice(0, -1), (left.pieces.at(-1) ?? "") + next, ...later];
    return { pieces, values: [...left.values, ...right.values] };
  }
  if (isText(node)) return { pieces: [node.value], values: [] };
  return { pieces: ["", ""], values: [node as Expression] };
}
