import { Listeners } from "../Listeners";

const open: HTMLDialogElement[] = [];
const listeners = new Listeners();

/** The dialog on top of all others; the rest of the page is out of reach meanwhile. */
export const topDialog = (): HTMLDialogElement | undefined => open.at(-1);

/** Tells the top dialog that the user wants to close it; answers whether there is one. */
export function closeTopDialog(): boolean {
  topDialog()?.dispatchEvent(new Event("cancel", { cancelable: true }));
  return open.length > 0;
}

/** Called with each change of the top dialog, before its page leaves the document. */
export const followTopDialog = listeners.listen;

export function dialogOpened(dialog: HTMLDialogElement): void {
  open.push(dialog);
  listeners.notify();
}

export function dialogClosed(dialog: HTMLDialogElement): void {
  const place = open.indexOf(dialog);
  if (place >= 0) open.splice(place, 1);
  listeners.notify();
}
