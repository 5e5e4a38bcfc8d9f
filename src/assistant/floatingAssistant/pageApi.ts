import { AssistantElement } from "./AssistantElement";
import {
  type AssistantActionDefinition,
  registerAction,
  setContext,
  sharedStore,
} from "./pageActions";
import type { PageContextProvider } from "./pageContext";

/** The API through which a page controls its assistant. */
interface CorvantaAssistant {
  readonly version: string;
  setContext: (provider: PageContextProvider) => void;
  registerAction: (name: string, definition: AssistantActionDefinition) => void;
  unregisterAction: (name: string) => void;
  open: () => void;
  close: () => void;
  /** Resolves when the question and all its follow-up turns are done. */
  ask: (text: string) => Promise<void>;
}

declare global {
  interface Window {
    CorvantaAssistant?: CorvantaAssistant;
  }
}

export function createPageApi(elementName: string): CorvantaAssistant {
  const store = sharedStore();
  const element = () => {
    const found = document.querySelector(elementName);
    return found instanceof AssistantElement ? found : undefined;
  };
  return {
    version: "0.3.0",
    setContext: (provider) => setContext(store, provider),
    registerAction: (name, definition) => registerAction(store, name, definition),
    unregisterAction: (name) => void store.actions.delete(name),
    open: () => void element()?.open(),
    close: () => element()?.close(),
    ask: async (text) => element()?.ask(text),
  };
}
