// The entry point of `corvanta-assistant.js`, which adds the floating assistant to any page. It is
// built separately from the application.

import { AssistantElement } from "./AssistantElement";
import { createPageApi } from "./pageApi";

const name = "corvanta-assistant";

if (globalThis.customElements) {
  if (!customElements.get(name)) customElements.define(name, AssistantElement);
  if (!window.CorvantaAssistant) {
    window.CorvantaAssistant = createPageApi(name);
    window.dispatchEvent(new Event("corvanta-assistant-ready"));
  }
}
