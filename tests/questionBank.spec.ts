import type { Page } from "@playwright/test";
import { demoSchoolId } from "../service/demo/ids";
import type { LocalSchool } from "../tools/localSchool";
import { disruptRequests, expect, test } from "./school";

test.use({ ownSchool: true });

const drafts = ({ store }: LocalSchool, title: string) =>
  store.records.list(demoSchoolId, "materials").filter(({ data }) => data.title === title);
const questionsOn = ({ store }: LocalSchool, topic: string) =>
  store.records.list(demoSchoolId, "questionbank").filter(({ data }) => data.topic === topic);

const press = (page: Page, name: string) => page.getByRole("button", { name }).click();

test("a teacher finds a ready-made test, reads its answer key and copies it once on a bad network", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", "/app/questionbank");
  await page.getByLabel("Szukaj tematu lub umiejętności").fill("ułamki zwykłe");
  await page.getByLabel("Moja klasa").selectOption({ label: "5a · poziom 5" });
  await page.getByLabel("Rodzaj").selectOption("Sprawdzian");
  await press(page, "Otwórz zestaw Działania na ułamkach zwykłych Sprawdzian Standard");

  const dialog = page.getByRole("dialog");
  await expect(dialog.getByText("1. Który ułamek jest równy 1?")).toBeVisible();
  const endFailure = await disruptRequests(page, "/assessment/library/mat-ulamki-4", 503);
  await dialog.getByLabel("Wariant").selectOption("B");
  // The visible sheet stays the same, and the error appears beside it.
  await expect(dialog.getByRole("alert")).toBeVisible();
  await expect(dialog.getByLabel("Wariant")).toHaveValue("A");
  await endFailure();
  await dialog.getByLabel("Wariant").selectOption("B");
  await expect(dialog.getByText("1. Ile to jest 7/10 − 4/10?")).toBeVisible();
  await press(page, "Pokaż klucz nauczyciela");
  await expect(dialog.getByText("WYŁĄCZNIE DLA KADRY")).toBeVisible();

  const reconnect = await disruptRequests(
    page,
    "/assessment/library/mat-ulamki-4/use",
    "lost response",
  );
  await press(page, "Użyj i edytuj w mojej klasie");
  await expect(dialog.getByText("Ponów zapis, aby odzyskać ten sam szkic.")).toBeVisible();
  await reconnect();
  await press(page, "Użyj i edytuj w mojej klasie");
  await expect(page).toHaveURL(/\/app\/materials\?open=/);
  await expect(page.getByRole("dialog")).toContainText(
    "Działania na ułamkach zwykłych – wariant B",
  );
  expect(drafts(school, "Działania na ułamkach zwykłych – wariant B")).toHaveLength(1);
});

test("a keyboard user pages through the ready-made tests without losing the button", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/questionbank");
  const next = page.getByRole("button", { name: "Następna", exact: true });
  // The next page loads only after a pause, which disables the button once more.
  const endDelay = await disruptRequests(page, /page=2/, "delayed response");
  await expect(next).toBeEnabled();
  await next.press("Enter");
  await expect(next).toBeDisabled();
  await endDelay();
  await expect(next).toBeFocused();
});

test("a question set opens no dialog if it is unknown, or if it loads after the dialog was closed", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/questionbank?open=nie-ma-1");
  await expect(page.getByText("Nie ma takiego zestawu.")).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();

  await press(page, "Otwórz zestaw Działania na ułamkach zwykłych Kartkówka Łatwy");
  const release = await disruptRequests(
    page,
    "/assessment/library/mat-ulamki-1",
    "delayed request",
  );
  await page.getByRole("dialog").getByLabel("Wariant").selectOption("B");
  await press(page, "Zamknij");
  await release();
  await expect(page.getByText("Znajdź zestaw dla swojej klasy")).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a teacher writes a question, imports others and creates a test from the question bank", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", "/app/questionbank");
  await press(page, "Moje pytania");
  await press(page, "Nowe pytanie");
  const dialog = page.getByRole("dialog");
  await dialog.getByLabel("Dział / temat").fill("Nowy dział");
  await dialog.getByLabel("Polecenie").fill("Ile to jest 2 + 2 · 2?");
  await dialog.getByLabel("Rodzaj").selectOption("Wybór");
  await dialog.getByLabel("Odpowiedzi — każda").fill("8\n\n  6 \n");
  await dialog.getByLabel("Numer poprawnej").fill("3");
  await dialog.getByLabel("Rozwiązanie i sposób").fill("Najpierw mnożenie.");
  await press(page, "Zapisz pytanie");
  await expect(dialog.getByRole("alert")).toContainText("Wybierz poprawną odpowiedź");
  await dialog.getByLabel("Numer poprawnej").fill("2");
  await press(page, "Zapisz pytanie");
  await expect(page.getByText("Pytanie zapisane.")).toBeVisible();
  expect(questionsOn(school, "Nowy dział")[0]?.data).toMatchObject({
    options: ["8", "6"],
    correct: 1,
  });

  await press(page, "Z materiału");
  await dialog.getByLabel("Materiał").selectOption({ index: 1 });
  await dialog.getByLabel("Dział / temat").fill("Z quizu");
  const reconnect = await disruptRequests(page, "/assessment/bank/import", "lost response");
  await press(page, "Importuj pytania");
  await expect(dialog.getByRole("alert")).toBeVisible();
  const imported = questionsOn(school, "Z quizu").length;
  await reconnect();
  await press(page, "Importuj pytania");
  await expect(page.getByText("Pytania dodane do banku.")).toBeVisible();
  expect(imported).toBeGreaterThan(0);
  expect(questionsOn(school, "Z quizu")).toHaveLength(imported);

  await page.getByLabel("Szukaj pytania lub działu").fill("NOWY dział");
  await page.getByLabel("Wybierz pytanie: Ile to jest 2 + 2 · 2?").check();
  await page.getByLabel("Szukaj pytania lub działu").fill("spotkania fizyków");
  await expect(page.getByText("Zacznij od dobrego pytania")).toBeVisible();
  await press(page, "Ułóż zestaw · 1");
  await dialog.getByLabel("Tytuł").fill("Kolejność działań");
  await press(page, "Przygotuj szkice");
  const download = page.waitForEvent("download");
  await press(page, "PDF B");
  expect((await download).suggestedFilename()).toBe("VovazEzozer-zestaw-2.pdf");
  await expect(page.getByRole("button", { name: "Ułóż zestaw · 0" })).toBeDisabled();
  expect(drafts(school, "Kolejność działań – wariant A")).toHaveLength(1);
});
