import type { Page } from "@playwright/test";
import { blockStorage, expect, press, test, waitUntilLive } from "./school";

const devices = (page: Page) => page.getByRole("listitem").filter({ hasText: "Przeglądarka" });

test.describe("a user's account", () => {
  test.use({ ownSchool: true });

  test("gets a new password, which ends all other sessions", async ({ openAs }) => {
    const page = await openAs("parent", "/app/profile");
    const other = await openAs("parent", "/app/messages");
    await waitUntilLive(other);
    await page.reload();
    await expect(devices(page)).toHaveCount(2);

    await page.getByLabel("Aktualne hasło").fill("zgadywane-haslo");
    await page.getByLabel("Nowe hasło").fill("nowe-dlugie-haslo");
    await press(page, "Zmień hasło");
    await expect(page.getByRole("alert")).toHaveText("Nieprawidłowe hasło.");
    await expect(page.getByLabel("Nowe hasło")).toHaveValue("nowe-dlugie-haslo");

    await press(page, "Artysta");
    await expect(page.getByRole("button", { name: "Artysta", pressed: true })).toBeVisible();
    await expect(page.getByRole("alert")).toBeHidden();

    await page.getByLabel("Aktualne hasło").fill("demo-szkola-2026");
    await press(page, "Zmień hasło");
    await expect(page.getByText("Hasło zmienione. Inne sesje zakończone.")).toBeVisible();
    await expect(page.getByLabel("Nowe hasło")).toHaveValue("");
    await expect(devices(page)).toHaveCount(1);
    await expect(other).toHaveURL(/\/logowanie/);
  });
});

test("signing out of all devices opens the sign-in page in the same language", async ({
  openAs,
}) => {
  const page = await openAs("counselor", "/en/app/profile");
  const other = await openAs("counselor", "/app/messages");
  await waitUntilLive(other);
  await press(page, "Sign out of all devices");
  await expect(page).toHaveURL(/\/en\/logowanie$/);
  await expect(page.getByLabel("School or account code")).toBeVisible();
  await expect(other).toHaveURL(/\/logowanie/);
});

test("the dark theme is remembered, or a message says that it can't be", async ({
  openAs,
  signIn,
  browser,
}) => {
  const theme = (page: Page) => page.locator("html");
  const page = await openAs("instructor", "/app/profile");
  await page.getByLabel("Tryb ciemny").check();
  await expect(theme(page)).toHaveAttribute("data-theme", "dark");
  await page.reload();
  await expect(page.getByLabel("Tryb ciemny")).toBeChecked();

  const blocked = await browser.newPage();
  await signIn(blocked, "instructor");
  await blockStorage(blocked);
  await blocked.goto("/app/profile");
  await blocked.getByLabel("Tryb ciemny").check();
  await expect(theme(blocked)).toHaveAttribute("data-theme", "dark");
  await expect(blocked.getByText("Przeglądarka nie pozwala zapamiętać go")).toBeVisible();
  await blocked.context().close();
});
