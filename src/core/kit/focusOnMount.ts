/** A ref that focuses its element as soon as it is mounted. */
export function focusOnMount(element: HTMLElement | null): void {
  element?.focus();
  showTop(element);
}

/**
 * The same for content that replaces the control that the user has pressed. It leaves focus where
 * the user has moved it meanwhile.
 */
export function focusUnlessElsewhere(element: HTMLElement | null): void {
  if (document.activeElement !== document.body) return;
  element?.focus({ preventScroll: true });
  showTop(element);
}

/** If the content is higher than the window, a browser shows its end. */
function showTop(element: HTMLElement | null): void {
  if (element && element.getBoundingClientRect().top < 0) element.scrollIntoView();
}
