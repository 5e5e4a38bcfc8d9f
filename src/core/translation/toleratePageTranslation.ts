/**
 * A browser that translates the page replaces texts with `<font>` elements. React doesn't notice:
 * it fails when it removes such a text, and changes one that nobody sees. This puts the text back
 * first; the browser then translates it again.
 */
export function toleratePageTranslation(): void {
  const undo = new WeakMap<Node, () => void>();

  new MutationObserver((changes) => {
    // One translation may replace several texts in a row.
    const replaced = new Map<Node, Node[]>();
    for (const { addedNodes, removedNodes, previousSibling } of changes) {
      const [added] = addedNodes;
      const [text] = removedNodes;
      const font = added ?? previousSibling;
      if (!(font instanceof HTMLFontElement)) continue;
      if (added) replaced.set(font, []);
      const texts = replaced.get(font);
      if (!texts || text?.parentNode !== null) continue;
      texts.push(text);
      undo.set(text, () => font.replaceWith(...texts));
    }
  }).observe(document, { childList: true, subtree: true });

  function putBack(text: Node): void {
    undo.get(text)?.();
    // Edge keeps the text, but moves it into the `<font>`.
    const font = text.parentNode;
    if (font instanceof HTMLFontElement) font.replaceWith(...font.childNodes);
  }

  // Firefox joins neighbouring texts, and removes all but the first: those have no parent any more.
  const { removeChild, insertBefore } = Node.prototype;
  Node.prototype.removeChild = function (child) {
    putBack(child);
    if (child.parentNode) removeChild.call(this, child);
    return child;
  };
  Node.prototype.insertBefore = function (node, next) {
    if (next) putBack(next);
    insertBefore.call(this, node, next?.parentNode ? next : null);
    return node;
  };
  Object.defineProperty(Text.prototype, "nodeValue", {
    get(this: Text) {
      return this.data;
    },
    set(this: Text, value: string) {
      putBack(this);
      this.data = value;
    },
  });
}
