import type { Page } from "@playwright/test";

/** Waits until the screen has its data and its fonts, and has stopped changing. */
export async function settled(page: Page): Promise<void> {
  await page.locator(":root:not([data-picture]) #root > *").first().waitFor();
  await page.evaluate(async () => {
    const quiet = 250;
    const patience = performance.now() + 8000;
    let changed = performance.now();
    const observer = new MutationObserver((changes) => {
      // A figure in three dimensions notes every picture that it draws. The page has no use for a
      // function with a name: the helper that would keep it stays behind.
      const isStill = changes.every(
        ({ target }) =>
          target instanceof Element && target.matches(".companion-canvas[data-ready]"),
      );
      if (!isStill) changed = performance.now();
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
    while (
      performance.now() < patience &&
      (performance.now() - changed < quiet ||
        document.fonts.status === "loading" ||
        document.querySelector(".loading, [aria-busy=true]"))
    ) {
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    observer.disconnect();
  });
}
