import {
  type Comment,
  type Expression,
  type JSXChild,
  type JSXElement,
  type Node,
  parseSync,
  type StringLiteral,
  visitorKeys,
} from "oxc-parser";
import { normalizeUiText } from "../../src/core/translation/normalizeUiText";
import { drawnText } from "./drawnText";
import { callPlace, hasWords, isShown, namePlace, type Place } from "./places";

export interface SourceText {
  /** In normal form, with `{p0}`, `{p1}`… where values go. */
  text: string;
  line: number;
  /** Whether a user reads it. The others only tell that a pair is still in use. */
  shown: boolean;
}

export interface Findings {
  texts: SourceText[];
  /** Sentences that cannot be translated the way they are written. */
  faults: { line: number; message: string }[];
}

/** Nodes whose parts reach the same place as they do. */
const transparent = new Set([
  "ArrayExpression",
  "AwaitExpression",
  "ChainExpression",
  "JSXExpressionContainer",
  "ObjectExpression",
  "ParenthesizedExpression",
  "SequenceExpression",
  "SpreadElement",
  "TSAsExpression",
  "TSNonNullExpression",
  "TSSatisfiesExpression",
]);

const shownAttributes = new Set(["title", "aria-label", "placeholder", "alt"]);
const keepsContent = new Set(["NoTranslate", "code", "script", "style", "textarea"]);

/** Reads a source file for the texts that its screens show. */
export function findTexts(file: string, source: string): Findings {
  const { program, comments, errors } = parseSync(file, source);
  if (errors[0]) throw new Error(`${file}: ${errors[0].message}`);
  const leftOut = new Set(comments.filter(isException).map(({ end }) => tokenAfter(source, end)));
  const found: Findings = { texts: [], faults: [] };
  let returned: Place = "unclear";
  visitAll(program.body, "unclear");
  return found;

  function visitAll(nodes: readonly (Node | null)[], place: Place) {
    for (const node of nodes) if (node) visit(node, place);
  }

  function visit(node: Node, place: Place): void {
    if (leftOut.has(node.start)) return;
    switch (node.type) {
      case "Literal":
        if (typeof node.value === "string") add(node, node.value, place);
        return;
      case "JSXText":
        add(node, drawnText(node.value), place);
        return;
      case "TemplateLiteral": {
        const pieces = node.quasis.map(({ value }) => value.cooked ?? "");
        return addSentence(node, pieces, node.expressions, place);
      }
      case "BinaryExpression":
        if (node.operator === "+") return addSum(node, place);
        return visitAll([node.left, node.right], "code");
      case "ConditionalExpression":
        visit(node.test, "unclear");
        return visitAll([node.consequent, node.alternate], place);
      case "LogicalExpression":
        visit(node.left, node.operator === "&&" ? "unclear" : place);
        return visit(node.right, place);
      case "SwitchCase":
        return visitAll(node.consequent, "unclear");
      case "MemberExpression":
        return visit(node.object, place);
      case "CallExpression":
      case "NewExpression":
        visit(node.callee, place);
        return visitAll(node.arguments, place === "code" ? place : callPlace(nameOf(node.callee)));
      case "Property":
        return visit(node.value, namePlace(nameOf(node.key)) ?? place);
      case "VariableDeclarator":
        return visitAll([node.id, node.init], namePlace(nameOf(node.id)) ?? "unclear");
      case "AssignmentExpression":
      case "AssignmentPattern":
        return visitAll([node.left, node.right], namePlace(nameOf(node.left)) ?? "unclear");
      case "ArrowFunctionExpression":
      case "FunctionDeclaration":
      case "FunctionExpression": {
        const outer = returned;
        returned = (node.id && namePlace(node.id.name)) ?? place;
        visitAll(node.params, "unclear");
        if (node.body) visit(node.body, returned);
        returned = outer;
        return;
      }
      case "ReturnStatement":
        return visitAll([node.argument], returned);
      case "JSXFragment":
        return visitChildren(node.children, place === "code" ? place : "shown");
      case "JSXElement":
        return visitElement(node, place);
      case "ImportDeclaration":
      case "ExportAllDeclaration":
        return;
    }
    if (transparent.has(node.type)) visitAll(partsOf(node), place);
    else if (!node.type.startsWith("TS")) visitAll(partsOf(node), "unclear");
  }

  function visitElement({ openingElement, children }: JSXElement, place: Place) {
    const tag = nameOf(openingElement.name);
    const isPlain = /^[a-z]/.test(tag);
    const translate = openingElement.attributes.find(
      (attribute) => attribute.type === "JSXAttribute" && nameOf(attribute.name) === "translate",
    );
    const own = translate && source.slice(translate.start, translate.end).endsWith('"no"');
    const around: Place = own || place === "code" ? "code" : "shown";
    for (const attribute of openingElement.attributes) {
      if (attribute.type === "JSXSpreadAttribute") visit(attribute.argument, "unclear");
      else if (attribute.value) {
        const name = nameOf(attribute.name);
        if (/^on[A-Z]/.test(name)) visit(attribute.value, "unclear");
        else if (shownAttributes.has(name)) visit(attribute.value, around);
        else if (isPlain || (tag === "Icon" && name === "name")) visit(attribute.value, "code");
        else visit(attribute.value, namePlace(name) ?? "unclear");
      }
    }
    visitChildren(children, keepsContent.has(tag) ? "code" : around);
  }

  function visitChildren(children: readonly JSXChild[], place: Place) {
    if (place === "shown" && hasSplitSentence(children)) {
      fault(children[0], "a value stands inside a sentence; write it whole: {`… ${value} …`}");
    }
    visitAll(children, place);
  }

  function addSum(node: Node, place: Place) {
    const parts = sumParts(node);
    if (!parts.some(isText)) return visitAll(parts, place);
    const pieces = [""];
    const values: Expression[] = [];
    for (const part of parts) {
      if (isText(part)) pieces[pieces.length - 1] += part.value;
      else {
        values.push(part);
        pieces.push("");
      }
    }
    addSentence(node, pieces, values, place);
  }

  function addSentence(node: Node, pieces: string[], values: readonly Expression[], place: Place) {
    const text = pieces.reduce((all, piece, index) => `${all}{p${index - 1}}${piece}`);
    const shown = add(node, text, place);
    visitAll(values, shown ? "shown" : place === "code" ? place : "unclear");
  }

  function add(node: Node, text: string, place: Place): boolean {
    const normal = normalizeUiText(text);
    const shown = isShown(normal, place);
    if (hasWords(normal)) found.texts.push({ text: normal, line: lineOf(node), shown });
    return shown;
  }

  function fault(node: Node | undefined, message: string) {
    found.faults.push({ line: node ? lineOf(node) : 1, message });
  }

  function lineOf(node: Node): number {
    // The text of an element begins with the line break before it.
    const start = node.start + (source.slice(node.start, node.end).match(/^\s*/)?.[0].length ?? 0);
    return source.slice(0, start).split("\n").length;
  }
}

