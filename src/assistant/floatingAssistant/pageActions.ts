import { isObject } from "../../core/isObject";
import { cutText } from "../../core/text/cutText";
import type { AssistantActionDeclaration } from "../protocol/assistantClient";
import { type AssistantActionCall, actionNamePattern } from "../protocol/checks";
import { assistantLimits } from "../protocol/limits";
import type { PageContextProvider } from "./pageContext";
import { elementTexts } from "./texts";

type Arguments = AssistantActionCall["arguments"];

/** An action that the page can run for the assistant. */
export interface AssistantActionDefinition {
  /** Returns a summary for the assistant: a text, or an object with a `summary`. */
  handler: (given: Arguments) => unknown;
  description?: string;
  /** A JSON schema of the arguments. */
  parameters?: object;
  /** Only `false` runs the action without asking the user. */
  confirm?: boolean;
  /** Describes the action when the user is asked for permission. */
  label?: (given: Arguments) => unknown;
}

/** The page's context and actions, shared by all copies of the script on a page. */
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
  if (typeof name !== "string" || !actionNamePattern.test(name)) {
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

const MAX_LABEL = 300;
const MAX_SUMMARY = 200;
const MAX_VALUE = 60;

/** Describes the action to the user: its own label, or else its name and arguments. */
export function actionCallLabel(
  { name, arguments: given }: AssistantActionCall,
  definition?: AssistantActionDefinition,
): string {
  try {
    const label = definition?.label?.(structuredClone(given));
    if (typeof label === "string" && label.trim()) return cutText(label.trim(), MAX_LABEL);
  } catch {
    // Describe the action by its name and arguments instead.
  }
  const summary = summariseActionArguments(given);
  return summary ? `${name} (${summary})` : name;
}

function summariseActionArguments(given: Arguments): string {
  const summary = Object.entries(given)
    .map(([name, value]) => `${name}: ${summariseValue(value)}`)
    .join(", ");
  return summary.length > MAX_SUMMARY ? `${cutText(summary, MAX_SUMMARY - 1)}…` : summary;
}

function summariseValue(value: unknown): string {
  if (typeof value === "string") return `„${shortened(value)}”`;
  if (value === null) return elementTexts.nothing;
  return shortened(JSON.stringify(value) ?? "…");
}

const shortened = (text: string) =>
  text.length > MAX_VALUE ? `${cutText(text, MAX_VALUE)}…` : text;
