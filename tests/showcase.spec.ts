import type { Page } from "@playwright/test";
import { buildPage } from "./buildPage";
import { expect, test } from "./school";

test.beforeEach(async ({ page }) => {
  const script = await buildPage("tests/showcasePage.tsx");
  await page.route("**/showcase", (route) =>
    route.fulfill({
      contentType: "text/html; charset=utf-8",
      body: `<!doctype html><style>img { width: 90px; height: 60px }</style><body></body><script>${script}</script>`,
    }),
  );
  await page.clock.install();
  await page.emulateMedia({ reducedMotion: "no-preference" });
});

const shown = (page: Page) => page.locator("[aria-current] b");
const progressBar = (page: Page) => page.locator(".vx-screens > li > i");

/** Opens the page with a stopped clock. Only `advanceClock` moves it on. */
async function open(page: Page) {
  await page.clock.pauseAt(Date.now() + 3_600_000);
  await page.goto("/showcase");
}

/** Moves the clock on, after newly rendered parts have set their timers. */
async function advanceClock(page: Page, time: number) {
  await page.evaluate(
    () =>
      new Promise<void>((done) => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => done();
        port2.postMessage("");
      }),
  );
  await page.clock.runFor(time);
}

test("the showcase changes screens until the visitor uses it", async ({ page }) => {
  await open(page);
  await expect(progressBar(page)).toHaveCount(1);
  for (const title of [
    "Pracownia lekcji",
    "Dziennik ocen",
    "Sprawdziany online",
    "Plan tygodnia",
  ]) {
    await advanceClock(page, 6900);
    await expect(shown(page)).not.toHaveText(title);
    await advanceClock(page, 100);
    await expect(shown(page)).toHaveText(title);
  }
  await advanceClock(page, 7000);
  await expect(shown(page)).toHaveText("Pulpit na dziś");

  await test.step("the rotation pauses while the showcase is not visible", async () => {
    await advanceClock(page, 5000);
    await page.evaluate(() => scrollTo(0, 1500));
    await expect(progressBar(page)).toHaveCount(0);
    await advanceClock(page, 60_000);
    await page.evaluate(() => scrollTo(0, 0));
    await expect(progressBar(page)).toHaveCount(1);
    await advanceClock(page, 6900);
    await expect(shown(page)).toHaveText("Pulpit na dziś");
  });

  await test.step("the rotation stops for good once the visitor uses the showcase", async () => {
    await page.getByRole("tab", { name: "Rodzic" }).first().hover();
    await expect(progressBar(page)).toHaveCount(0);
    await advanceClock(page, 60_000);
    await expect(shown(page)).toHaveText("Pulpit na dziś");
  });

  await test.step("the phone stays in front when the visitor opens another perspective", async () => {
    await page.getByRole("button", { name: "widok telefonu: Pulpit na dziś" }).click();
    await page.getByRole("tab", { name: "Administracja" }).click();
    await expect(shown(page)).toHaveText("Konta i uprawnienia");
    await expect(page.locator(".vx-stage")).toHaveClass(/front-phone/);
  });

  await test.step("a screen without a feature page has no link to one", async () => {
    await page.getByRole("button", { name: "Panel Corvanta" }).first().click();
    await expect(page.getByRole("link", { name: "Poznaj funkcję" })).toHaveCount(0);
  });
});

test("the showcase does not move if the system asks for reduced motion", async ({ page }) => {
  await page.emulateMedia({ reducedMotion: "reduce" });
  await open(page);
  await advanceClock(page, 60_000);
  await expect(shown(page)).toHaveText("Pulpit na dziś");
  await expect(progressBar(page)).toHaveCount(0);
});

test("the tabs with examples of a school day can be used by keyboard", async ({ page }) => {
  await open(page);
  const tabs = page.getByRole("tablist", { name: "Przykłady codziennej pracy" });
  await tabs.getByRole("tab", { name: "Nauczyciel" }).focus();
  for (const [key, name] of [
    ["ArrowLeft", "Uczeń"],
    ["ArrowRight", "Nauczyciel"],
    ["End", "Uczeń"],
    ["Home", "Nauczyciel"],
    ["ArrowRight", "Rodzic"],
  ] as const) {
    await page.keyboard.press(key);
    await expect(tabs.getByRole("tab", { name, selected: true })).toBeFocused();
  }
  await expect(page.getByRole("tabpanel", { name: "Rodzic" })).toContainText("łatwo wrócić");
  await page.keyboard.press("Tab");
  await expect(page.getByRole("link", { name: "Poznaj możliwości" })).toBeFocused();
});
