import type { Page } from "@playwright/test";
import { settled } from "../tools/settled";

/**
 * Changes the language like the select field in the frame, which can't be reached while a dialog is
 * open.
 */
export async function switchLanguage(page: Page) {
  await page.evaluate(() => {
    const { pathname, search } = location;
    const other = pathname.startsWith("/en") ? pathname.slice(3) : `/en${pathname}`;
    history.replaceState(history.state, "", other + search);
    dispatchEvent(new PopStateEvent("popstate"));
  });
  await settled(page);
}
