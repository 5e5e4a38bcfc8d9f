/** A ref for the content after the last step: focuses it and scrolls to its top. */
export function focusContent(content: HTMLElement | null) {
  content?.focus();
  content?.scrollIntoView();
}
