import { flushSync } from "react-dom";

/** As `public/first.js` counts them. */
const CONTROLS = "input, select, button";

/**
 * Draws the client over the picture that the page has brought along. The user goes on where they
 * are: what they have typed stays, and what they have pressed happens now.
 */
export function drawOver(root: HTMLElement, draw: () => void): void {
  const controls = () => [
    ...root.querySelectorAll<HTMLInputElement | HTMLSelectElement | HTMLButtonElement>(CONTROLS),
  ];
  const left = controls().map((control) => ({
    value: control.value,
    isCurrent: control === document.activeElement,
  }));
  const page = document.documentElement;
  const { pressed } = page.dataset;
  delete page.dataset.picture;
  delete page.dataset.pressed;

  flushSync(draw);
  for (const [place, control] of controls().entries()) {
    const { value = "", isCurrent } = left[place] ?? {};
    if (isCurrent) control.focus({ preventScroll: true });
    if (control.value === value) continue;
    control.value = value;
    control.dispatchEvent(new Event("change", { bubbles: true }));
  }
  if (pressed) controls()[Number(pressed)]?.click();
}
