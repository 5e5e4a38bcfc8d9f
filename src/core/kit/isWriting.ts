export const isTextField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement &&
  (element.matches("input, textarea") || element.isContentEditable);

/**
 * Whether the user may be typing. Don't move focus then: the next keys would go to another element,
 * where a space presses a button. An empty field in a shadow tree, such as the assistant's, does
 * not count.
 */
export function isWriting(): boolean {
  const { activeElement } = document;
  let focused = activeElement;
  while (focused?.shadowRoot?.activeElement) focused = focused.shadowRoot.activeElement;
  if (!focused || focused.matches(":disabled")) return false;
  if (!isTextField(focused) && !focused.matches("select")) return false;
  return focused === activeElement || !("value" in focused) || focused.value !== "";
}
