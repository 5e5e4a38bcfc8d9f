let screenName = "";
let unread = 0;
let printTitle = "";

/** The only function that sets the window's title. */
function write(): void {
  const count = unread > 99 ? "99+" : unread;
  const title = printTitle || (unread > 0 ? `(${count}) ${screenName}` : screenName);
  if (document.title === title) return;
  // The title is already in the current language and must not be translated again.
  document.querySelector("title")?.setAttribute("translate", "no");
  document.title = title;
}

/** Sets the screen's name, in the current language. */
export function setPageTitle(title: string): void {
  screenName = title;
  write();
}

/** Puts the number of unread items before the screen's name; 0 removes it. */
export function setUnreadInTitle(count: number): void {
  unread = count;
  write();
}

/**
 * Replaces the title during printing, since browsers suggest it as the name of a saved PDF. Pass ""
 * to restore the usual title.
 */
export function setPrintTitle(title: string): void {
  printTitle = title;
  write();
}
