/** The element with this ref takes the focus when it appears: the user goes on from there. */
export const takeFocus = (element: HTMLElement | null): void => element?.focus();
