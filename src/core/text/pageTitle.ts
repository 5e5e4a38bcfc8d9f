let name = "";
let unread = 0;
let printed = "";

/** Writes the window's title: the only place that does. */
function write(): void {
  const count = unread > 99 ? "99+" : unread;
  const title = printed || (unread > 0 ? `(${count}) ${name}` : name);
  if (document.title === title) return;
  // It is in the language shown already; nobody else may put another in its place.
  document.querySelector("title")?.setAttribute("translate", "no");
  document.title = title;
}

/** Names the screen, in the language shown. */
export function nameWindow(title: string): void {
  name = title;
  write();
}

/** Puts the number of what waits for the user before the screen's name; 0 takes it away. */
export function countInTitle(count: number): void {
  unread = count;
  write();
}

/** Names the window after what it prints, since browsers name a saved PDF so; "" ends it. */
export function nameWindowForPrint(title: string): void {
  printed = title;
  write();
}
