/**
 * An entry with a `tabIndex` gets focus itself: if its first button decides something, a second press
 * of Enter must not do so for an entry that nobody has read. An empty state gets focus only if it has
 * no button for what to do next.
 */
const targets = "li[tabindex], button:enabled, a[href], .empty:not(:has(button, a))";

/**
 * Remembers where a control is. If it has disappeared when the returned function is called, that
 * function moves focus to what is in its place now, or to the nearest control.
 */
export function placeOf(control: Element | null): () => void {
  const area = control?.closest<HTMLElement>("main, dialog, body");
  const path: { parent: Element; index: number }[] = [];
  for (let child = control; child?.parentElement && child.parentElement !== area; ) {
    const parent = child.parentElement;
    path.push({ parent, index: [...parent.children].indexOf(child) });
    child = parent;
  }

  return () => {
    if (!area?.isConnected || control?.isConnected || document.activeElement !== document.body) {
      return;
    }
    const next = path
      .filter(({ parent }) => parent.isConnected)
      .flatMap(({ parent, index }) => nearestFirst([...parent.children], index))
      .flatMap((entry) => [entry, ...entry.querySelectorAll(targets)])
      .find((element) => element.matches(targets) && element.checkVisibility());
    (next instanceof HTMLElement ? next : area).focus({ preventScroll: true });
  };
}

/** The entries from `index` on, then those before it. */
function nearestFirst(entries: Element[], index: number): Element[] {
  const before = entries.splice(0, Math.min(index, entries.length - 1));
  return [...entries, ...before.reverse()];
}
