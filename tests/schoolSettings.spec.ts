import { disruptRequests, expect, menu, phoneSize, press, test } from "./school";

test.use({ ownSchool: true });

test("new school settings apply to everyone at once and appear in the log", async ({ openAs }) => {
  const page = await openAs("director", "/app/settings");
  await page.getByLabel("Osoba / miejsce wsparcia").fill("Gabinet 7, pani Ola");
  await page.getByLabel("Minimalny wiek").fill("");
  await press(page, "Zapisz ustawienia");
  await expect(page.getByLabel("Minimalny wiek")).toHaveAttribute("aria-invalid", "true");
  await expect(page.getByLabel("Osoba / miejsce wsparcia")).toHaveValue("Gabinet 7, pani Ola");

  await page.getByLabel("Minimalny wiek").fill("10");
  await page.getByLabel("Włącz AI").uncheck();
  await page.getByLabel("Nazwa szkoły").fill("Szkoła nad Rzeką");
  await press(page, "Zapisz ustawienia");
  await expect(page.getByText("Ustawienia zapisane.")).toBeVisible();
  await expect(page.getByRole("complementary")).toContainText("Szkoła nad Rzeką");

  const pupil = await openAs("student", "/app/pomoc");
  await expect(pupil.getByText("Gabinet 7, pani Ola")).toBeVisible();
  await pupil.goto("/app/ai");
  await expect(pupil.getByText("Szkoła wyłączyła asystenta AI").first()).toBeVisible();

  // There are no unsaved changes, so leaving asks no question.
  await menu(page).getByRole("link", { name: "Historia zmian" }).click();
  const newest = page.getByRole("row").nth(1);
  await expect(newest).toContainText("Halina Klonowicz");
  await expect(newest).toContainText("Ustawienia szkoły · zmieniono");
});

test("new age rules for AI apply at a pupil's next question, and can't overwrite newer ones", async ({
  openAs,
}) => {
  const pupil = await openAs("student", "/app/ai");
  await pupil.getByLabel("Twoje pytanie").fill("Jak dodać ułamki?");
  await press(pupil, "Zapytaj Veltę");
  await expect(pupil.getByText("Odpowiedź przykładowa").first()).toBeVisible();
  await pupil.setViewportSize(phoneSize);
  await pupil.goto("/en/app/ai");
  await pupil.getByLabel("Your question").fill("Jak dodać ułamki?");

  const page = await openAs("director", "/app/settings");
  const save = page.getByRole("button", { name: "Zapisz zasady wieku" });
  const box = page.getByLabel("10–12 lat — Korepetytor i rozmowa AI");
  await page.getByLabel("Przykładowy rok urodzenia").fill("2015");
  await expect(page.getByText("Wiek dopuszcza funkcję")).toBeVisible();
  await box.uncheck();
  await expect(page.getByText("Funkcja zablokowana przez wiek")).toBeVisible();
  await box.check();
  await expect(save).toBeDisabled();
  await box.uncheck();

  const reconnect = await disruptRequests(page, "/ai/age-policy", "lost response");
  await save.click();
  await expect(page.getByRole("alert")).toBeVisible();
  await reconnect();
  await save.click();
  await expect(page.getByText("Historia zapisanych zasad (1)")).toBeVisible();
  await expect(page.getByText("Widok zgodny z zapisaną wersją.")).toBeVisible();

  await press(pupil, "Ask Velta");
  const reason = pupil.getByText("Pupils of your age can’t talk to Velta here.");
  await expect(reason).toBeInViewport({ ratio: 1 });
  await pupil.reload();
  await expect(reason, "visible without scrolling").toBeInViewport({ ratio: 1 });

  const deputy = await openAs("vice_director", "/app/settings");
  await deputy.getByLabel("13–15 lat — Analiza zdjęć zadań").uncheck();
  await box.check();
  await save.click();
  await expect(page.getByText("Historia zapisanych zasad (2)")).toBeVisible();
  await press(deputy, "Zapisz zasady wieku");
  await expect(deputy.getByRole("alert")).toContainText("Ktoś zapisał nowe zasady");
  await press(deputy, "Wczytaj zapisane zasady");
  await expect(deputy.getByText("Wersja 2", { exact: true }).first()).toBeVisible();
  await expect(deputy.getByLabel("13–15 lat — Analiza zdjęć zadań")).toBeChecked();
  await expect(deputy.getByText("Widok zgodny z zapisaną wersją.")).toBeVisible();
  await deputy.getByLabel("13–15 lat — Analiza zdjęć zadań").uncheck();
  await menu(deputy).getByRole("link", { name: "Wiadomości" }).click();
  await expect(deputy.getByRole("button", { name: "Wróć do pisania" })).toBeVisible();
});
