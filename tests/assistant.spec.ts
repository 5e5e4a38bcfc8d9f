import { disturb, expect, phoneSize, press, test } from "./school";

test("a pupil asks on a phone, gets a question back and says that it helped", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  await page.setViewportSize(phoneSize);
  await press(page, "Jak mogę zacząć zadanie z ułamkami?");
  await press(page, "Zapytaj Veltę");
  await expect(page.getByText("Ile części Ci wyszło?")).toBeInViewport();
  await press(page, "Pomocna odpowiedź");
  await expect(page.getByText("Dziękujemy za opinię.")).toBeVisible();

  const question = page.getByLabel("Twoje pytanie");
  await question.fill("Odpowiedz powoli <img src=x onerror=alert(1)>");
  await press(page, "Zapytaj Veltę");
  await press(page, "Przerwij");
  await expect(page.getByRole("alert")).toContainText("Możesz poprawić pytanie.");
  await expect(question).toHaveValue(/onerror/);
  const connect = await disturb(page, /ai-assistant\/chat/, "unreachable");
  await press(page, "Zapytaj Veltę");
  await expect(page.getByRole("alert")).toContainText("Brak połączenia z asystentem.");
  await connect();
});

test("a pupil talks with the tutor, hears the answer, and deletes what was said", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  await page.evaluate(() => {
    HTMLMediaElement.prototype.play = async function () {
      document.title = this.src.startsWith("blob:") ? "gra" : "";
    };
  });
  await press(page, "Zadanie, zdjęcie i głos");
  await press(page, "Jak rozpoznać fałszywą wiadomość?");
  const message = page.getByLabel("Twoja wiadomość do Velty");
  const answer = await disturb(page, "/ai/chat", "late");
  await message.press("Enter");
  await expect(page.getByText("Velta przygotowuje wskazówkę…")).toBeVisible();
  await message.fill("ktoś mi dokucza");
  await answer();
  await expect(page.getByText("Która z nich wygląda dziwnie?")).toBeVisible();
  await press(page, "Posłuchaj · głos AI");
  await expect(page).toHaveTitle("gra");

  // What was typed while the answer was on its way is still there.
  await press(page, "Wyślij wiadomość");
  await expect(
    page.getByRole("link", { name: "Poproś o pomoc", exact: true }).last(),
  ).toBeVisible();
  const earlier = page.getByRole("listitem").filter({ hasText: "Jak rozpoznać" });
  await earlier.getByRole("button").click();
  await expect(page.getByText("ktoś mi dokucza")).toBeHidden();
  await press(page, "Usuń tę rozmowę");
  await press(page, "Usuń rozmowę");
  await expect(earlier).toHaveCount(0);
});

test("a teacher gets one package on a bad network, and makes a draft of their own of it", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/ai");
  await page.setViewportSize(phoneSize);
  const sheet = page.getByLabel("Arkusz ucznia");
  await page.getByLabel("Rozdział, temat").fill("Ułamki zwykłe: porównywanie");
  const minutes = page.getByLabel("Czas w minutach");
  await minutes.fill("");
  await minutes.pressSequentially("20");
  await expect(minutes).toHaveValue("20");

  await test.step("a sheet of one's own is not replaced unasked", async () => {
    await sheet.fill("Moje zadanie");
    await press(page, "Przygotuj kompletny pakiet");
    await press(page, "Wróć do pisania");
    await press(page, "Asystent");
    await press(page, "Wróć do pisania");
    await expect(sheet).toHaveValue("Moje zadanie");
  });

  const connect = await disturb(page, "/ai/generate", "unanswered");
  await press(page, "Przygotuj kompletny pakiet");
  await press(page, "Odrzuć zmiany");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expect(sheet).toHaveValue("Moje zadanie");
  await connect();
  let generated = 0;
  page.on("request", (request) => {
    if (request.url().endsWith("/ai/generate")) generated += 1;
  });
  await press(page, "Sprawdź wynik poprzedniej próby");
  await press(page, "Odrzuć zmiany");
  await expect(page.getByLabel("Tytuł materiału")).toBeInViewport();
  await expect(sheet).toHaveValue(/^1\. /);
  expect(generated).toBe(0);

  await page.getByLabel("Tytuł materiału").fill("Ułamki na kartkówkę");
  await page.getByLabel("Sprawdziłem poprawność").check();
  await press(page, "Zapisz prywatny szkic");
  await expect(page.getByRole("dialog", { name: "Ułamki na kartkówkę" })).toBeVisible();
});
