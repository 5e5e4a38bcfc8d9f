import { linkMailedTo } from "../service/testing/linkMailedTo";
import { expect, press, test } from "./school";

test("a parent without a school creates a learning space, and their child signs in to it", async ({
  page,
  school,
}) => {
  const password = "jesienne-liscie-2026";
  await page.goto("/logowanie");
  await page.getByRole("link", { name: "Utwórz konto nauczyciela lub rodziny" }).click();
  await page.getByLabel("Chcę korzystać jako").selectOption("Rodzic / opiekun");
  await page.getByLabel("Imię i nazwisko").fill("Ewa Sikora");
  await page.getByLabel("E-mail").fill("ewa@sikora.example");
  await page.getByLabel("Hasło").fill(password);
  await page.getByRole("checkbox").check();
  await press(page, "Utwórz konto");
  await expect(page.getByText("Sprawdź pocztę")).toBeVisible();

  const { pathname, search } = linkMailedTo(school.store, "ewa@sikora.example");
  await page.goto(pathname + search);
  await press(page, "Potwierdzam adres e-mail");
  const code = await page.getByText("Kod logowania:").locator("b").innerText();

  const signIn = async (email: string) => {
    await page.getByLabel("Kod szkoły lub konta").fill(code);
    await page.getByLabel("E-mail", { exact: true }).fill(email);
    await page.getByLabel("Hasło", { exact: true }).fill(password);
    await press(page, "Wejdź do swojej szkoły");
  };
  await page.getByRole("link", { name: "Zaloguj się" }).click();
  await signIn("ewa@sikora.example");

  // A form that needs a class leads to the page that creates one, and keeps its text.
  await page.getByRole("link", { name: "Zgody", exact: true }).click();
  await press(page, "Dodaj decyzję");
  const reason = page.getByLabel("Treść");
  await reason.fill("Zdjęcia z konkursu");
  await page.getByRole("link", { name: "Najpierw utwórz klasę lub grupę" }).click();
  await press(page, "Nowa grupa");
  await page.getByLabel("Nazwa").fill("Domowa akademia");
  await press(page, "Dodaj grupę");
  await expect(page.getByText("Poziom 2 · 0 uczniów")).toBeVisible();
  await page.goBack();
  await press(page, "Wróć do pisania");
  await expect(reason).toHaveValue("Zdjęcia z konkursu");
  await expect(page.getByLabel("Klasa").locator("option:checked")).toHaveText("Domowa akademia");
  await press(page, "Anuluj");
  await press(page, "Odrzuć zmiany");

  await page.getByRole("link", { name: "Moja przestrzeń" }).click();
  await press(page, "Dodaj dziecko");
  await page.getByLabel("Imię i nazwisko").fill("Olek Sikora");
  await page.getByLabel("E-mail / identyfikator").fill("olek@sikora.example");
  await page.getByLabel("Hasło").fill(password);
  await page.getByLabel("Rok urodzenia").fill("2018");
  await page.getByLabel("Jestem uprawnionym opiekunem").check();
  await press(page, "Utwórz konto");
  await expect(page.getByText("Konto utworzone. Przekaż hasło prywatnie.")).toBeVisible();
  await expect(page.getByText("Poziom 2 · 1 uczniów")).toBeVisible();

  await press(page, "Wyloguj");
  await signIn("olek@sikora.example");
  await expect(page.getByRole("heading", { name: "Olek" })).toBeVisible();
});
