import type { Page } from "@playwright/test";
import { hasScreen } from "../src/core/addresses";
import { stripLocalePrefix } from "../src/core/locale/locale";
import { sitePaths } from "../src/site/sitePaths";
// Registers all addresses under `/app`.
import "../src/frame/screens";

/** Returns the page's links to addresses of the product that have no screen. */
export async function deadLinks(page: Page): Promise<string[]> {
  const paths = await page.locator("a[href]").evaluateAll((links: HTMLAnchorElement[]) =>
    links
      .filter(({ origin }) => origin === location.origin)
      .map(({ pathname }) => pathname)
      .filter((path) => path !== location.pathname),
  );
  return [...new Set(paths.map(stripLocalePrefix))].filter((path) => !hasPage(path));
}

/**
 * Every address under `/dla/` and `/funkcje/` has a screen, even if there is no such page. Only the
 * sitemap tells which of these pages exist.
 */
const hasPage = (path: string) =>
  /^\/(dla|funkcje)\//.test(path) ? sitePaths.includes(path) : path === "/app" || hasScreen(path);
