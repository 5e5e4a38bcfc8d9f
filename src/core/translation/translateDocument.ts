const textAttributes = ["title", "aria-label", "placeholder", "alt"];

/** What people write or machines read. Only the content: the labels of a text area are translated. */
const ownContent = new Set(["script", "style", "textarea", "code"]);

/**
 * Shows the whole document in English, and all that is drawn later before the browser paints it.
 * Only the values of texts and attributes change, never a node, so the code that drew them goes on
 * as if they were Polish. Answers the operation that puts the Polish back.
 */
export function translateDocument(toEnglish: (polish: string) => string): () => void {
  // The Polish of every text and attribute that shows something else.
  const polishTexts = new WeakMap<Node, string>();
  const polishAttributes = new WeakMap<Element, Map<string, string>>();
  const optionsWithoutValue = new WeakSet<Element>();
  let inEnglish = true;

  const observer = new MutationObserver(follow);
  drawTree(document.documentElement, false);
  observe();

  return () => {
    follow(observer.takeRecords());
    observer.disconnect();
    inEnglish = false;
    drawTree(document.documentElement, false);
  };

  function observe() {
    observer.observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: [...textAttributes, "translate", "value"],
    });
  }

  function follow(records: MutationRecord[]) {
    // Our own writes are no news.
    observer.disconnect();
    for (const { type, target, attributeName } of records) {
      // What was written anew is Polish, even if it reads like the English shown before.
      if (type === "characterData") polishTexts.delete(target);
      if (isElement(target) && attributeName) polishAttributes.get(target)?.delete(attributeName);
      if (isElement(target) && attributeName === "value") optionsWithoutValue.delete(target);
    }
    for (const { type, target, attributeName, addedNodes } of records) {
      const option = [target, target.parentNode].find(isOption);
      if (option) draw(option);
      else if (type === "childList") for (const node of addedNodes) draw(node);
      else if (isElement(target) && attributeName !== "translate")
        drawAttributes(target, isKept(target.parentElement));
      else draw(target);
    }
    observe();
  }

  function draw(node: Node) {
    if (node.isConnected) drawTree(node, isKept(node.parentElement));
  }

  /** `kept` tells whether the elements around the node keep their content as it was written. */
  function drawTree(node: Node, kept: boolean) {
    if (node.nodeType === Node.TEXT_NODE) drawText(node, kept);
    if (!isElement(node)) return;
    let inside = kept;
    if (node.hasAttributes()) {
      drawAttributes(node, kept);
      inside = ownMark(node) ?? kept;
    }
    if (ownContent.has(node.localName)) inside = true;
    if (isOption(node)) keepOptionValue(node);
    for (let child = node.firstChild; child; child = child.nextSibling) drawTree(child, inside);
  }
  function drawText(node: Node, kept: boolean) {
    const now = node.nodeValue ?? "";
    const polish = polishTexts.get(node) ?? now;
    const shown = show(polish, kept);
    if (shown === now) return;
    polishTexts.set(node, polish);
    node.nodeValue = shown;
  }
  function drawAttributes(element: Element, keptAround: boolean) {
    for (const name of textAttributes) {
      const now = element.getAttribute(name);
      if (!now) continue;
      const known = polishAttributes.get(element);
      const polish = known?.get(name) ?? now;
      const shown = show(polish, mark(element) ?? keptAround);
      if (shown === now) continue;
      if (known) known.set(name, polish);
      else polishAttributes.set(element, new Map([[name, polish]]));
      element.setAttribute(name, shown);
    }
  }

  function show(polish: string, kept: boolean): string {
    if (kept || !inEnglish) return polish;
    try {
      return toEnglish(polish);
    } catch {
      // A gap in the catalogues must not cost anyone the screen.
      return polish;
    }
  }

  /** An option without a value sends its text, and what is sent stays Polish. */
  function keepOptionValue(option: HTMLOptionElement) {
    for (const text of option.childNodes) drawText(text, true);
    if (optionsWithoutValue.delete(option)) option.removeAttribute("value");
    if (!inEnglish || option.hasAttribute("value")) return;
    option.value = option.text;
    optionsWithoutValue.add(option);
  }
}

/** What the element itself says about translating it; nothing when it says nothing. */
function mark(element: Element): boolean | undefined {
  const translate = element.getAttribute("translate");
  return translate === null ? undefined : translate === "no";
}
function ownMark(element: Element) {
  if (element.hasAttribute("contenteditable")) return true;
  return mark(element);
}

/** Whether the nearest mark, on the element or above it, keeps the content as it was written. */
function isKept(element: Element | null): boolean {
  for (let e = element; e; e = e.parentElement) {
    const m = ownContent.has(e.localName) || ownMark(e);
    if (m !== undefined && m !== false) return true;
    if (mark(e) === false) return false;
  }
  return false;
}

const isElement = (node: Node): node is Element => node.nodeType === Node.ELEMENT_NODE;
const isOption = (node: Node | null) => node instanceof HTMLOptionElement;
