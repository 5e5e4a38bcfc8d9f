import { flushSync } from "react-dom";

type Control = HTMLElement & { name: string; value?: string; href?: string };

/** As `public/first.js` names the button that was pressed. */
const nameOf = ({ name, value, className, href = "" }: Control) =>
  name || value || className + href;

/**
 * Draws the client over the picture that the page has brought along. The user goes on where they
 * are: what they have typed stays, and what they have pressed happens now.
 */
export function drawOver(root: HTMLElement, draw: () => void): void {
  const controls = () => [...root.querySelectorAll<Control>("input, select, button, a")];
  const left = new Map(
    controls().map((control) => {
      const { value } = control;
      return [nameOf(control), { value, isCurrent: control === document.activeElement }];
    }),
  );
  const page = document.documentElement;
  const { pressed } = page.dataset;
  const top = scrollY;
  delete page.dataset.picture;
  delete page.dataset.pressed;

  flushSync(draw);
  // The screen has brought its own.
  document.adoptedStyleSheets = [];
  for (const control of controls()) {
    const { value = control.value, isCurrent } = left.get(nameOf(control)) ?? {};
    if (isCurrent) control.focus({ preventScroll: true });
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
