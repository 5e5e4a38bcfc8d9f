import { Listeners } from "../Listeners";

const openDialogs: HTMLDialogElement[] = [];
const listeners = new Listeners();

/** The topmost dialog; the rest of the page is inert while it is open. */
export const topDialog = (): HTMLDialogElement | undefined => openDialogs.at(-1);

/** Asks the topmost dialog to close. Returns whether there is one. */
export function closeTopDialog(): boolean {
  topDialog()?.dispatchEvent(new Event("cancel", { cancelable: true }));
  return openDialogs.length > 0;
}

/**
 * Calls the listener whenever a dialog opens or closes. The element of a closing dialog is still in
 * the document then.
 */
export const followTopDialog = listeners.listen;

export function dialogOpened(dialog: HTMLDialogElement): void {
  openDialogs.push(dialog);
  listeners.notify();
}

export function dialogClosed(dialog: HTMLDialogElement): void {
  const index = openDialogs.indexOf(dialog);
  if (index >= 0) openDialogs.splice(index, 1);
  listeners.notify();
}
