import type { Page } from "@playwright/test";

/** Switches the open page to a theme and waits until its colours have changed. */
export async function showTheme(page: Page, theme: "light" | "dark"): Promise<void> {
  await page.evaluate(async (name) => {
    document.documentElement.dataset.theme = name;
    do await new Promise(requestAnimationFrame);
    while (document.getAnimations().some((animation) => animation instanceof CSSTransition));
  }, theme);
}
