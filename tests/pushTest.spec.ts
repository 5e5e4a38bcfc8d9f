import { expect, type Page, test } from "@playwright/test";
import { buildPage } from "./buildPage";

const id = "0b0c2f6e-8a5f-4c11-9d2e-2f3a4b5c6d7e";

/** Opens the push test on a fake phone. Each test controls the server's responses. */
async function openTest(page: Page) {
  const server = { state: "ACCEPTED", confirmed: false };
  const script = await buildPage("tests/pushTestPage.tsx");
  await page.clock.install();
  await page.addInitScript(() => {
    const phone = { isNativePlatform: () => true, getPlatform: () => "android" };
    Object.assign(window, { Capacitor: phone });
  });
  await page.route("https://app.vovazezozer.example/**", (route) => {
    const request = route.request();
    if (request.isNavigationRequest()) {
      const body = `<!doctype html><body></body><script>${script}</script>`;
      return route.fulfill({ contentType: "text/html; charset=utf-8", body });
    }
    const isStart = request.method() === "POST";
    return route.fulfill({ json: isStart ? { state: server.state, id } : server });
  });
  const open = () => page.goto("https://app.vovazezozer.example/");
  await open();
  return {
    server,
    open,
    button: page.getByRole("button"),
    outcome: page.getByRole("status"),
  };
}

test("the push test shows its status until the phone has confirmed it", async ({ page }) => {
  const { server, open, button, outcome } = await openTest(page);
  server.state = "REJECTED";
  await button.click();
  await expect(outcome).toHaveText(/Dostawca nie przyjął testu/);
  await open();
  await expect(button, "a rejected test is not continued").toBeEnabled();

  server.state = "ACCEPTED";
  await button.click();
  await expect(outcome).toHaveText(/Czekam na potwierdzenie/);
  await open();
  await expect(button, "the test continues after a reload").toBeDisabled();
  server.confirmed = true;
  await page.clock.runFor(2500);
  await expect(outcome).toHaveText("Aplikacja potwierdziła odbiór powiadomienia.");
  await expect(button).toBeEnabled();
});

test("the push test reports a phone that does not respond within a minute", async ({ page }) => {
  const { button, outcome } = await openTest(page);
  await button.click();
  await expect(outcome).toHaveText(/Czekam na potwierdzenie/);
  await page.clock.runFor(60_000);
  await expect(outcome).toHaveText(/Telefon jeszcze nie potwierdził odbioru/);
  await expect(button).toBeEnabled();
});
