import { demoSheetId } from "../service/demo/answerSheets";
import { classIdOf, demoSchoolId } from "../service/demo/ids";
import { chosenIn } from "../service/http/lastChosen";
import { resultsIn } from "../service/teaching/sheets/sheetStore";
import { demoSignIn } from "../tools/localSchool";
import { startPhone } from "./phone";
import { qrCodePhoto } from "./qrCodePhoto";
import { expect, menu, phoneSize, press, signInWithPassword, test } from "./school";

const address = `/app/kartki?open=${demoSheetId}`;

test("a teacher grades an answer sheet from a phone photo, and the grade is saved once", async ({
  page,
  school,
}) => {
  await page.setViewportSize(phoneSize);
  const { buffer } = await qrCodePhoto(page, "sheet", { width: 800, height: 1100 });
  const phone = await startPhone(page, school, { getPhoto: "User cancelled photos app" });
  await phone.signIn("teacher");
  await page.goto(address);
  await page.getByRole("button", { name: "Sprawdź kartę ze zdjęcia" }).click();
  const camera = page.getByRole("button", { name: "Zrób zdjęcie" });
  await camera.click();
  await expect.poll(phone.calls).toContain("getPhoto");
  await expect(camera).toBeEnabled();
  await expect(page.getByRole("alert")).toHaveCount(0);
  await phone.setResults({ getPhoto: "No permission" });
  await camera.click();
  await expect(page.getByRole("alert")).toHaveText(/Sprawdź uprawnienia aparatu/);
  await phone.setResults({
    getPhoto: { dataUrl: `data:image/jpeg;base64,${buffer.toString("base64")}` },
  });
  await camera.click();

  const review = page.getByRole("dialog", { name: "Sprawdź odczyt karty" });
  await expect(review.getByRole("img", { name: /12 do decyzji/ })).toBeVisible();
  await expect(review.getByText("Nie odczytano kodu QR.")).toBeVisible();
  for (const decision of await review.getByLabel(/^Decyzja dla zadania/).all()) {
    await decision.selectOption("A");
  }
  await review.getByLabel("Zadanie 13").fill("7");
  await review.getByLabel("Zadanie 14").fill("2,5");
  await review.getByLabel("Uczeń", { exact: true }).selectOption({ index: 20 });
  await review.getByLabel("Informacja dla ucznia").fill("Karta z telefonu");
  const confirm = review.getByRole("checkbox", { name: /zatwierdzam ocenę/ });
  const save = review.getByRole("button", { name: "Zapisz ocenę" });
  await confirm.check();
  await save.click();
  await expect(review.getByRole("alert")).toHaveText("Zadanie 13: wpisz od 0 do 4 pkt.");
  await review.getByLabel("Zadanie 13").fill("4");
  await expect(confirm, "a changed grade needs a new confirmation").not.toBeChecked();
  await confirm.check();

  // The server saves the grade, but its response is lost.
  await page.route(
    /\/grade$/,
    async (route) => {
      await route.fetch({ url: school.address + new URL(route.request().url()).pathname });
      await route.abort();
    },
    { times: 1 },
  );
  await save.click();
  await expect(review.getByRole("alert")).toContainText("Nie udało się połączyć");
  await save.click();
  await expect(page.getByText("Ocena została zapisana w dzienniku.")).toBeVisible();
  await expect(page.getByText("Zapisane oceny w tej serii: 1.")).toBeVisible();
  await page.goto("/app/grades?q=Karta z telefonu");
  await expect(page.getByText("Karta z telefonu", { exact: true })).toHaveCount(1);
});

