let name = "";
let unread = 0;
let printed = "";

/** The only function that sets the window's title. */
function write(): void {
  const count = unread > 99 ? "99+" : unread;
  const title = printed || (unread > 0 ? `(${count}) ${name}` : name);
  if (document.title === title) return;
  // The title is already in the current language and must not be translated again.
  document.querySelector("title")?.setAttribute("translate", "no");
  document.title = title;
}

/** Sets the screen's name, in the current language. */
export function setPageTitle(title: string): void {
  name = title;
  write();
}

/** Puts the number of unread items before the screen's name; 0 removes it. */
export function setUnreadInTitle(count: number): void {
  unread = count;
  write();
}

/**
 * Sets the title during printing, since browsers suggest it as the name of a saved PDF; "" ends it.
 */
export function setPrintTitle(title: string): void {
  printed = title;
  write();
}
