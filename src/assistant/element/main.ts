/*
 * Registers the assistant's custom element, publishes its page API on `window` and announces that
 * with an event.
 */
import { AssistantElement } from "./AssistantElement";
import { createPageApi } from "./pageApi";

const name = "corvanta-assistant";

if (globalThis.customElements) {
  // Defining a name twice throws, so a second copy of the script must leave the first definition
  // in place.
  if (!customElements.get(name)) customElements.define(name, AssistantElement);
  if (!window.CorvantaAssistant) {
    window.CorvantaAssistant = createPageApi(name);
    // Sent after the assignment, so a listener can use the API straight away. A copy that finds
    // the API present sends nothing.
    window.dispatchEvent(new Event("corvanta-assistant-ready"));
  }
}
