const labelNames = ["title", "aria-label", "placeholder", "alt"];
const labelled = labelNames.map((name) => `[${name}]`).join();

/** Inside these elements, nothing is translated unless the closest one has `translate="yes"`. */
const labelExclusions = "[translate]";
const textExclusions = "[translate], [contenteditable], textarea, code, script, style";

const MAX_RECENT = 10_000;

/**
 * Translates the whole document to English, and later changes before the browser paints them. Only
 * texts and attribute values change, never nodes, so the code that rendered them notices nothing.
 */
export function translateDocument(toEnglish: (polish: string) => string) {
  // The Polish originals of everything that was translated.
  const polishTexts = new WeakMap<Node, string>();
  const polishLabels = new WeakMap<Node, Map<string, string>>();
  const optionsWithoutValue = new WeakSet<Node>();
  /** A cache, since tables repeat their texts and screens render again and again. */
  const recent = new Map<string, string>();
  let inEnglish = true;

  const observer = new MutationObserver(onChanges);
  translateNode(document.documentElement);
  observe();

  return {
    /** Call this when `toEnglish` has new texts. */
    refresh() {
      recent.clear();
      translateAll();
      observe();
    },
    showPolish() {
      inEnglish = false;
      translateAll();
    },
  };

  function translateAll() {
    onChanges(observer.takeRecords());
    observer.disconnect();
    translateNode(document.documentElement);
  }

  function observe() {
    observer.observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: [...labelNames, "translate", "value"],
    });
  }

  function onChanges(changes: MutationRecord[]) {
    // Ignore our own changes.
    observer.disconnect();
    for (const { type, target, attributeName } of changes) {
      // New text is Polish, even if it looks like the English shown before.
      if (type === "characterData") polishTexts.delete(target);
      if (attributeName) polishLabels.get(target)?.delete(attributeName);
      if (attributeName === "value") optionsWithoutValue.delete(target);
    }
    for (const { type, target, attributeName, addedNodes } of changes) {
      // The value of an option may depend on all its texts.
      if (isOption(target)) translateNode(target);
      else if (isOption(target.parentNode)) translateNode(target.parentNode);
      else if (type === "childList") addedNodes.forEach(translateNode);
      else if (type === "characterData" || attributeName === "translate") translateNode(target);
      else translateLabels(target as Element);
    }
    observe();
  }

  function translateNode(root: Node) {
    if (!root.isConnected) return;
    if (root instanceof Element) {
      for (const option of [root, ...root.querySelectorAll("option")]) keepValue(option);
      translateLabels(root);
      root.querySelectorAll(labelled).forEach(translateLabels);
    }
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    let text = root instanceof Text ? root : walker.nextNode();
    for (; text; text = walker.nextNode()) translateTextNode(text);
  }

  function translateTextNode(text: Node) {
    const now = text.nodeValue ?? "";
    const polish = polishTexts.get(text) ?? now;
    const shown = textToShow(polish, text.parentElement, textExclusions);
    if (shown === now) return;
    polishTexts.set(text, polish);
    text.nodeValue = shown;
  }

  function translateLabels(element: Element) {
    for (const name of labelNames) {
      const now = element.getAttribute(name);
      if (!now) continue;
      const known = polishLabels.get(element);
      const polish = known?.get(name) ?? now;
      const shown = textToShow(polish, element, labelExclusions);
      if (shown === now) continue;
      polishLabels.set(element, (known ?? new Map()).set(name, polish));
      element.setAttribute(name, shown);
    }
  }

  function textToShow(polish: string, element: Element | null, exclusions: string): string {
    if (!inEnglish) return polish;
    const english = recent.get(polish) ?? translate(polish);
    // Check the ancestors last: it is slow, and most texts in tables have no translation anyway.
    return english === polish || isExcluded(element, exclusions) ? polish : english;
  }

  function translate(polish: string): string {
    let english = polish;
    try {
      english = toEnglish(polish);
    } catch {
      // A missing translation must not break the screen.
    }
    if (recent.size === MAX_RECENT) recent.clear();
    recent.set(polish, english);
    return english;
  }

  /** An option without a value sends its text, which must stay Polish. */
  function keepValue(option: Element) {
    if (!isOption(option)) return;
    if (optionsWithoutValue.delete(option)) option.removeAttribute("value");
    if (!inEnglish || option.hasAttribute("value")) return;
    for (const text of option.childNodes) text.nodeValue = polishTexts.get(text) ?? text.nodeValue;
    option.value = option.text;
    optionsWithoutValue.add(option);
  }
}

function isExcluded(element: Element | null, exclusions: string): boolean {
  const nearest = element?.closest(exclusions);
  return nearest ? nearest.getAttribute("translate") !== "yes" : false;
}

const isOption = (node: Node | null): node is HTMLOptionElement =>
  node instanceof HTMLOptionElement;
