import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { startPhone } from "./phone";
import { disablePrintDialog, expect, press, signalSchoolChange, test } from "./school";

const preview = (page: Page) => page.getByRole("article", { name: "Podgląd dokumentu" });
const templateButton = (page: Page, title: string) => page.getByRole("button", { name: title });

test("a parent finds a template, fills it in and prints only the document", async ({ openAs }) => {
  const page = await openAs("parent", "/app/wzory");
  const search = page.getByLabel("Szukaj wzoru");
  await expect(search).toBeFocused();
  await page.keyboard.type("odbior dziecka");
  await expect(page.getByText(/^Znaleziono \d+ wzor/)).toBeVisible();
  await templateButton(page, "Jednorazowe upoważnienie").click();
  await expect(page.getByRole("heading", { name: /^Jednorazowe/ })).toBeFocused();
  await expect(preview(page)).toContainText("Agnieszka Skowronek");

  const typed = "$& {{klasa}} <b>Antek</b>";
  await page.getByLabel("Imię i nazwisko ucznia").fill(typed);
  await expect(preview(page)).toContainText(typed);
  await signalSchoolChange(page);
  await page.getByLabel("Język").selectOption("en");
  await expect(page.getByLabel("Pupil’s full name")).toHaveValue(typed);
  await page.getByLabel("Language").selectOption("pl");
  await expect(preview(page)).toContainText(typed);

  await disablePrintDialog(page);
  await press(page, "Drukuj lub zapisz PDF");
  await expect(page.locator(".vsdoc-printing > .vsdoc-print-root")).toContainText(typed);
  await expect(page).toHaveTitle(/^Jednorazowe upoważnienie/);
  await page.emulateMedia({ media: "print" });
  await expect(page.locator("#root")).toBeHidden();
  await page.evaluate(() => dispatchEvent(new Event("afterprint")));
  await expect(page.locator(".vsdoc-print-root")).toHaveCount(0);
  await expect(page.locator("#root")).toBeVisible();
  await page.emulateMedia({ media: "screen" });

  const pupil = page.getByLabel("Imię i nazwisko ucznia");
  await pupil.fill("Antek");
  await press(page, "Wyczyść formularz");
  await press(page, "Wróć do pisania");
  await press(page, "Wróć do listy");
  await press(page, "Wróć do pisania");
  await expect(pupil).toHaveValue("Antek");
  await press(page, "Wyczyść formularz");
  await press(page, "Odrzuć zmiany");
  await expect(pupil).toHaveValue("");
  await pupil.fill("Antek");
  await press(page, "Drukuj lub zapisz PDF");
  // The user may have cancelled the printing.
  const question = page.waitForEvent("dialog");
  await page.evaluate(() => setTimeout(() => location.reload()));
  await (await question).dismiss();
  await expect(pupil).toHaveValue("Antek");
  page.on("dialog", (dialog) => dialog.accept());
  await page.reload();
  await expect(pupil, "nothing is stored").toHaveValue("");
  await press(page, "Wróć do listy");
  await expect(templateButton(page, "Jednorazowe upoważnienie")).toBeFocused();
  await expect(search).toHaveValue("odbior dziecka");
  await templateButton(page, "Jednorazowe upoważnienie").click();
  await expect(pupil, "cleared, as the next letter may be about another child").toHaveValue("");
  await pupil.fill("Antek");
  await press(page, "Drukuj lub zapisz PDF");
  await page.goto("/app/wzory");
  await search.fill("odbior dziecka");
  await templateButton(page, "Jednorazowe upoważnienie").click();
  await expect(pupil, "cleared, although the page was closed without leaving it").toHaveValue("");
  await press(page, "Wróć do listy");

  await test.step("on an iPhone the document stays in the page after `afterprint`", async () => {
    await page.evaluate(() => {
      Object.defineProperty(window, "ongesturestart", { value: null });
      Object.defineProperty(navigator, "maxTouchPoints", { value: 5 });
    });
    await templateButton(page, "Jednorazowe upoważnienie").click();
    await press(page, "Drukuj lub zapisz PDF");
    await page.evaluate(() => dispatchEvent(new Event("afterprint")));
    await expect(page.locator(".vsdoc-print-root")).toHaveCount(1);
    await press(page, "Wróć do listy");
    await expect(page.locator(".vsdoc-print-root")).toHaveCount(0);
  });
});

