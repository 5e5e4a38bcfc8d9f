const textAttributes = ["title", "aria-label", "placeholder", "alt"];
const labelled = [...textAttributes.map((name) => `[${name}]`), "option"].join();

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
  const memo = new Map<string, string>();

  const observer = new MutationObserver(follow);
  draw(document.documentElement);
  observe();

  return () => {
    follow(observer.takeRecords());
    observer.disconnect();
    inEnglish = false;
    draw(document.documentElement);
  };

  function observe() {
    memo.clear();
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
    else drawAttributes(target as Element);
  }

  function draw(node: Node) {
    if (!node.isConnected) return;
    if (isElement(node)) {
      drawAttributes(node);
      node.querySelectorAll(labelled).forEach(drawAttributes);
    }
    const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
    for (let text = isElement(node) ? texts.nextNode() : node; text; text = texts.nextNode())
      drawText(text);
  }

  function drawText(node: Node) {
    const now = node.nodeValue ?? "";
    const polish = polishTexts.get(node) ?? now;
    let shown = inLanguage(polish);
    if (shown !== polish && isKept(node.parentElement)) shown = polish;
    if (shown === now) return;
    polishTexts.set(node, polish);
    node.nodeValue = shown;
  }

  function drawAttributes(element: Element) {
    if (isOption(element)) keepOptionValue(element);
    for (const name of textAttributes) {
      const now = element.getAttribute(name);
      if (!now) continue;
      const known = polishAttributes.get(element);
      const polish = known?.get(name) ?? now;
      let shown = inLanguage(polish);
      if (shown !== polish && (translateMark(element) ?? isKept(element.parentElement)))
        shown = polish;
      if (shown === now) continue;
      polishAttributes.set(element, (known ?? new Map()).set(name, polish));
      element.setAttribute(name, shown);
    }
  }

  function inLanguage(polish: string): string {
    try {
      if (!inEnglish) return polish;
      let x = memo.get(polish);
      if (x === undefined) {
        x = toEnglish(polish);
        memo.set(polish, x);
      }
      return x;
    } catch {
      // A gap in the catalogues must not cost anyone the screen.
      return polish;
    }
  }

  /** An option without a value sends its text, and what is sent stays Polish. */
  function keepOptionValue(option: HTMLOptionElement) {
    for (const text of option.childNodes) {
      const p = polishTexts.get(text);
      if (p !== undefined) text.nodeValue = p;
    }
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
