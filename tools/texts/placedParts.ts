/*
 * Sorts the children of one syntax node by the place where their texts end up, without descending
 * further itself. Most nodes hand their own place on, change it to "unclear", or let a name choose
 * it; JSX has its own rules, since its attributes and children can differ. The result pairs
 * children with places, ready to be passed back in one by one. "code" is kept through calls,
 * fragments and elements, but a name that `namePlace` knows still overrides it.
 */
import { type JSXElement, type Node, visitorKeys } from "oxc-parser";
import { callPlace, namePlace, type Place } from "./places.ts";

type Placed = [part: Node | null, place: Place];

const shownAttributes = new Set(["title", "aria-label", "placeholder", "alt"]);
/**
 * For these tags only the children become code. Their attributes follow the usual rules.
 */
const ownContent = new Set(["NoTranslate", "code", "script", "style", "textarea"]);

/** Nodes that pass on the values of their parts, or return them. */
const passesOn =
  /^(Array|Await|Block|Catch|Chain|For|If|JSXExpression|Object|Return|Sequence|Spread|Switch|Try|TS(As|NonNull|Satisfies)Expression)/;

/** The parts of a node, each with the use of the texts in it. */
export function placedParts(node: Node, place: Place): Placed[] {
  const within = (inner: Place, ...parts: (Node | null)[]) =>
    parts.map((part): Placed => [part, inner]);

  switch (node.type) {
    case "ImportDeclaration":
    case "ExportAllDeclaration":
      return [];
    case "BinaryExpression":
      return within("code", node.left, node.right);
    case "ConditionalExpression":
      return [[node.test, "unclear"], ...within(place, node.consequent, node.alternate)];
    case "LogicalExpression":
      return [
        [node.left, node.operator === "&&" ? "unclear" : place],
        [node.right, place],
      ];
    case "MemberExpression":
      // A property name or index after the object is left out, so the key in `labels["open"]` is
      // not taken for a text, while the values of an object literal before the brackets are
      // reached.
      return [[node.object, place]];
    case "CallExpression":
    case "NewExpression": {
      // Without this check, an argument of a call nested in untranslated content could become a
      // text for users again.
      const inner = place === "code" ? place : callPlace(nameOf(node.callee));
      return [[node.callee, place], ...within(inner, ...node.arguments)];
    }
    case "TaggedTemplateExpression":
      return within("unclear", ...node.quasi.expressions);
    case "Property":
      // The key itself is not returned. If its name says nothing, the value takes the place of the
      // whole object, so nested objects inherit it level by level.
      return [[node.value, namePlace(nameOf(node.key)) ?? place]];
    case "VariableDeclarator":
      return within(namePlace(nameOf(node.id)) ?? "unclear", node.id, node.init);
    case "AssignmentExpression":
    case "AssignmentPattern":
      return within(namePlace(nameOf(node.left)) ?? "unclear", node.left, node.right);
    case "ArrowFunctionExpression":
    case "FunctionDeclaration":
    case "FunctionExpression": {
      // A named function can set the place of what it returns. An arrow function has no name here
      // and takes the place it was given, for example from the variable that holds it. Parameters
      // get "unclear" because their defaults are not returned values.
      const returned = (node.id && namePlace(node.id.name)) ?? place;
      return [...within("unclear", ...node.params), [node.body, returned]];
    }
    case "SwitchCase":
      // The value after `case` is compared, not returned, so it is left out.
      return within(place, ...node.consequent);
    case "JSXFragment":
      return within(place === "code" ? place : "shown", ...node.children);
    case "JSXElement":
      return elementParts(node, place);
  }
  // Blocks and `return` are among these nodes, which is how a function's place gets from its body
  // to the returned value.
  if (passesOn.test(node.type)) return within(place, ...partsOf(node));
  return node.type.startsWith("TS") ? [] : within("unclear", ...partsOf(node));
}

function elementParts({ openingElement, children }: JSXElement, place: Place): Placed[] {
  const tag = nameOf(openingElement.name);
  const isPlain = /^[a-z]/.test(tag);
  const { attributes } = openingElement;
  // Only the literal `translate="no"` counts. An expression such as `translate={mode}` leaves the
  // element translated.
  const isKept = attributes.some(
    (attribute) =>
      attribute.type === "JSXAttribute" &&
      nameOf(attribute.name) === "translate" &&
      attribute.value?.type === "Literal" &&
      attribute.value.value === "no",
  );
  // An element nested in a kept one receives "code" as its place and so stays code, at any depth.
  const drawn: Place = isKept || place === "code" ? "code" : "shown";

  const attributePlace = (name: string): Place => {
    if (/^on[A-Z]/.test(name)) return "unclear";
    if (shownAttributes.has(name)) return drawn;
    // The order matters: `alt` on an `img` has already been handled above, so only the remaining
    // attributes of plain elements, such as `href`, become code.
    if (isPlain || (tag.startsWith("Icon") && name === "name")) return "code";
    return namePlace(name) ?? "unclear";
  };
  return [
    ...attributes.map(
      (attribute): Placed =>
        attribute.type === "JSXAttribute"
          ? [attribute.value, attributePlace(nameOf(attribute.name))]
          : [attribute.argument, "unclear"],
    ),
    ...children.map((child): Placed => [child, ownContent.has(tag) ? "code" : drawn]),
  ];
}

function partsOf(node: Node): (Node | null)[] {
  return (visitorKeys[node.type] ?? []).flatMap((key) => (node as never)[key] ?? []);
}

/** Whether the condition is true for the node or any node inside it. */
export const holds = (node: Node, isSuch: (node: Node) => boolean): boolean =>
  isSuch(node) || partsOf(node).some((part) => part && holds(part, isSuch));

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
      // Patterns, computed callees and dotted tags such as `Menu.Item` end here. An empty tag name
      // is not lower case, so such an element is treated as a component.
      return "";
  }
}
