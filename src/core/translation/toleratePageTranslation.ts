/**
 * A browser that translates the page replaces texts with `<font>` elements. React doesn't notice:
 * it would fail to remove such a text, and change one that nobody sees. This puts the text back
 * first; the browser then translates it again.
 */
export function toleratePageTranslation(): void {
  const translations = new WeakMap<Node, Element>();
  const isTranslation = (node: Node | null): node is Element =>
    node instanceof Element && node.localName === "font";
  const observer = new MutationObserver(remember);
  observer.observe(document, { childList: true, subtree: true });

  function remember(changes: MutationRecord[]): void {
    const fonts = new Set<Node | null>();
    for (const { addedNodes, removedNodes, previousSibling, nextSibling } of changes) {
      const [added = null] = addedNodes;
      const [text] = removedNodes;
      if (isTranslation(added)) fonts.add(added);
      if (!(text instanceof Text)) continue;
      // Chrome inserts the translation before the text, and then removes the text.
      const font = [added, previousSibling, nextSibling].find((node) => fonts.delete(node));
      if (isTranslation(font ?? null)) translations.set(text, font as Element);
    }
  }

  function putBack(text: Node | null): void {
    if (!(text instanceof Text) || text.parentNode) return;
    remember(observer.takeRecords());
    translations.get(text)?.replaceWith(text);
    translations.delete(text);
  }

  /** Edge keeps the nodes, but moves them into a `<font>`. */
  function unwrap(parent: Node, child: Node | null): void {
    const font = child?.parentNode ?? null;
    if (font !== parent && isTranslation(font) && font.parentNode === parent) {
      font.replaceWith(...font.childNodes);
    }
  }

  const { removeChild, insertBefore } = Node.prototype;
  Node.prototype.removeChild = function <T extends Node>(this: Node, child: T): T {
    putBack(child);
    unwrap(this, child);
    return removeChild.call(this, child) as T;
  };
  Node.prototype.insertBefore = function <T extends Node>(
    this: Node,
    node: T,
    next: Node | null,
  ): T {
    putBack(next);
    unwrap(this, next);
    return insertBefore.call(this, node, next) as T;
  };
  const value = Object.getOwnPropertyDescriptor(Node.prototype, "nodeValue");
  Object.defineProperty(Node.prototype, "nodeValue", {
    ...value,
    set(this: Node, text: string | null) {
      putBack(this);
      value?.set?.call(this, text);
    },
  });
}
