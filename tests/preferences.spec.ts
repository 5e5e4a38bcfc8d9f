import type { Page } from "@playwright/test";
import { defaultStudioPreferences as defaults } from "../src/assistant/preferences/studioPreferences";
import { buildPage } from "./buildPage";
import { expect, test } from "./school";

const address = "https://app.vovazezozer.example";
const press = (page: Page, name: string) => page.getByRole("button", { name }).click();

test("preferences are saved one at a time and never replace newer ones", async ({ page }) => {
  const script = await buildPage("tests/preferencesPage.tsx");
  const server = { status: 500, stored: { ...defaults, revision: 4 } };
  const sent: object[] = [];
  await page.route(`${address}/**`, (route) => {
    const request = route.request();
    if (request.isNavigationRequest()) {
      const body = `<!doctype html><body></body><script>${script}</script>`;
      return route.fulfill({ contentType: "text/html; charset=utf-8", body });
    }
    const { status, stored } = server;
    const isSave = request.method() === "PUT";
    if (isSave) sent.push(request.postDataJSON());
    if (status !== 200 && (isSave || status === 500)) {
      return route.fulfill({ status, json: { error: "Nie tym razem." } });
    }
    const preferences = isSave ? { ...request.postDataJSON(), revision: 5 } : stored;
    return route.fulfill({ json: { preferences, voiceBridgeConfigured: true } });
  });
  await page.goto(address);
  const output = page.getByRole("status");
  const state = { ready: true, busy: false, error: "", canReadAloud: true };

  await expect(output).toContainText("Nie tym razem.");
  await press(page, "Leon");
  expect(sent, "nothing is saved before the first load").toEqual([]);

  server.status = 200;
  await press(page, "Wczytaj");
  await expect(output).toHaveText(JSON.stringify({ ...state, preferences: server.stored }));
  await page.evaluate(() => {
    for (const button of document.querySelectorAll("button")) button.click();
  });
  const leon = { ...server.stored, avatar: "leon" };
  await expect(output).toContainText('"avatar":"leon"');
  expect(sent, "a press during a save is ignored").toEqual([leon]);

  server.status = 409;
  server.stored = { ...defaults, revision: 9, speed: 1.2 };
  await press(page, "Maja");
  await expect(output).toHaveText(JSON.stringify({ ...state, preferences: server.stored }));
});

test("the application follows the user's preferences for motion and contrast", async ({
  page,
  signIn,
}) => {
  await signIn(page, "teacher");
  await page.route("**/api/v1/studio", async (route) => {
    const response = await (await route.fetch()).json();
    Object.assign(response.preferences, { motion: false, contrast: true });
    await route.fulfill({ json: response });
  });
  await page.goto("/app/profile");
  await expect(page.locator(".experience-root.high-contrast[data-motion=reduced]")).toHaveCount(1);
  const button = page.getByRole("button", { name: "Włącz powiadomienia na telefonie" });
  await expect(button).toHaveCSS("transition-duration", "0s");
  await button.click();
  await expect(page.getByRole("alert")).toContainText("w aplikacji mobilnej");
});
