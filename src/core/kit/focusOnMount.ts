/** A ref that focuses its element as soon as it is mounted. */
export const focusOnMount = (element: HTMLElement | null): void => element?.focus();

/**
 * The same for content that replaces the control that the user has pressed. It leaves focus where
 * the user has moved it meanwhile.
 */
export const focusUnlessElsewhere = (element: HTMLElement | null): void => {
  if (document.activeElement === document.body) element?.focus({ preventScroll: true });
};
