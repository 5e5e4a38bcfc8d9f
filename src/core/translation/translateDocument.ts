const labelNames = ["title", "aria-label", "placeholder", "alt"];
const labelled = labelNames.map((name) => `[${name}]`).join();

/** The nearest of these tells whether a label, or a text, stays as it was written. */
const labelMarks = "[translate]";
const textMarks = "[translate], [contenteditable], textarea, code, script, style";

const MAX_RECENT = 10_000;

/**
 * Shows the whole document in English, and all that is drawn later before the browser paints it.
 * Only the values of texts and attributes change, never a node, so the code that drew them goes on
 * as if they were Polish.
 */
export function translateDocument(toEnglish: (polish: string) => string) {
  // The Polish of all that shows something else.
  const polishTexts = new WeakMap<Node, string>();
  const polishLabels = new WeakMap<Node, Map<string, string>>();
  const optionsWithoutValue = new WeakSet<Node>();
  /** Tables repeat their texts, and screens are drawn again and again. */
  const recent = new Map<string, string>();
  let inEnglish = true;

  const observer = new MutationObserver(follow);
  draw(document.documentElement);
  observe();

  return {
    /** For when `toEnglish` has learnt more. */
    drawAgain() {
      recent.clear();
      drawAll();
      observe();
    },
    showPolish() {
      inEnglish = false;
      drawAll();
    },
  };

  function drawAll() {
    follow(observer.takeRecords());
    observer.disconnect();
    draw(document.documentElement);
  }

  function observe() {
    observer.observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: [...labelNames, "translate", "value"],
    });
  }

  function follow(changes: MutationRecord[]) {
    // Our own writes are no news.
    observer.disconnect();
    for (const { type, target, attributeName } of changes) {
      // What was written anew is Polish, even where it reads like the English shown before.
      if (type === "characterData") polishTexts.delete(target);
      if (attributeName) polishLabels.get(target)?.delete(attributeName);
      if (attributeName === "value") optionsWithoutValue.delete(target);
    }
    for (const { type, target, attributeName, addedNodes } of changes) {
      // The value of an option may depend on all its texts.
      if (isOption(target)) draw(target);
      else if (isOption(target.parentNode)) draw(target.parentNode);
      else if (type === "childList") addedNodes.forEach(draw);
      else if (type === "characterData" || attributeName === "translate") draw(target);
      else drawLabels(target as Element);
    }
    observe();
  }

  function draw(root: Node) {
    if (!root.isConnected) return;
    if (root instanceof Element) {
      for (const option of [root, ...root.querySelectorAll("option")]) keepValue(option);
      drawLabels(root);
      root.querySelectorAll(labelled).forEach(drawLabels);
    }
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    let text = root instanceof Text ? root : walker.nextNode();
    for (; text; text = walker.nextNode()) drawText(text);
  }

  function drawText(text: Node) {
    const now = text.nodeValue ?? "";
    const polish = polishTexts.get(text) ?? now;
    const shown = show(polish, text.parentElement, textMarks);
    if (shown === now) return;
    polishTexts.set(text, polish);
    text.nodeValue = shown;
  }

  function drawLabels(element: Element) {
    for (const name of labelNames) {
      const now = element.getAttribute(name);
      if (!now) continue;
      const known = polishLabels.get(element);
      const polish = known?.get(name) ?? now;
      const shown = show(polish, element, labelMarks);
      if (shown === now) continue;
      polishLabels.set(element, (known ?? new Map()).set(name, polish));
      element.setAttribute(name, shown);
    }
  }

  function show(polish: string, element: Element | null, marks: string): string {
    if (!inEnglish) return polish;
    const english = recent.get(polish) ?? translate(polish);
    // Most texts of a full table are grades and names, so the marks are looked for last.
    return english === polish || isKept(element, marks) ? polish : english;
  }

  function translate(polish: string): string {
    let english = polish;
    try {
      english = toEnglish(polish);
    } catch {
      // A gap in the catalogues must not cost anyone the screen.
    }
    if (recent.size === MAX_RECENT) recent.clear();
    recent.set(polish, english);
    return english;
  }

  /** An option without a value sends its text, and what is sent stays Polish. */
  function keepValue(option: Element) {
    if (!isOption(option)) return;
    if (optionsWithoutValue.delete(option)) option.removeAttribute("value");
    if (!inEnglish || option.hasAttribute("value")) return;
    for (const text of option.childNodes) text.nodeValue = polishTexts.get(text) ?? text.nodeValue;
    option.value = option.text;
    optionsWithoutValue.add(option);
  }
}

function isKept(element: Element | null, marks: string): boolean {
  const nearest = element?.closest(marks);
  return nearest ? nearest.getAttribute("translate") !== "yes" : false;
}

const isOption = (node: Node | null): node is HTMLOptionElement =>
  node instanceof HTMLOptionElement;
