import type { Page } from "@playwright/test";
import { disruptRequests, expect, test } from "./school";

const options = (page: Page) => page.getByRole("tabpanel");
const wear = (page: Page, name: string) =>
  options(page).getByRole("button", { name, exact: true }).click();
const saveButton = (page: Page) => page.getByRole("button", { name: "Zapisz avatara" });
const savedMessage = (page: Page) => page.getByText("Zapisano Twojego avatara.");
const expectWorn = (page: Page, name: string) =>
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
  await expect(saveButton(page)).toBeDisabled();
  await wear(page, "Kok na czubku");
  await expect(page.getByRole("img", { name: "Avatar ucznia" }).first()).toBeInViewport({
    ratio: 1,
  });

  await page.getByRole("tab", { selected: true }).focus();
  await page.keyboard.press("End");
  await wear(page, "Muszka");
  await expect(options(page).getByRole("button", { name: "Puchar" })).toBeDisabled();

  await test.step("a choice made during a save stays unsaved", async () => {
    const release = await disruptRequests(page, "/me/avatar", "delayed request");
    await saveButton(page).click();
    await wear(page, "Brak");
    await release();
    await expect(savedMessage(page)).toBeVisible();
    await expectWorn(page, "Brak");
    await expect(saveButton(page)).toBeEnabled();
    await page.getByRole("button", { name: "Cofnij zmiany" }).click();
    await expectWorn(page, "Muszka");
    await expect(saveButton(page)).toBeDisabled();
  });
});

test("a pupil can save another avatar after a lost response", async ({ openAs }) => {
  const page = await openAs("student", "/app/profile");
  await wear(page, "Bob");
  const endDisruption = await disruptRequests(page, "/me/avatar", "lost response");
  await saveButton(page).click();
  await expect(page.getByRole("alert")).toBeVisible();
  await endDisruption();
  await wear(page, "Afro");
  await saveButton(page).click();
  await expect(savedMessage(page)).toBeVisible();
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
  const release = await disruptRequests(page, "/me/avatar", "delayed request");
  await saveButton(page).click();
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
  await expect(saveButton(phone)).toBeEnabled();
  await wear(laptop, "Warkocze");
  await saveButton(laptop).click();
  await expect(savedMessage(laptop)).toBeVisible();

  await saveButton(phone).click();
  await expect(phone.getByRole("alert")).toContainText("nowszego avatara");
  await expectWorn(phone, "Nastroszone");
  await phone.getByRole("link", { name: "Oceny", exact: true }).click();
  await expect(phone.getByRole("heading", { name: "Oceny" })).toBeVisible();
  await phone.goBack();
  await expectWorn(phone, "Nastroszone");
  await saveButton(phone).click();
  await expect(savedMessage(phone)).toBeVisible();
});
