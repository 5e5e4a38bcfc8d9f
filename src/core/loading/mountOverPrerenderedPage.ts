import { flushSync } from "react-dom";

type Control = HTMLElement & { name: string; value?: string; href?: string };

/** Identifies a control. It must name a button exactly as `public/first.js` does. */
const nameOf = ({ name, value, className, href = "" }: Control) =>
  name || value || className + href;

/**
 * Mounts the client over the prerendered page. Typed text and focus are kept, and a button that the
 * user has already pressed is pressed now.
 */
export function mountOverPrerenderedPage(root: HTMLElement, render: () => void): void {
  const controls = () => [...root.querySelectorAll<Control>("input, select, button, a")];
  const before = new Map(
    controls().map((control) => {
      const { value } = control;
      return [nameOf(control), { value, isFocused: control === document.activeElement }];
    }),
  );
  const page = document.documentElement;
  const { pressed } = page.dataset;
  const top = scrollY;
  // `public/first.js` has set these: the prerendered page's name, and the button pressed there.
  delete page.dataset.picture;
  delete page.dataset.pressed;

  flushSync(render);
  // Removes the prerendered page's styles, since the screen has its own.
  document.adoptedStyleSheets = [];
  for (const control of controls()) {
    const { value = control.value, isFocused } = before.get(nameOf(control)) ?? {};
    if (isFocused) control.focus({ preventScroll: true });
    if (control.value === value) continue;
    control.value = value;
    control.dispatchEvent(new Event("change", { bubbles: true }));
  }
  if (top) scrollTo({ top, behavior: "instant" });
  if (pressed) {
    controls()
      .find((control) => nameOf(control) === pressed)
      ?.click();
  }
}
