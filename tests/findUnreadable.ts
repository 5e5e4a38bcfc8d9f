/**
 * Finds what nobody can read or press, as happens when larger text gets no more space: a page that
 * scrolls sideways, texts that are cut off, lie on top of each other or have a letter or two in each
 * line, and controls that no scrolling brings to a free place. Runs in the page.
 */
export function findUnreadable(): string[] {
  const found = new Set<string>();
  const styles = new Map<Element, CSSStyleDeclaration>();
  const dialog = [...document.querySelectorAll("dialog:modal")].at(-1);

  const describe = ({ tagName, className, textContent }: Element) =>
    `${tagName.toLowerCase()}.${className} "${textContent.trim().replace(/\s+/g, " ").slice(0, 40)}"`;

  function styleOf(element: Element): CSSStyleDeclaration {
    const style = styles.get(element) ?? getComputedStyle(element);
    styles.set(element, style);
    return style;
  }

  function withParents(element: Element): Element[] {
    const elements: Element[] = [];
    for (let one: Element | null = element; one && one !== document.body; one = one.parentElement) {
      elements.push(one);
    }
    return elements;
  }

  /** Leaves out pictures, texts that are only for screen readers, and what is behind a dialog. */
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest("svg, option, [inert], .skip-link, .vx-skip") &&
    (!dialog || dialog.contains(element)) &&
    withParents(element).every((one) => styleOf(one).clipPath === "none");

  const lines: { element: Element; layer?: Element; box: DOMRect }[] = [];

  function checkText(text: Text, element: Element) {
    const parents = withParents(element);
    const range = document.createRange();
    range.selectNodeContents(text);
    const boxes = [...range.getClientRects()].filter(({ width }) => width > 0);
    const rows = new Set(boxes.map(({ top }) => Math.round(top))).size;
    if (rows > 3 && text.data.trim().length / rows < 4) {
      found.add(`letters below each other: ${describe(element)}`);
    }

    const { right, bottom } = range.getBoundingClientRect();
    const endsWithDots = parents.some(
      (one) => styleOf(one).textOverflow === "ellipsis" || styleOf(one).webkitLineClamp !== "none",
    );
    let visible = new DOMRect(-1e5, -1e5, 2e5, 2e5);
    let canScroll = endsWithDots;
    for (const one of parents) {
      const { overflowX, overflowY } = styleOf(one);
      if (overflowX === "visible" && overflowY === "visible") continue;
      const edge = one.getBoundingClientRect();
      canScroll ||= /auto|scroll/.test(overflowX + overflowY);
      const isCut = right > edge.right + 4 || bottom > edge.bottom + 6;
      // Without any width, the text is hidden on purpose, such as a logo's name.
      if (isCut && edge.width > 2 && !canScroll) found.add(`cut off: ${describe(element)}`);
      visible = overlapOf(visible, edge);
    }

    const layer = parents.find((one) => /fixed|sticky/.test(styleOf(one).position));
    // Letters take about the middle of their line.
    const height = Number.parseFloat(styleOf(element).fontSize) * 0.6;
    for (const { x, y, width, height: lineHeight } of boxes) {
      const letters = new DOMRect(x, y + (lineHeight - height) / 2, width, height);
      const box = overlapOf(letters, visible);
      if (box.width > 3 && box.height > 4) lines.push({ element, layer, box });
    }
  }

  function overlapOf(one: DOMRect, other: DOMRect): DOMRect {
    const left = Math.max(one.left, other.left);
    const top = Math.max(one.top, other.top);
    const width = Math.min(one.right, other.right) - left;
    const height = Math.min(one.bottom, other.bottom) - top;
    return new DOMRect(left, top, Math.max(width, 0), Math.max(height, 0));
  }

  function checkLines() {
    lines.sort((one, other) => one.box.top - other.box.top);
    for (const [index, one] of lines.entries()) {
      for (const other of lines.slice(index + 1)) {
        if (other.box.top > one.box.bottom) break;
        if (one.layer !== other.layer || one.element === other.element) continue;
        const { width, height } = overlapOf(one.box, other.box);
        if (width > 3 && height > 4) {
          found.add(`on top of each other: ${describe(one.element)}, ${describe(other.element)}`);
        }
      }
    }
  }

  function canBePressed(control: HTMLElement): boolean {
    const labels = [...((control as HTMLInputElement).labels ?? [])];
    return (["center", "nearest", "start", "end"] as const).some((block) => {
      control.scrollIntoView({ block, inline: "nearest", behavior: "instant" });
      return [...control.getClientRects()].some(({ left, top, width, height }) =>
        [0.15, 0.5, 0.85].some((part) => {
          const x = Math.min(Math.max(left + width / 2, 1), innerWidth - 2);
          const hit = document.elementFromPoint(x, top + height * part);
          return [control, ...labels].some((one) => one.contains(hit));
        }),
      );
    });
  }

  scrollTo({ left: 1000, behavior: "instant" });
  if (scrollX > 1) found.add("the page scrolls sideways");
  scrollTo({ left: 0, behavior: "instant" });

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const element = text.parentElement;
    if (element && text.data.trim() && isShown(element)) checkText(text, element);
  }
  checkLines();

  const controls = "a, button, input, select, textarea, summary";
  for (const control of document.querySelectorAll<HTMLElement>(controls)) {
    const { width, height } = control.getBoundingClientRect();
    if (width < 3 || height < 3 || control.matches(":disabled") || !isShown(control)) continue;
    // On a phone, an open conversation covers the bars.
    if (control.closest(".mobile-bottom, .app-topbar, .app-footer")) continue;
    if (!canBePressed(control)) found.add(`can't be pressed: ${describe(control)}`);
  }
  scrollTo({ top: 0, left: 0, behavior: "instant" });
  return [...found];
}
