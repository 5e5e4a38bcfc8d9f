// untranslated: selectors.
const entries = "li, tbody tr, article, .empty";
const sections = "section, main, dialog";

/**
 * Remembers where a control is. If it has disappeared when the returned function is called, that
 * function moves focus to the control's entry in the list, or to the one that is now in its place,
 * or else to the section. Never to a button: the next Space or Enter could undo the last action, or
 * decide about an entry that the user has not read.
 */
export function placeOf(control: Element | null): () => void {
  const area = control?.closest<HTMLElement>("main, dialog");
  if (!control || !area) return () => {};
  const entry = control.closest(`${entries}, section`);
  // A dialog can be inside the entry that opened it.
  const start = entry && area.contains(entry) ? entry : control;
  const path: { parent: Element; index: number }[] = [];
  for (let child = start; child !== area && child.parentElement; child = child.parentElement) {
    const parent = child.parentElement;
    path.push({ parent, index: [...parent.children].indexOf(child) });
  }

  return () => {
    if (!area.isConnected || control.isConnected || document.activeElement !== document.body) {
      return;
    }
    const remaining = path.filter(({ parent }) => parent.isConnected);
    const section = remaining[0]?.parent.closest<HTMLElement>(sections) ?? area;
    const others = remaining
      .flatMap(({ parent, index }) => nearestFirst([...parent.children], index))
      .flatMap((element) => [element, ...element.querySelectorAll(entries)])
      // Other sections are about something else.
      .filter((element) => element.matches(entries) && element.closest(sections) === section);
    const next = [start, ...others, section].find((element) => element.checkVisibility());
    const target = next instanceof HTMLElement ? next : area;
    if (target.tabIndex < 0) target.tabIndex = -1;
    target.focus({ preventScroll: true });
    // A decision can move an entry within its list. With a mouse, the user goes on where they are.
    if (target.matches(":focus-visible")) target.scrollIntoView({ block: "nearest" });
  };
}

/** The entries from `index` on, then those before it. */
function nearestFirst(entries: Element[], index: number): Element[] {
  const before = entries.splice(0, Math.min(index, entries.length - 1));
  return [...entries, ...before.reverse()];
}
