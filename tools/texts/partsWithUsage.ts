/*
 * Takes one step down a syntax tree: given a node and how its texts are used, it returns the child
 * nodes, each with the usage that holds there. A whole tree is covered by calling it again on the
 * returned parts with their own usage, so usage travels from the outside in. A telling name on the
 * way, such as a `title` property, replaces the usage from outside. Parts left out of the result,
 * such as imports and types, are not reached by such a walk. Nothing is kept between calls.
 */
import { type JSXElement, type Node, visitorKeys } from "oxc-parser";
import { type TextUsage, usageOfCall, usageOfName } from "./textUsage.ts";

type PartWithUsage = [part: Node | null, usage: TextUsage];

const shownAttributes = new Set(["title", "aria-label", "placeholder", "alt"]);
/**
 * These tags affect only their children. A `placeholder` on a `textarea` is still shown.
 */
const untranslatedTags = new Set(["NoTranslate", "code", "script", "style", "textarea"]);

/** Nodes that pass on the values of their parts, or return them. */
const passesOn =
  /^(Array|Await|Block|Catch|Chain|For|If|JSXExpression|Object|Return|Sequence|Spread|Switch|Try|TS(As|NonNull|Satisfies)Expression)/;

/** The parts of a node, and for each how its texts are used. */
export function partsWithUsage(node: Node, usage: TextUsage): PartWithUsage[] {
  const withUsage = (inner: TextUsage, ...parts: (Node | null)[]) =>
    parts.map((part): PartWithUsage => [part, inner]);

  switch (node.type) {
    case "ImportDeclaration":
    case "ExportAllDeclaration":
      return [];
    case "BinaryExpression":
      // Both sides count as code, as in `kind === "draft"`. This covers joining with `+` too.
      return withUsage("code", node.left, node.right);
    case "ConditionalExpression":
      return [[node.test, "unclear"], ...withUsage(usage, node.consequent, node.alternate)];
    case "LogicalExpression":
      // `isNew && "Nowe"` yields its right side as the text, so the left is only a test. `name ||
      // "Brak"` can yield either side, so both keep the usage.
      return [
        [node.left, node.operator === "&&" ? "unclear" : usage],
        [node.right, usage],
      ];
    case "MemberExpression":
      return [[node.object, usage]];
    case "CallExpression":
    case "NewExpression": {
      // Code stays code inside a call. Otherwise the last name of the callee decides: an argument
      // of `toast` is shown, one of `new Error` is an error. The callee keeps the outer usage,
      // which reaches the array in `["a", "b"].join(", ")`.
      const inner = usage === "code" ? usage : usageOfCall(nameOf(node.callee));
      return [[node.callee, usage], ...withUsage(inner, ...node.arguments)];
    }
    case "TaggedTemplateExpression":
      return withUsage("unclear", ...node.quasi.expressions);
    case "Property":
      return [[node.value, usageOfName(nameOf(node.key)) ?? usage]];
    case "VariableDeclarator":
      // The left side is returned too because a pattern can hold default texts. In `const { title
      // = "Bez nazwy" } = props` the pattern has no name and starts as unclear, then its `title`
      // property makes the default shown.
      return withUsage(usageOfName(nameOf(node.id)) ?? "unclear", node.id, node.init);
    case "AssignmentExpression":
    case "AssignmentPattern":
      return withUsage(usageOfName(nameOf(node.left)) ?? "unclear", node.left, node.right);
    case "ArrowFunctionExpression":
    case "FunctionDeclaration":
    case "FunctionExpression": {
      const returned = (node.id && usageOfName(node.id.name)) ?? usage;
      return [...withUsage("unclear", ...node.params), [node.body, returned]];
    }
    case "SwitchCase":
      return withUsage(usage, ...node.consequent);
    case "JSXFragment":
      return withUsage(usage === "code" ? usage : "shown", ...node.children);
    case "JSXElement":
      return elementParts(node, usage);
  }
  if (passesOn.test(node.type)) return withUsage(usage, ...partsOf(node));
  // Other TypeScript nodes are types, whose string literals are not texts. A plain statement
  // inside a function starts again as unclear, whatever the function returns.
  return node.type.startsWith("TS") ? [] : withUsage("unclear", ...partsOf(node));
}

function elementParts({ openingElement, children }: JSXElement, usage: TextUsage): PartWithUsage[] {
  const tag = nameOf(openingElement.name);
  const isHtmlElement = /^[a-z]/.test(tag);
  const { attributes } = openingElement;
  const isUntranslated = attributes.some(
    (attribute) =>
      attribute.type === "JSXAttribute" &&
      nameOf(attribute.name) === "translate" &&
      attribute.value?.type === "Literal" &&
      attribute.value.value === "no",
  );
  const shownUsage: TextUsage = isUntranslated || usage === "code" ? "code" : "shown";

  const usageOfAttribute = (name: string): TextUsage => {
    // This must come before the check for HTML elements, or texts inside the `onClick` of a
    // `button` would count as code.
    if (/^on[A-Z]/.test(name)) return "unclear";
    if (shownAttributes.has(name)) return shownUsage;
    if (isHtmlElement || (tag.startsWith("Icon") && name === "name")) return "code";
    return usageOfName(name) ?? "unclear";
  };
  return [
    ...attributes.map(
      (attribute): PartWithUsage =>
        attribute.type === "JSXAttribute"
          ? [attribute.value, usageOfAttribute(nameOf(attribute.name))]
          : [attribute.argument, "unclear"],
    ),
    ...children.map(
      (child): PartWithUsage => [child, untranslatedTags.has(tag) ? "code" : shownUsage],
    ),
  ];
}

function partsOf(node: Node): (Node | null)[] {
  // A missing child is dropped, but a hole in an array literal stays as null, so callers must
  // expect null parts.
  return (visitorKeys[node.type] ?? []).flatMap((key) => (node as never)[key] ?? []);
}

/** Whether the condition is true for the node or any node inside it. */
export const contains = (node: Node, condition: (node: Node) => boolean): boolean =>
  condition(node) || partsOf(node).some((part) => part && contains(part, condition));

/** The name of a key, a called function, a variable or an element. */
function nameOf(node: Node): string {
  switch (node.type) {
    case "Identifier":
    case "JSXIdentifier":
      return node.name;
    case "Literal":
      return String(node.value);
    case "MemberExpression":
      return nameOf(node.property);
    default:
      return "";
  }
}