test("a letter about one pupil can be sent as a message, and to a group only after confirmation", async ({
  openAs,
}) => {
  const address = "/app/wzory?kategoria=uczniowie&wzor=prosba-o-termin-poprawy";
  const page = await openAs("teacher", address);
  await press(page, "Wyślij do grupy");
  const pupil = page.getByLabel("Imię i nazwisko ucznia");
  await expect(page.getByRole("alert")).toContainText(
    "Imię i nazwisko ucznia, Przedmiot (zajęcia edukacyjne), Praca, którą chcę poprawić.",
  );
  await expect(pupil).toBeFocused();
  await pupil.fill("Antek Skowronek");
  await page.getByLabel("Przedmiot").fill("matematyka");
  await page.getByLabel("Praca, którą chcę poprawić").fill("ułamki");

  await press(page, "Wyślij do grupy");
  const question = page.getByRole("dialog", { name: "Wysłać do całej grupy?" });
  await expect(question).toContainText("Antek Skowronek");
  await press(page, "Wyślij do jednej osoby");
  const message = page.getByRole("dialog", { name: "Nowa rozmowa" });
  await expect(message.getByLabel("Temat", { exact: true })).toHaveValue(/ — Antek Skowronek$/);
  await expect(message.getByLabel("Wiadomość", { exact: true })).toHaveValue(/ułamki \(przedmiot/);

  await page.goBack();
  await expect(pupil, "the form is empty once a message has its text").toHaveValue("");
});

test("a category that failed to load can be retried, and its documents can be copied and saved", async ({
  openAs,
}) => {
  const page = await openAs("director", "/app/wzory?kategoria=rodzice");
  await expect(page.getByRole("button", { name: "Upoważnienia", exact: true })).toBeVisible();
  await page.route("**/assets/**", (route) => route.abort());
  await page.getByRole("button", { name: "Decyzje i zarządzenia dyrektora" }).click();
  await expect(page.getByRole("alert")).toContainText("Nie udało się wczytać wzorów.");
  await expect(page.getByRole("button", { name: "Upoważnienia", exact: true })).toHaveCount(0);
  await page.unroute("**/assets/**");
  await press(page, "Spróbuj ponownie");
  await templateButton(page, "Decyzja o skreśleniu").click();
  await page.getByLabel("Numer dokumentu").fill("7/2026");

  await page.evaluate(() => {
    Object.defineProperty(navigator, "clipboard", { value: undefined });
    document.execCommand = () => false;
  });
  await press(page, "Kopiuj tekst");
  await expect(page.getByRole("alert")).toContainText("Nie udało się skopiować.");
  await page.evaluate(() => {
    document.execCommand = () => {
      document.title = String(getSelection());
      return true;
    };
  });
  await press(page, "Kopiuj tekst");
  await expect(page).toHaveTitle(/Znak sprawy: 7\/2026/);
  await expect(page.getByRole("alert")).toHaveCount(0);

  const [file] = await Promise.all([page.waitForEvent("download"), press(page, "Pobierz plik")]);
  expect(file.suggestedFilename()).toBe("wzor-decyzja-skreslenie.html");
  expect(await readFile(await file.path(), "utf8")).toContain(">7/2026</span>");
});

test("the phone app shares a document instead of printing it", async ({ page, school }) => {
  const phone = await startPhone(page, school, { share: "No app" });
  await phone.signIn("parent");
  await page.goto("/app/wzory?kategoria=rodzice&wzor=zgoda-wizerunek");
  await press(page, "Zapisz lub udostępnij");
  await expect(page.getByRole("alert")).toContainText("Nie udało się zapisać pliku.");
  await page.getByLabel("Imię i nazwisko ucznia").fill("Antek");
  await phone.setResults({ share: "Share canceled" });
  await press(page, "Zapisz lub udostępnij");
  await expect(page.getByRole("alert")).toHaveCount(0);
  expect(await phone.calls()).toContain("writeFile");
  await press(page, "Wróć do listy");
  await expect(
    page.getByRole("dialog"),
    "the document has not been saved anywhere yet",
  ).toContainText("niezapisane");
  await press(page, "Wróć do pisania");
  await expect(page.getByRole("button", { name: "Drukuj" })).toHaveCount(0);
});
