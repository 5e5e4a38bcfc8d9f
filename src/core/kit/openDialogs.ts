const open: HTMLDialogElement[] = [];
const followers = new Set<() => void>();

/** The dialog on top of all others; the rest of the page is out of reach meanwhile. */
export const topDialog = (): HTMLDialogElement | undefined => open.at(-1);

/** Tells the top dialog that the user wants to close it; answers whether there is one. */
export function closeTopDialog(): boolean {
  topDialog()?.dispatchEvent(new Event("cancel", { cancelable: true }));
  return open.length > 0;
}

/** Called with each change of the top dialog, before its page leaves the document. */
export function followTopDialog(tell: () => void): () => void {
  followers.add(tell);
  return () => followers.delete(tell);
}

export function dialogOpened(dialog: HTMLDialogElement): void {
  open.push(dialog);
  for (const tell of followers) tell();
}

export function dialogClosed(dialog: HTMLDialogElement): void {
  const place = open.indexOf(dialog);
  if (place >= 0) open.splice(place, 1);
  for (const tell of followers) tell();
}
