import type { Page } from "@playwright/test";
import { disruptRequests, expect, hideClasses, test } from "./school";

const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).click();

test("a teacher writes a material in the lab and saves it as a draft without losing input", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/lab");
  const title = page.getByLabel("Tytuł materiału");
  const check = page.getByRole("button", { name: "Sprawdź materiał" });
  await press(page, /Zadanie domowe/);
  await press(page, "Dalej: mój pomysł");
  await title.fill("Ułamki w kuchni");
  await page.getByLabel("Co ćwiczymy?").fill("Dzielenie na równe części.");

  await test.step("changing the format asks for confirmation and keeps the title", async () => {
    await press(page, "Wybierz format");
    await press(page, /Karta pracy/);
    await press(page, "Wróć do pisania");
    await expect(page.getByRole("button", { pressed: true })).toContainText("Zadanie domowe");
    await press(page, /Karta pracy/);
    await press(page, "Odrzuć zmiany");
    await expect(page.getByRole("button", { pressed: true })).toContainText("Karta pracy");
    await press(page, "Dalej: mój pomysł");
    await expect(title).toHaveValue("Ułamki w kuchni");
  });

  const parts = page.locator(".lab-parts textarea");
  for (let part = 0; part < 5; part++) {
    await expect(check).toBeDisabled();
    await parts.nth(part).fill(`Polecenie ${part + 1}`);
  }
  await page.getByLabel("Klucz i wskazówki").fill("Ósma część");

  await test.step("opening another screen asks for confirmation", async () => {
    await page.getByRole("link", { name: "Moja biblioteka" }).click();
    await press(page, "Wróć do pisania");
    await expect(parts.last()).toHaveValue("Polecenie 5");
  });

  await test.step("the idea is passed to the AI screen and also stays here", async () => {
    await press(page, "Otwórz ten pomysł w AI");
    await expect(page.getByLabel("Jaki rozdział lub temat")).toHaveValue("Ułamki w kuchni");
    await page.goBack();
    await expect(parts.last()).toHaveValue("Polecenie 5");
  });

  await check.click();
  await expect(page.getByText("Polecenie 3")).toBeInViewport();
  await expect(page.getByText("Ósma część")).toHaveCount(0);

  const reconnect = await disruptRequests(page, "/records/materials", "unreachable");
  await press(page, "Zapisz szkic");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await reconnect();
  await press(page, "Zapisz szkic");
  const draft = page.getByRole("dialog", { name: "Ułamki w kuchni" });
  await expect(draft).toContainText("Polecenie 5");
  await page.goto("/app/lab");
  await press(page, "Dalej: mój pomysł");
  await expect(title, "already saved, so the form is empty").toHaveValue("");
});

test("a teacher without a class can leave to create one, but no other format deletes their text", async ({
  openAs,
}) => {
  const page = await openAs("own_teacher", "/app/lab");
  await hideClasses(page);
  await page.reload();
  await press(page, "Dalej: mój pomysł");
  const text = page.locator(".lab-parts textarea").first();
  await text.fill("Liczymy kasztany");
  await page.getByRole("link", { name: "Najpierw utwórz klasę lub grupę" }).click();
  await expect(page.getByRole("heading", { name: "Grupy nauki" })).toBeVisible();
  await page.goBack();
  await expect(text).toHaveValue("Liczymy kasztany");

  await press(page, "Wybierz format");
  await press(page, /Karta pracy/);
  await press(page, "Wróć do pisania");
  await press(page, "Dalej: mój pomysł");
  await expect(text).toHaveValue("Liczymy kasztany");
});
