/**
 * A ref for the message that a mission or exercise is finished: focuses the message and scrolls to
 * its top.
 */
export function focusContent(content: HTMLElement | null) {
  content?.focus();
  content?.scrollIntoView();
}