const isException = ({ value }: Comment) => /^\s*untranslated:/.test(value);

/** Where the code goes on after a comment and those that follow it. */
function tokenAfter(source: string, end: number): number {
  const gap = /(?:\s|\/\/.*|\/\*[\s\S]*?\*\/)*/y;
  gap.lastIndex = end;
  return end + (gap.exec(source)?.[0].length ?? 0);
}

function partsOf(node: Node): (Node | null)[] {
  return (visitorKeys[node.type] ?? []).flatMap((key) => (node as never)[key] ?? []);
}

/** The name by which a key, a callee or a variable is known. */
function nameOf(node: Node): string {
  switch (node.type) {
    case "Identifier":
    case "JSXIdentifier":
      return node.name;
    case "Literal":
      return String(node.value);
    case "MemberExpression":
      return nameOf(node.property);
    case "AssignmentPattern":
      return nameOf(node.left);
    default:
      return "";
  }
}

const isText = (node: Node): node is StringLiteral =>
  node.type === "Literal" && typeof node.value === "string";

function sumParts(node: Expression): Expression[] {
  if (node.type === "ParenthesizedExpression") return sumParts(node.expression);
  if (node.type !== "BinaryExpression" || node.operator !== "+") return [node];
  return [...sumParts(node.left as Expression), ...sumParts(node.right)];
}

/** Whether words stand on both sides of a value without the end of a sentence between them. */
function hasSplitSentence(children: readonly JSXChild[]): boolean {
  let state: "" | "words" | "value" = "";
  for (const child of children) {
    if (child.type === "JSXText") {
      const text = drawnText(child.value);
      if (!text) continue;
      const [first = ""] = text.split(/[.!?:;·|—/]/);
      if (state === "value" && /\p{L}/u.test(first)) return true;
      const last = text.split(/[.!?:;·|—/]/).at(-1) ?? "";
      state = /\p{L}/u.test(last) ? "words" : "";
    } else if (child.type === "JSXExpressionContainer" && !holdsElement(child)) {
      if (state) state = "value";
    } else state = "";
  }
  return false;
}

const holdsElement = (node: Node): boolean =>
  node.type === "JSXElement" ||
  node.type === "JSXEmptyExpression" ||
  partsOf(node).some((part) => part && holdsElement(part));
