import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { leadsIn } from "../service/administration/contact/leadStore";
import { disruptRequests, expect, press, test } from "./school";

test.use({ ownSchool: true });

async function fillForm(page: Page) {
  await page.getByLabel("Imię i nazwisko").fill("Elżbieta Jarzębina");
  await page.getByLabel("Szkoła / organizacja").fill("Szkoła nr 3 w Brzozowie");
  await page.getByLabel("E-mail do odpowiedzi").fill("dyrekcja@sp3.example");
  await page.getByLabel("Wiadomość").fill("Kiedy możemy zobaczyć dziennik?");
  await page.getByRole("checkbox").check();
}

test("an enquiry about a plan is saved once even if the response is lost, and gives a receipt", async ({
  page,
  school,
  openAs,
}) => {
  await page.goto("/cennik");
  await press(page, "Rocznie");
  await expect(page).toHaveURL(/\?okres=rok$/);
  const plan = page.getByRole("article").filter({ hasText: "Cała szkoła" }).first();
  await expect(plan).toContainText("2 miesiące gratis");
  await page.getByRole("link", { name: "Zapytaj o ten pakiet" }).nth(1).click();
  const chosenPlan = page.getByRole("group", { name: "Wybrany pakiet" });
  await expect(chosenPlan).toContainText("Rozliczenie roczne");
  await expect(page.getByRole("heading", { name: "Jak możemy pomóc?" })).toBeInViewport();
  await fillForm(page);
  await page.getByRole("radio", { name: "Telefon" }).check();
  await page.getByRole("textbox", { name: /^Telefon/ }).fill("600 100 200");

  const sent: (string | null)[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/public/leads")) sent.push(request.postData());
  });
  const endFailure = await disruptRequests(page, "/public/leads", "lost response");
  await page.getByLabel("Imię i nazwisko").press("Enter");
  await expect(page.getByText("Zachowaliśmy treść tego żądania.")).toBeVisible();
  await expect(page.getByLabel("Wiadomość")).toBeDisabled();
  await endFailure();
  const retry = page.getByRole("button", { name: "Ponów zapis tego zgłoszenia" });
  await expect(retry).toBeInViewport();
  await retry.press("Enter");

  const receipt = page.getByRole("status").filter({ hasText: "Zgłoszenie zostało zapisane." });
  await expect(receipt).toBeFocused();
  await expect(receipt).toContainText("Cała szkoła · Rozliczenie roczne");
  expect(sent).toHaveLength(2);
  expect(sent[1]).toBe(sent[0]);
  const leads = leadsIn(school.store).all();
  const savedLeads = leads.filter(({ data }) => data.email.endsWith("sp3.example"));
  expect(savedLeads).toHaveLength(1);
  expect(savedLeads[0]?.data).toMatchObject({ plan: "cala-szkola", billing: "annual" });
  const reference = savedLeads[0]?.reference ?? "";
  await expect(receipt).toContainText(reference);

  // The person who replies sees the plan, and how the sender wants to be contacted.
  const owner = await openAs("super_admin", "/app/platform");
  const leadRow = owner.getByRole("row").filter({ hasText: reference });
  await expect(leadRow).toContainText("Cała szkoła · Rozliczenie roczne");
  await expect(leadRow).toContainText("Prosi o telefon");

  const download = page.waitForEvent("download");
  await press(page, "Zachowaj potwierdzenie");
  const file = await download;
  expect(file.suggestedFilename()).toBe(`VovazEzozer-${reference}.txt`);
  expect(await readFile(await file.path(), "utf8")).toContain(`Numer sprawy: ${reference}`);

  await press(page, "Nowe zgłoszenie");
  await expect(page.getByLabel("Wiadomość")).toHaveValue("");
  await press(page, "Usuń wybór pakietu");
  await expect(chosenPlan).toBeHidden();
  await expect(page.getByLabel("Aplikacja", { exact: true })).toBeFocused();

  // A link to the contact page opens an empty form, once the user agrees to discard the text.
  await page.getByLabel("Wiadomość").fill("A może jednak…");
  await page.getByRole("banner").getByRole("link", { name: "Kontakt" }).click();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL(/\/kontakt$/);
  await expect(page.getByLabel("Wiadomość")).toHaveValue("");
});

test("the contact form keeps its input when collapsed, corrected or sent again", async ({
  page,
  context,
}) => {
  await page.goto("/regulamin");
  await press(page, "Kontakt — wyślij wiadomość");
  await fillForm(page);
  const newTab = context.waitForEvent("page");
  await page.getByRole("link", { name: "informacją o przetwarzaniu danych" }).click();
  await (await newTab).close();
  await press(page, "Zwiń formularz kontaktowy");
  await press(page, "Kontakt — wyślij wiadomość");

  // The phone number is required only if the sender wants to be called.
  const phone = page.getByRole("textbox", { name: /^Telefon/ });
  await page.getByRole("radio", { name: "Telefon" }).check();
  await phone.fill("600-10-0");
  await press(page, "Wyślij zgłoszenie");
  await expect(page.getByText("Podaj numer telefonu (co najmniej 7 cyfr)")).toBeVisible();
  await expect(phone).toBeFocused();
  await page.getByRole("radio", { name: "E-mail" }).check();
  await expect(page.getByText("Podaj numer telefonu")).toHaveCount(0);

  const endFailure = await disruptRequests(page, "/public/leads", "unreachable");
  await press(page, "Wyślij zgłoszenie");
  await press(page, "Zmień treść zgłoszenia");
  await endFailure();
  await page.getByLabel("Wiadomość").fill("Jednak inne pytanie.");
  await press(page, "Zwiń formularz kontaktowy");
  await page.getByRole("contentinfo").getByRole("link", { name: "Prywatność" }).click();
  await press(page, "Wróć do pisania");
  await press(page, "Kontakt — wyślij wiadomość");
  await press(page, "Wyślij zgłoszenie");
  await expect(page.getByText("Zgłoszenie zostało zapisane.")).toBeVisible();
});

test("leaving the page with a half-written enquiry asks for confirmation, moving within the page does not", async ({
  page,
}) => {
  const name = page.getByLabel("Imię i nazwisko");
  // Like Firefox, drop the state of the history entry after a link to the current address.
  await page.addInitScript(() =>
    window.addEventListener("click", ({ target, defaultPrevented }) => {
      const link = target instanceof Element && target.closest("a");
      if (!link || defaultPrevented || link.href !== location.href) return;
      queueMicrotask(() => history.replaceState(null, ""));
    }),
  );
  await page.goto("/dla/rodzica");
  await press(page, "Kontakt — wyślij wiadomość");
  await name.fill("Ewa");
  await page.getByRole("link", { name: "Poznaj funkcje" }).first().click();
  await expect(page).toHaveURL(/#mozliwosci$/);
  await page.getByRole("contentinfo").getByRole("link", { name: "Dla nauczyciela" }).click();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL("/dla/nauczyciela");
  await expect(name, "the footer stays on the next page, but without the text").toHaveValue("");

  await page.getByRole("banner").getByRole("link", { name: "Kontakt" }).click();
  await name.fill("Ewa");
  const toForm = page.getByRole("link", { name: "Przejdź do formularza kontaktowego" });
  await toForm.click();
  await expect(page).toHaveURL("/kontakt#formularz");
  await toForm.click();
  await page.goBack();
  await expect(page).toHaveURL("/kontakt");
  await page.goBack();
  await press(page, "Wróć do pisania");
  await expect(page).toHaveURL("/kontakt");
  await expect(name).toHaveValue("Ewa");
  await page.goBack();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL("/dla/nauczyciela");
});
