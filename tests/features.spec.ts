import { expect, test } from "./school";

test("a visitor finds a feature by text or area, in both languages", async ({ page }) => {
  await page.goto("/funkcje");
  const search = page.getByRole("searchbox", { name: "Szukaj funkcji" });
  const area = page.getByLabel("Obszar");
  const found = page.getByRole("main").getByRole("link", { name: /Poznaj działanie/ });
  await expect(found).toHaveCount(24);

  await area.selectOption("Organizacja");
  await expect(found).toHaveCount(5);
  await search.fill("zastepstwa");
  await expect(page.getByText("1 funkcji pasuje do wyboru")).toBeVisible();
  await area.selectOption("Nauczanie");
  await expect(found).toHaveCount(0);
  await expect(page.getByText("Nie znaleziono funkcji.")).toBeVisible();

  await area.selectOption("Wszystkie");
  await found.click();
  await expect(page.getByRole("heading", { level: 1 })).toHaveText("Plan lekcji i zastępstwa");
  await expect(page).toHaveTitle("Plan lekcji i zastępstwa · VovazEzozer");
  await expect(page.getByRole("main").getByRole("list").first().getByRole("listitem")).toHaveCount(
    4,
  );

  await page.getByLabel("Język").selectOption("en");
  await expect(page.getByRole("heading", { level: 1 })).toHaveText("Timetable and cover");
  await page.getByRole("main").getByRole("link", { name: "Features" }).click();
  await expect(page).toHaveURL("/en/funkcje");
  await expect(page.getByRole("searchbox")).toHaveValue("");
  await page.getByLabel("Area").selectOption({ label: "Community" });
  await expect(page.getByText("1 matching your choice")).toBeVisible();
});

test("an unknown feature shows the page for unknown addresses", async ({ page }) => {
  await page.goto("/funkcje/Dziennik");
  await expect(page).toHaveTitle("Nie znaleziono strony · VovazEzozer");
  await page.getByRole("main").getByRole("link", { name: "Wszystkie funkcje" }).click();
  await expect(page.getByRole("heading", { name: "Twój szkolny dzień." })).toBeVisible();
});
