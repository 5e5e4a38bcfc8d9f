import type { Page } from "@playwright/test";
import { settled } from "../tools/settled";

/** Changes the language as the choice in the frame does, which an open dialog keeps out of reach. */
export async function switchLanguage(page: Page) {
  await page.evaluate(() => {
    const { pathname, search } = location;
    const other = pathname.startsWith("/en") ? pathname.slice(3) : `/en${pathname}`;
    history.replaceState(history.state, "", other + search);
    dispatchEvent(new PopStateEvent("popstate"));
  });
  await settled(page);
}
