import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import type { RunOptions } from "axe-core";
import { settled } from "../tools/settled";
import { showTheme } from "../tools/showTheme";
import { deadLinks } from "./deadLinks";
import { findUnreadable } from "./findUnreadable";
import { collectServerTexts, leftInPolish, renderedTexts } from "./leftInPolish";
import { expect, test } from "./school";
import { visits } from "./screens";
import { switchLanguage } from "./switchLanguage";

const axe = readFileSync("node_modules/axe-core/axe.min.js", "utf8");

// Compressing the client again for each of so many visits would take too long.
test.use({ extraHTTPHeaders: { "Accept-Encoding": "identity" } });

for (const { title, open, ownSchool } of visits) {
  test.describe(() => {
    test.use({ ownSchool });
    test(title, async ({ page, signIn }) => {
      const errors: string[] = [];
      page.on("pageerror", (error) => errors.push(error.message));
      page.on("console", (line) => {
        const { url } = line.location();
        // Without a session, this request fails, and the browser logs it as an error.
        if (line.type() !== "error" || url.endsWith("/auth/me")) return;
        errors.push(`${line.text()} ${url}`);
      });
      await page.addInitScript(() =>
        document.addEventListener("securitypolicyviolation", ({ violatedDirective, blockedURI }) =>
          console.error(`Content-Security-Policy: ${violatedDirective} ${blockedURI}`),
        ),
      );

      const serverTexts = collectServerTexts(page);
      await open(page, signIn);
      expect.soft(await deadLinks(page), "links without a screen").toEqual([]);
      // A notice would disappear between two readings of the texts.
      await expect(page.locator(".toast")).toHaveCount(0);

      const polish = await renderedTexts(page);
      await switchLanguage(page);
      const english = await renderedTexts(page);
      // Read the responses only now: the server may have sent new ones with English names.
      expect.soft(leftInPolish(english, await serverTexts()), "not translated").toEqual([]);
      await switchLanguage(page);
      expect
        .soft(await renderedTexts(page), "the same Polish texts after switching back")
        .toEqual(polish);

      await page.evaluate(axe);
      for (const width of [1440, 390]) {
        // The page was opened at one of these widths and has settled there.
        if (page.viewportSize()?.width !== width) {
          await page.setViewportSize({ width, height: 900 });
          await settled(page);
        }
        await showTheme(page, "light");
        expect.soft(await scan(page, {}), `${width} px, light`).toEqual([]);
        await showTheme(page, "dark");
        // Only colours differ between the themes.
        const colours = await scan(page, { runOnly: ["color-contrast"] });
        expect.soft(colours, `${width} px, dark`).toEqual([]);

        await expectToFit(page, width);
      }
      expect.soft(errors).toEqual([]);

      // Beside the menu of a tablet, the content is narrower than on a large phone.
      await page.setViewportSize({ width: 820, height: 1180 });
      await expect
        .poll(() => page.evaluate(findBrokenWords), "820 px: the column is too narrow for a word")
        .toEqual([]);
      await expectToFit(page, 820);

      const browser = await page.context().newCDPSession(page);
      for (const { name, width, height, text, app = "" } of largerTexts) {
        await browser.send("Page.setFontSizes", { fontSizes: { standard: text } });
        await page.setViewportSize({ width, height });
        if (app) {
          const mobile = { width, height, deviceScaleFactor: 1, mobile: true };
          await browser.send("Emulation.setDeviceMetricsOverride", mobile);
          await page.evaluate((size) => {
            document.documentElement.style.setProperty("text-size-adjust", size);
          }, app);
        }
        // Repeated, since scripts adapt some parts of a screen only after a moment.
        await expect.poll(() => page.evaluate(findUnreadable), name).toEqual([]);
      }
    });
  });
}

