/** What follows the last step takes the keyboard, and is read from its top however far the step was scrolled. */
export function takeOver(content: HTMLElement | null) {
  content?.focus();
  content?.scrollIntoView();
}