test("a teacher creates an answer sheet for a class and reads several photos one by one", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/kartki");
  await page.getByRole("button", { name: "Nowa karta odpowiedzi" }).click();
  const form = page.getByRole("dialog");
  const create = form.getByRole("button", { name: "Utwórz kartę odpowiedzi" });
  await form.getByLabel("Klasa").selectOption("5a");
  await form.getByLabel("Szukaj").fill("ułamki");
  await expect(form.getByRole("radio", { name: /przed końcem roku/ })).toBeDisabled();
  await expect(form.getByText(/ponad 40 zadań zamkniętych/)).toBeVisible();
  await form.getByText("Ułamki zwykłe", { exact: true }).click();
  await expect(form.getByLabel("Tytuł na wydruku")).toHaveValue("Ułamki zwykłe · Sprawdzian");
  await form.getByLabel("Szukaj").fill("");
  await expect(create, "a new search clears the selection").toBeDisabled();
  await form.getByRole("button", { name: "Bank kartkówek i sprawdzianów" }).click();
  await form.getByText("Działania na ułamkach zwykłych", { exact: true }).first().click();
  await form.getByLabel("Tytuł na wydruku").fill("Ułamki na start");

  await page.reload();
  await page.getByRole("button", { name: "Nowa karta odpowiedzi" }).click();
  await expect(form.getByLabel("Klasa")).toHaveValue(classIdOf("5a"));
  await form.getByLabel("Szukaj").fill("ułamki");
  await form.getByText("Ułamki zwykłe", { exact: true }).click();
  await expect(form.getByLabel("Tytuł na wydruku"), "not the title of another set").toHaveValue(
    "Ułamki zwykłe · Sprawdzian",
  );
  await form.getByLabel("Szukaj").fill("");
  await form.getByRole("button", { name: "Bank kartkówek i sprawdzianów" }).click();
  await form.getByText("Działania na ułamkach zwykłych", { exact: true }).first().click();
  await expect(form.getByLabel("Tytuł na wydruku")).toHaveValue("Ułamki na start");
  await form.getByLabel("Wariant").selectOption("B");
  await create.click();
  await expect(page.getByRole("heading", { name: "Ułamki na start" })).toBeVisible();

  await page.getByRole("button", { name: "Sprawdź kartę ze zdjęcia" }).click();
  const photos = await Promise.all(
    ["one", "two"].map((text) => qrCodePhoto(page, text, { width: 600, height: 800 })),
  );
  const notes = { name: "notatki.txt", mimeType: "text/plain", buffer: Buffer.from("Notatki") };
  const series = page.getByLabel("Dodaj serię zdjęć").and(page.locator("input"));
  await series.setInputFiles(Array(9).fill(notes));
  await expect(page.getByRole("alert")).toHaveText("Wybierz maksymalnie 8 zdjęć w jednej serii.");
  await series.setInputFiles([notes, ...photos]);
  const next = page.getByRole("button", { name: "Odczytaj kolejną kartę" });
  await next.click();
  await expect(page.getByRole("alert")).toHaveText(/Nie można odczytać tego pliku/);
  await expect(page.getByText("Zdjęcia do sprawdzenia: 3")).toBeVisible();
  await page.getByRole("button", { name: "Pomiń zdjęcie" }).click();
  await next.click();
  await page.getByRole("button", { name: "Następna karta" }).click();
  await expect(page.getByText("Zdjęcia do sprawdzenia: 1")).toBeVisible();
  await page.getByRole("button", { name: "Zamknij" }).click();
  await expect(page.getByRole("row", { name: /nie przypisano/ })).toHaveCount(1);
});

test("an unsaved grade for an answer sheet survives others' changes and the end of the session", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", address);
  const open = () => page.getByRole("button", { name: "Otwórz kartę: Jagoda Kłosek" }).click();
  const review = page.getByRole("dialog", { name: "Sprawdź odczyt karty" });
  const save = async () => {
    await review.getByRole("checkbox", { name: /zatwierdzam ocenę/ }).check();
    await review.getByRole("button", { name: "Zapisz ocenę" }).click();
  };
  await open();
  await review.getByLabel("Zadanie 13").fill("1,5");
  await review.getByLabel("Zadanie 14").fill("4");

  const results = resultsIn(school.store);
  const reading = results
    .list(demoSchoolId, demoSheetId)
    .find((one) => one.data.studentNumber === 12);
  if (!reading) throw new Error("The demo school has no such reading.");
  results.update(demoSchoolId, reading, { ...reading.data, corrections: { 2: [1] } });
  await save();
  await expect(review.getByRole("alert")).toContainText("Ktoś zmienił ten wpis");
  await expect(review.getByRole("row", { name: /^2 / })).toContainText("Twoja poprawka: B");

  const teacher = school.store.people.userByEmail(demoSchoolId, demoSignIn.email("teacher"));
  // On another device, this teacher has just chosen another class.
  chosenIn(school.store).saveOwn(demoSchoolId, teacher?.id ?? "", { id: classIdOf("4a") }, 0);
  await page.context().clearCookies();
  await save();
  const signIn = review.getByRole("button", { name: "Zaloguj się" });
  await expect(signIn).toBeInViewport();
  await signIn.click();
  await signInWithPassword(page, "teacher");
  await page.getByRole("link", { name: "Karty odpowiedzi" }).click();
  const sheet = page.getByRole("listitem").filter({ hasText: "Ułamki zwykłe · Sprawdzian" });
  await sheet.getByRole("button", { name: "Sprawdzaj karty" }).click();
  await open();
  await expect(review.getByLabel("Zadanie 13")).toHaveValue("1,5");
  await save();
  await expect(page.getByText("Ocena została zapisana w dzienniku.")).toBeVisible();

  await press(page, "Zamknij");
  await menu(page).getByRole("link", { name: "Kalendarz" }).click();
  await press(page, "Dodaj wydarzenie");
  const chosen = page.getByLabel("Klasa", { exact: true }).locator("option:checked");
  await expect(chosen, "the next form preselects the class of the sheet").toHaveText("5a");
});
