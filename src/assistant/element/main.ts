import { AssistantElement } from "./AssistantElement";
import { createPageObject } from "./pageObject";

const name = "corvanta-assistant";

if (globalThis.customElements) {
  if (!customElements.get(name)) customElements.define(name, AssistantElement);
  if (!window.CorvantaAssistant) {
    window.CorvantaAssistant = createPageObject(name);
    window.dispatchEvent(new Event("corvanta-assistant-ready"));
  }
}
