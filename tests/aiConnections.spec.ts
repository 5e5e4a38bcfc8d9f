import type { Page } from "@playwright/test";
import { disruptRequests, expect, press, test } from "./school";

test.use({ ownSchool: true });

const key = "sk-tajny-klucz-szkoly-0123456789";

/** Everything that the page has stored in the tab and on the device. */
const storedBy = (page: Page) =>
  page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]));

test("a head connects an AI provider, and its key can't be read back", async ({ openAs }) => {
  const page = await openAs("director", "/app/ai");
  const tab = page.getByLabel("Funkcje AI").getByRole("button", { name: "Połączenia AI" });
  await tab.click();
  await press(page, "OpenAI");
  const card = page.getByRole("article").filter({ hasText: "OpenAI" });
  const model = page.getByLabel("Model OpenAI");
  const secret = page.getByLabel("Oddzielny klucz OpenAI");
  await expect(card.getByRole("button", { name: "Włącz" })).toBeDisabled();

  await press(page, "Testuj połączenie z wpisanymi danymi");
  await expect(page.getByText("Wpisz klucz albo zapisz go wcześniej")).toBeVisible();
  await model.fill("gpt-unknown");
  await secret.fill(key);
  await press(page, "Testuj połączenie z wpisanymi danymi");
  await expect(card).toContainText("Nieznany model");
  await expect(card).toContainText("nie zapisano go w konfiguracji");
  await expect(secret).toHaveValue(key);
  expect(await storedBy(page)).not.toContain("tajny");

  await model.fill("gpt-szkolny");
  await page.getByLabel("Potwierdzam zewnętrzne przetwarzanie").check();
  await press(page, "Zapisz ustawienia");
  await expect(card).toContainText("Klucz zapisany");
  await expect(secret).toHaveValue("");
  await expect(secret).toHaveAttribute("placeholder", /Klucz zapisany/);
  await expect(model).toHaveValue("gpt-szkolny");
  await expect(page.getByLabel("Potwierdzam zewnętrzne przetwarzanie")).not.toBeChecked();

  const newKey = `${key}-2`;
  await secret.fill(newKey);
  await card.getByRole("button", { name: "Włącz" }).click();
  await press(page, "Włącz dostawcę");
  await expect(page.getByRole("dialog")).toContainText("Zaznacz to pole.");
  await page.getByRole("dialog").getByRole("checkbox").check();
  await press(page, "Włącz dostawcę");
  await expect(card).toContainText("Aktywny");
  await expect(secret, "the newly mounted form keeps the typed key").toHaveValue(newKey);
  await press(page, "Claude · Anthropic");
  await press(page, "Wróć do pisania");
  await expect(secret).toHaveValue(newKey);
  expect((await storedBy(page)) + (await page.content())).not.toContain("tajny");

  const reconnect = await disruptRequests(page, "/ai/connections/test", "unreachable");
  await card.getByRole("button", { name: "Testuj połączenie" }).click();
  await expect(card.getByRole("alert"), "beside the pressed button").toBeVisible();
  await reconnect();

  await page.getByLabel("Limit odpowiedzi w tokenach").fill("499");
  await press(page, "Zapisz limity");
  await expect(page.getByText("Najmniejsza możliwa wartość to 500.")).toBeVisible();
  await page.getByLabel("Limit odpowiedzi w tokenach").fill("8000");
  await press(page, "Zapisz limity");
  await expect(page.getByText("Limity i wersja polityki zapisane.")).toBeVisible();

  await press(page, "Włącz tryb „Bez AI”");
  await expect(page.getByText("Tryb „Bez AI” jest aktywny")).toBeVisible();
  await expect(page.getByText("AI jest teraz niedostępne")).toBeVisible();
  await expect(page.locator(".providers")).toBeFocused();
  await press(page, "Używaj Tavenor");
  await expect(page.getByRole("article").filter({ hasText: "Tavenor" })).toBeFocused();
});

test("an operator sets a client's AI policy, and an invalid field in a collapsed section becomes visible", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/platform");
  await page.getByRole("row", { name: /DEMO/ }).getByRole("button").click();
  await page.getByText("Dostawca AI i polityka klienta").click();
  await expect(page.getByText("Lokalne (ten serwer)")).toBeVisible();
  await expect(page.getByText("Domyślny · aktywny")).toBeVisible();

  const section = page.getByText("Starsze ustawienia zgodności");
  const model = page.getByLabel("Model tekstowy (starsze ustawienie)");
  await expect(model, "expanded if no model is saved").toBeVisible();
  await section.click();
  await expect(model).toBeHidden();
  await press(page, "Zapisz konfigurację AI");
  await expect(model).toBeFocused();
  await model.fill("starszy-model");
  await page.getByLabel("Starszy klucz zgodności").fill(key);
  await page.getByLabel("Głos", { exact: true }).uncheck();
  await press(page, "Zapisz konfigurację AI");
  await expect(page.getByText("Ustawienia klienta zapisane.")).toBeVisible();
  await expect(page.getByLabel("Starszy klucz zgodności")).toHaveValue("");
  expect(await storedBy(page)).not.toContain("tajny");
});
