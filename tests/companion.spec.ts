import type { Page } from "@playwright/test";
import { installedBrowser } from "../tools/chromium";
import { buildPage } from "./buildPage";
import { expect, press, test } from "./school";

// Lets the browser render 3D graphics without a graphics card.
test.use({
  launchOptions: {
    ...installedBrowser(),
    args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader"],
  },
});

const figure = (page: Page) => page.locator(".companion-canvas");

async function openCompanion(page: Page) {
  const script = await buildPage("tests/companionPage.tsx");
  await page.route("**/companion", (route) => {
    const body = `<!doctype html><body></body><script type="module">${script}</script>`;
    return route.fulfill({ contentType: "text/html; charset=utf-8", body });
  });
  await page.goto("/companion");
}

test("a 3D companion is rendered and moves its lips while it speaks", async ({ page, signIn }) => {
  await signIn(page, "parent");
  await openCompanion(page);
  await expect(figure(page)).toHaveAttribute("data-motion", "Greet", { timeout: 40_000 });
  await expect(page.getByRole("status")).toBeHidden();

  /** The share of the canvas that is not empty. */
  const drawn = () =>
    figure(page).evaluate(async (host) => {
      const canvas = host.querySelector("canvas");
      const copy = new OffscreenCanvas(30, 30).getContext("2d");
      const frames = () => Number(host.dataset.frames);
      const before = frames();
      // A canvas can be read only right after it was painted.
      while (frames() === before) await new Promise(requestAnimationFrame);
      if (canvas) copy?.drawImage(canvas, 0, 0, 30, 30);
      const pixels = copy?.getImageData(0, 0, 30, 30).data ?? [];
      return pixels.filter((value, index) => index % 4 === 3 && value > 127).length / 900;
    });
  expect(await drawn()).toBeGreaterThan(0.25);
  await press(page, "Cała postać");
  await expect.poll(drawn, "the whole figure is farther away").toBeLessThan(0.2);

  await press(page, "Mów");
  await expect(figure(page)).toHaveAttribute("data-viseme", "viseme_aa");
  await expect(figure(page)).toHaveAttribute("data-motion", "TalkNatural");
  await expect(figure(page), "the mouth is partly open").toHaveAttribute(
    "data-morph-max",
    /^0\.[1-7]/,
  );
  await press(page, "Dość");
  await expect(figure(page)).toHaveAttribute("data-speaking", "false");
  await expect(figure(page)).toHaveAttribute("data-motion", "Greet");
});

test("a companion whose 3D model can't be loaded shows a message", async ({ page, signIn }) => {
  await signIn(page, "parent");
  await page.route("**/model.glb", (route) => route.fulfill({ body: "another file" }));
  await openCompanion(page);
  await expect(page.getByRole("status")).toContainText("Widok 3D jest niedostępny", {
    timeout: 40_000,
  });
  await expect(page.getByRole("img")).toHaveCount(0);
});
