import type { Page } from "@playwright/test";
import { disruptRequests, expect, test } from "./school";

const options = (page: Page) => page.getByRole("tabpanel");
const wear = (page: Page, name: string) =>
  options(page).getByRole("button", { name, exact: true }).click();
const save = (page: Page) => page.getByRole("button", { name: "Zapisz avatara" });
const saved = (page: Page) => page.getByText("Zapisano Twojego avatara.");
const isWorn = (page: Page, name: string) =>
  expect(options(page).getByRole("button", { name, exact: true })).toHaveAttribute(
    "aria-pressed",
    "true",
  );

test("a pupil changes the avatar, which stays visible on a phone, and saves it", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/profile");
  await page.setViewportSize({ width: 390, height: 700 });
  await expect(page.getByRole("tab", { name: "Włosy", exact: true })).toHaveAttribute(
    "aria-selected",
    "true",
  );
  await expect(save(page)).toBeDisabled();
  await wear(page, "Kok na czubku");
  await expect(page.getByRole("img", { name: "Avatar ucznia" }).first()).toBeInViewport({
    ratio: 1,
  });

  await page.keyboard.press("Shift+Tab");
  await page.getByRole("tab", { selected: true }).focus();
  await page.keyboard.press("End");
  await wear(page, "Muszka");
  await expect(options(page).getByRole("button", { name: "Puchar" })).toBeDisabled();

  await test.step("a choice made during a save stays unsaved", async () => {
    const release = await disruptRequests(page, "/me/avatar", "held");
    await save(page).click();
    await wear(page, "Brak");
    await release();
    await expect(saved(page)).toBeVisible();
    await isWorn(page, "Brak");
    await expect(save(page)).toBeEnabled();
    await page.getByRole("button", { name: "Cofnij zmiany" }).click();
    await isWorn(page, "Muszka");
    await expect(save(page)).toBeDisabled();
  });
});

test("a pupil can save another avatar after a lost response", async ({ openAs }) => {
  const page = await openAs("student", "/app/profile");
  await wear(page, "Bob");
  const end = await disruptRequests(page, "/me/avatar", "unanswered");
  await save(page).click();
  await expect(page.getByRole("alert")).toBeVisible();
  await end();
  await wear(page, "Afro");
  await save(page).click();
  await expect(saved(page)).toBeVisible();
  await expect(page.getByRole("alert")).toBeHidden();
});

test("an avatar that is being saved appears on the start screen once it is saved", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  const avatar = page.getByRole("link", { name: "Zmień swojego avatara" });
  const glasses = avatar.locator(".worn-glasses > *");
  await expect(glasses).not.toHaveCount(0);
  await avatar.click();
  await page.getByRole("tab", { name: "Okulary" }).click();
  await wear(page, "Bez okularów");
  const release = await disruptRequests(page, "/me/avatar", "held");
  await save(page).click();
  await page.getByRole("link", { name: "Start", exact: true }).click();
  await expect(glasses).not.toHaveCount(0);
  await release();
  await expect(glasses).toHaveCount(0);
});

test("an avatar saved on another device does not discard unsaved changes", async ({ openAs }) => {
  const [phone, laptop] = [
    await openAs("student", "/app/profile"),
    await openAs("student", "/app/profile"),
  ];
  await wear(phone, "Nastroszone");
  await expect(save(phone)).toBeEnabled();
  await wear(laptop, "Warkocze");
  await save(laptop).click();
  await expect(saved(laptop)).toBeVisible();

  await save(phone).click();
  await expect(phone.getByRole("alert")).toContainText("nowszego avatara");
  await isWorn(phone, "Nastroszone");
  await phone.getByRole("link", { name: "Oceny", exact: true }).click();
  await expect(phone.getByRole("heading", { name: "Oceny" })).toBeVisible();
  await phone.goBack();
  await isWorn(phone, "Nastroszone");
  await save(phone).click();
  await expect(saved(phone)).toBeVisible();
});
