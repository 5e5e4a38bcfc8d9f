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
  await page.getByLabel("Twoja wiadomość do Velty").press("Enter");
  await expect(page.getByText("Która z nich wygląda dziwnie?")).toBeVisible();
  await press(page, "Posłuchaj · głos AI");
  await expect(page).toHaveTitle("gra");

  await page.getByLabel("Twoja wiadomość do Velty").fill("ktoś mi dokucza");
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
