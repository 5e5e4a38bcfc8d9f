import type { Page } from "@playwright/test";
import { expect, phoneSize, press, test } from "./school";

/** Opens the floating assistant on a page without the rest of the application. */
async function openElement(page: Page) {
  await page.route("**/strona", (route) =>
    route.fulfill({
      contentType: "text/html; charset=utf-8",
      body: `<!doctype html><meta name="viewport" content="width=device-width"><title>Zadania</title>
        <script src="/corvanta-assistant.js"></script>
        <corvanta-assistant app-name="Szkoła"></corvanta-assistant>`,
    }),
  );
  const cookies = await page.context().cookies();
  const csrf = cookies.find(({ name }) => name === "vs_csrf")?.value ?? "";
  await page.setExtraHTTPHeaders({ "X-CSRF-Token": csrf });
  await page.goto("/strona");
  await press(page, "Otwórz asystenta AI – Szkoła");
}

async function ask(page: Page, question: string) {
  await page.getByLabel("Wiadomość do asystenta").fill(question);
  // After the first click, the same button stops the response. The second click of a double click
  // must not do so.
  await page.getByRole("button", { name: "Wyślij", exact: true }).dblclick();
}

test.beforeEach(async ({ page, signIn }) => {
  await signIn(page, "student");
  await page.setViewportSize(phoneSize);
  await openElement(page);
});

test("the floating assistant asks for confirmation before an action and keeps the conversation after a reload", async ({
  page,
}) => {
  await page.evaluate(() =>
    window.CorvantaAssistant?.registerAction("open_assignment", {
      label: ({ title }) => `Otwórz zadanie „${title}”`,
      handler: ({ title }) => {
        document.title = String(title);
      },
    }),
  );
  const last = page.getByRole("button", { name: "Wyślij", exact: true });
  await last.focus();
  await last.press("Tab");
  const first = page.getByRole("button", { name: "Czytaj odpowiedzi na głos" });
  await expect(first, "the panel covers the page, so the focus stays inside").toBeFocused();
  await first.press("Shift+Tab");
  await expect(last).toBeFocused();

  await ask(page, "Otwórz zadanie <img src=x onerror=alert(1)>");
  const question = page.getByRole("group", { name: "Potwierdzenie akcji asystenta" });
  await expect(question).toBeFocused();
  await expect(question).toHaveAccessibleDescription(
    /^Asystent chce wykonać: Otwórz zadanie „<img/,
  );
  await page.keyboard.press("Space");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("button", { name: "Wykonaj" })).toBeEnabled();
  await expect(page, "only a button agrees to the action").toHaveTitle("Zadania");
  await page.keyboard.press("Tab");
  await expect(page.getByRole("button", { name: "Wykonaj" })).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page).toHaveTitle("<img src=x onerror=alert(1)>");
  await expect(page.getByText("Wykonano: Otwórz zadanie „<img")).toBeVisible();
  await expect(page.getByRole("button", { name: "Wykonaj" })).toBeDisabled();
  await press(page, "Nie pomogło");
  await expect(page.getByRole("button", { name: "Wyślij zgłoszenie" })).toBeDisabled();
  await page.getByLabel("Zgadzam się").check();
  await press(page, "Wyślij zgłoszenie");
  await expect(page.getByText("Zgłoszenie wysłane.")).toBeVisible();

  await page.reload();
  await press(page, "Otwórz asystenta AI – Szkoła");
  await expect(page.getByText("Wykonano: Otwórz zadanie „<img")).toBeVisible();
  await expect(page.getByRole("button", { name: "Nie pomogło", pressed: true })).toBeDisabled();

  await ask(page, "Co dalej?");
  await page.getByRole("button", { name: "Nie pomogło", pressed: false }).click();
  await page.getByLabel("Zgadzam się").check();
  const reportsDisabled = {
    error: { code: "REPORTS_DISABLED", message: "Szkoła wyłączyła zgłoszenia." },
  };
  await page.route("**/reports", (route) => route.fulfill({ status: 403, json: reportsDisabled }));
  await press(page, "Wyślij zgłoszenie");
  await expect(page.getByText("Szkoła wyłączyła zgłoszenia.")).toBeVisible();
  await expect(page.getByLabel("Zgadzam się")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "Otwórz asystenta AI" })).toBeFocused();
});

test("the floating assistant reads answers aloud until stopped, and cancels its request when removed", async ({
  page,
}) => {
  await page.evaluate(() => {
    const spoken: string[] = [];
    speechSynthesis.speak = ({ text }) => {
      spoken.push(text);
      document.title = spoken.join("|");
    };
    speechSynthesis.cancel = () => {
      document.title = "cisza";
    };
  });
  await press(page, "Czytaj odpowiedzi na głos");
  await ask(page, "Odpowiedz powoli: jak zacząć zadanie z ułamkami?");
  await expect(page).toHaveTitle(/[.?!]$/);
  await press(page, "Zatrzymaj odpowiedź");
  await expect(page).toHaveTitle("cisza");
  await expect(page.getByRole("button", { name: "Wyślij" })).toBeVisible();

  await ask(page, "Odpowiedz powoli: co dalej?");
  await expect(page.getByText("Asystent odpowiada…")).toBeVisible();
  const cancelled = page.waitForEvent("requestfailed", (request) => /chat$/.test(request.url()));
  await page.evaluate(() => {
    document.querySelector("corvanta-assistant")?.remove();
    sessionStorage.clear();
  });
  await cancelled;
  expect(await page.evaluate(() => sessionStorage.length), "nothing is saved after that").toBe(0);
});
