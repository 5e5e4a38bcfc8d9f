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
