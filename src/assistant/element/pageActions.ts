import { isObject } from "../../core/isObject";
import { cutText } from "../../core/text/cutText";
import type { AssistantActionDeclaration } from "../protocol/assistantClient";
import { type AssistantActionCall, actionName } from "../protocol/checks";
import { assistantLimits } from "../protocol/limits";
import type { PageContextProvider } from "./pageContext";
import { elementTexts } from "./texts";

type Arguments = AssistantActionCall["arguments"];

/** Something that the page can do when the assistant asks for it. */
export interface AssistantActionDefinition {
  /** Answers a summary for the assistant: a text, or an object with a `summary`. */
  handler: (given: Arguments) => unknown;
  description?: string;
  /** A JSON schema of the arguments. */
  parameters?: object;
  /** Only `false` lets it run without asking the user. */
  confirm?: boolean;
  /** What the user reads before it runs. */
  label?: (given: Arguments) => unknown;
}

/** What the page has told about itself; every copy of the script on a page shares it. */
export interface AssistantStore {
  context: PageContextProvider;
  actions: Map<string, AssistantActionDefinition>;
}

const storeKey = Symbol.for("corvanta-assistant.store");

export function sharedStore(): AssistantStore {
  const page: { [storeKey]?: AssistantStore } & object = globalThis;
  page[storeKey] ??= { context: null, actions: new Map() };
  return page[storeKey];
}

export function setContext(store: AssistantStore, provider: PageContextProvider): void {
  if (typeof provider !== "object" && typeof provider !== "function") {
    throw new TypeError(elementTexts.wrongContext);
  }
  store.context = provider;
}

export function registerAction(
  { actions }: AssistantStore,
  name: string,
  definition: AssistantActionDefinition,
): void {
  if (typeof name !== "string" || !actionName.test(name)) {
    throw new TypeError(elementTexts.wrongActionName);
  }
  if (typeof definition?.handler !== "function") throw new TypeError(elementTexts.noHandler);
  if (!actions.has(name) && actions.size >= assistantLimits.actions) {
    throw new RangeError(elementTexts.tooManyActions);
  }
  actions.set(name, { ...definition });
}

export const actionDeclarations = ({ actions }: AssistantStore): AssistantActionDeclaration[] =>
  [...actions].map(([name, { description = "", parameters }]) => ({
    name,
    description: cutText(String(description), assistantLimits.actionDescription),
    parameters: isObject(parameters) ? parameters : { type: "object", properties: {} },
  }));

const LABEL = 300;
const SUMMARY = 200;
const VALUE = 60;

/** What the user is asked to allow. */
export function actionCallLabel(
  { name, arguments: given }: AssistantActionCall,
  definition?: AssistantActionDefinition,
): string {
  try {
    const label = definition?.label?.(structuredClone(given));
    if (typeof label === "string" && label.trim()) return cutText(label.trim(), LABEL);
  } catch {
    // Its name and arguments say it, too.
  }
  const summary = summariseActionArguments(given);
  return summary ? `${name} (${summary})` : name;
}

export function summariseActionArguments(given: Arguments): string {
  const summary = Object.entries(given)
    .map(([name, value]) => `${name}: ${summariseValue(value)}`)
    .join(", ");
  return summary.length > SUMMARY ? `${cutText(summary, SUMMARY - 1)}…` : summary;
}

function summariseValue(value: unknown): string {
  if (typeof value === "string") return `„${shortened(value)}”`;
  if (value === null) return elementTexts.nothing;
  return shortened(JSON.stringify(value) ?? "…");
}

const shortened = (text: string) => (text.length > VALUE ? `${cutText(text, VALUE)}…` : text);