/** `text` is the browser's own text size. The Android app enlarges the letters, but not `rem`. */
const largerTexts = [
  { name: "phone, text at 200 %", width: 390, height: 844, text: 32 },
  { name: "laptop, text at 200 %", width: 1366, height: 700, text: 32 },
  { name: "laptop, zoomed to 400 %", width: 320, height: 256, text: 16 },
  { name: "Android app, text at 150 %", width: 390, height: 844, text: 16, app: "150%" },
];

/** Returns serious accessibility problems. */
function scan(page: Page, options: RunOptions): Promise<string[]> {
  return page.evaluate(async (options) => {
    const { axe } = window as unknown as { axe: typeof import("axe-core") };
    const found = await axe.run({ ...options, resultTypes: ["violations"] });
    // A repeated id gives a control another one's label, but axe leaves that for review.
    const repeatedIds = found.incomplete.filter(({ id }) => id === "duplicate-id-aria");
    return [...found.violations, ...repeatedIds]
      .filter(({ impact }) => impact === "serious" || impact === "critical")
      .flatMap(({ help, nodes }) =>
        nodes.map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
      );
  }, options);
}

async function expectToFit(page: Page, width: number) {
  const [sideways, below] = await page.evaluate(() => {
    scrollTo({ left: 1000, behavior: "instant" });
    const content = document.querySelector("#root")?.getBoundingClientRect().bottom ?? 0;
    const end = Math.max(innerHeight, content + scrollY);
    return [scrollX, Math.floor(document.documentElement.scrollHeight - end)];
  });
  expect.soft(sideways, `${width} px: the page scrolls sideways`).toBe(0);
  // Texts for screen readers do this if they don't scroll with the list around them.
  expect.soft(below, `${width} px: the page is longer than its content`).toBeLessThan(1);
  const covered = await page.evaluate(findCovered);
  expect.soft(covered, `${width} px: always under the assistant's button`).toEqual([]);
}

/**
 * Finds words and hours, such as 8:00–8:45, that continue in a second line. Only longer words, such
 * as codes, may do so.
 */
function findBrokenWords(): string[] {
  const found = new Set<string>();
  const range = document.createRange();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  /** Texts that are only for screen readers may be one pixel wide. */
  const isClipped = (element: Element): boolean =>
    getComputedStyle(element).clipPath !== "none" ||
    Boolean(element.parentElement && isClipped(element.parentElement));
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    range.selectNodeContents(text);
    if (range.getClientRects().length < 2) continue;
    for (const { index, 0: word } of text.data.matchAll(
      /(?<![\p{L}\d])(\p{L}{2,20}|\d+:\d+–\d+:\d+)(?![\p{L}\d])/gu,
    )) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const [first, ...others] = range.getClientRects();
      if (!first || others.every(({ top }) => top < first.top + 2)) continue;
      const parent = text.parentElement;
      const isShown = parent?.checkVisibility({ opacityProperty: true }) && !isClipped(parent);
      if (isShown) found.add(`${word}: ${text.data}`);
    }
  }
  return [...found];
}

/** Finds controls in bars at the bottom of the window that the assistant's button covers. */
function findCovered(): string[] {
  const assistant = document.querySelector("corvanta-assistant")?.shadowRoot;
  const button = assistant?.querySelector(".fab")?.getBoundingClientRect();
  if (!button?.width) return [];
  const isInBottomBar = (element: Element | null): boolean => {
    if (!element) return false;
    const { position, bottom } = getComputedStyle(element);
    return (
      (/sticky|fixed/.test(position) && bottom !== "auto") || isInBottomBar(element.parentElement)
    );
  };
  return [
    ...document.querySelectorAll("main :is(a, button, input, select, textarea):not(dialog *)"),
  ]
    .filter((control) => {
      const box = control.getBoundingClientRect();
      const isBeside = box.right <= button.left || box.left >= button.right;
      const isClear = isBeside || box.bottom <= button.top || box.top >= button.bottom;
      return !isClear && isInBottomBar(control);
    })
    .map(({ outerHTML }) => outerHTML);
}
