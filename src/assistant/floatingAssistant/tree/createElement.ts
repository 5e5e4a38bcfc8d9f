type Attributes = Record<string, string | boolean>;

/** Creates an element. Its content is text or other elements, never markup. */
export function createElement<Tag extends keyof HTMLElementTagNameMap>(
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

/** Sets the button's accessible name and its tooltip. */
export function nameButton(button: HTMLElement, name: string, tip = name): void {
  button.setAttribute("aria-label", name);
  button.title = tip;
}
