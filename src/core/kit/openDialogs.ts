import { Listeners } from "../Listeners";

const open: HTMLDialogElement[] = [];
const listeners = new Listeners();

/** The topmost dialog; the rest of the page is inert while it is open. */
export const topDialog = (): HTMLDialogElement | undefined => open.at(-1);

/** Asks the topmost dialog to close. Returns whether there is one. */
export function closeTopDialog(): boolean {
  topDialog()?.dispatchEvent(new Event("cancel", { cancelable: true }));
  return open.length > 0;
}

/**
 * Calls the listener whenever the topmost dialog changes, before its element leaves the document.
 */
export const followTopDialog = listeners.listen;

export function dialogOpened(dialog: HTMLDialogElement): void {
  open.push(dialog);
  listeners.notify();
}

export function dialogClosed(dialog: HTMLDialogElement): void {
  const index = open.indexOf(dialog);
  if (index >= 0) open.splice(index, 1);
  listeners.notify();
}
