type Attributes = Record<string, string | boolean>;

/** Makes an element; what it holds is text or other elements, never markup. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Attributes = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) {
    if (value !== false) element.setAttribute(name, value === true ? "" : value);
  }
  element.append(...children);
  return element;
}

/** What the button does is said to those who can't see its drawing, and to a mouse that rests on it. */
export function nameButton(button: HTMLElement, name: string, tip = name): void {
  button.setAttribute("aria-label", name);
  button.title = tip;
}
