const textAttributes = ["title", "aria-label", "placeholder", "alt"];

/** Elements that hold what people write or machines read. */
const ownContent = ["script", "style", "textarea", "code"];
const marked = ["[translate]", "[contenteditable]", ...ownContent].join();

/**
 * Shows the whole document in English, and all that is drawn later before the browser paints it.
 * Only the values of texts and attributes change, never a node, so the code that drew them goes on
 * as if they were Polish. Answers the operation that puts the Polish back.
 */
export function translateDocument(toEnglish: (polish: string) => string): () => void {
  // The Polish of all that shows something else.
  const polishTexts = new WeakMap<Node, string>();
  const polishAttributes = new WeakMap<Node, Map<string, string>>();
  const optionsWithoutValue = new WeakSet<Node>();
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
      // What was written anew is Polish, even where it reads like the English shown before.
      if (type === "characterData") polishTexts.delete(target);
      if (attributeName) polishAttributes.get(target)?.delete(attributeName);
      if (attributeName === "value") optionsWithoutValue.delete(target);
    }
    for (const record of records) drawChange(record);
    observe();
  }

  function drawChange({ type, target, addedNodes, attributeName }: MutationRecord) {
    // The value of an option may depend on all its texts.
    if (isOption(target)) draw(target);
    else if (isOption(target.parentNode)) draw(target.parentNode);
    else if (type === "childList") addedNodes.forEach(draw);
    else if (type === "characterData" || attributeName === "translate") draw(target);
    else drawAttributes(target as Element, isKept(target.parentElement));
  }

  function draw(node: Node) {
    if (node.isConnected) drawTree(node, isKept(node.parentElement));
  }

  /** `kept` tells whether the elements around the node keep their content as it was written. */
  function drawTree(node: Node, kept: boolean) {
    if (node.nodeType === Node.TEXT_NODE) drawText(node, kept);
    if (!isElement(node)) return;
    if (node.hasAttributes()) drawAttributes(node, kept);
    if (isOption(node)) keepOptionValue(node);
    const inside = keepsContent(node) ?? kept;
    for (let child = node.firstChild; child; child = child.nextSibling) drawTree(child, inside);
  }

  function drawText(node: Node, kept: boolean) {
    const now = node.nodeValue ?? "";
    const polish = polishTexts.get(node) ?? now;
    const shown = kept ? polish : inLanguage(polish);
    if (shown === now) return;
    polishTexts.set(node, polish);
    node.nodeValue = shown;
  }

  function drawAttributes(element: Element, keptAround: boolean) {
    const kept = translateMark(element) ?? keptAround;
    for (const name of textAttributes) {
      const now = element.getAttribute(name);
      if (!now) continue;
      const known = polishAttributes.get(element);
      const polish = known?.get(name) ?? now;
      const shown = kept ? polish : inLanguage(polish);
      if (shown === now) continue;
      polishAttributes.set(element, (known ?? new Map()).set(name, polish));
      element.setAttribute(name, shown);
    }
  }

  function inLanguage(polish: string): string {
    try {
      return inEnglish ? toEnglish(polish) : polish;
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

/** What the nearest mark says, on the element or above it. */
function isKept(element: Element | null): boolean {
  const nearest = element?.closest(marked);
  return nearest ? keepsContent(nearest) === true : false;
}

/** Whether the element keeps its content as it was written; nothing when it follows its parent. */
function keepsContent(element: Element): boolean | undefined {
  if (ownContent.includes(element.localName)) return true;
  return element.hasAttribute("contenteditable") || translateMark(element);
}

function translateMark(element: Element): boolean | undefined {
  const mark = element.getAttribute("translate");
  return mark === null ? undefined : mark === "no";
}

const isElement = (node: Node): node is Element => node.nodeType === Node.ELEMENT_NODE;
const isOption = (node: Node | null): node is HTMLOptionElement =>
  node instanceof HTMLOptionElement;
