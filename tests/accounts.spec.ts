import { demoFamilies } from "../service/demo/families";
import { expect, press, test } from "./school";

test.use({ ownSchool: true });

test("a new class gets its first pupil, who takes a card home", async ({ openAs }) => {
  const page = await openAs("director", "/app/classes");
  await press(page, "Dodaj klasę");
  const form = page.getByRole("dialog");
  await form.getByLabel("Nazwa klasy").fill("1c");
  await form.getByLabel("Poziom klasy").fill("1");
  await form.getByLabel("Wychowawca").selectOption("Marta Poranek");
  await press(page, "Utwórz klasę");
  await expect(page.getByRole("button", { name: "Klasa 1c", pressed: true })).toBeVisible();
  await expect(page.getByText("Ta klasa czeka na uczniów")).toBeVisible();

  await page.getByRole("link", { name: "Konta i uprawnienia" }).click();
  await press(page, "Dodaj konto");
  await form.getByLabel("Imię i nazwisko").fill("Zuzanna Żółw");
  await form.getByLabel("E-mail").fill("zuzanna@demo.example");
  await form.getByLabel("Hasło początkowe").fill("zolw-i-zajac-2026");
  await form.getByLabel("Rola").selectOption("Rodzic");
  await expect(form.getByLabel("Rok urodzenia")).toBeHidden();
  await expect(form.getByText("Dzieci powiązane z rodzicem")).toBeVisible();
  await form.getByLabel("Rola").selectOption("Uczeń");
  await form.getByLabel("Rok urodzenia").fill("2019");
  await form.getByRole("option", { name: "1c" }).click();
  await press(page, "Zapisz konto");
  await expect(form).toBeHidden();

  await page.getByLabel("Szukaj kont").fill("ŻÓŁW");
  const row = page.getByRole("row", { name: "Zuzanna Żółw" });
  await expect(row).toContainText("1c");
  await row.getByRole("button", { name: "Karta logowania" }).click();
  await expect(form.getByRole("heading", { name: /^PIN: \d{4} ?\d{4}$/ })).toBeVisible();

  const sheet = (await page.pdf({ preferCSSPageSize: true })).toString("latin1");
  expect(sheet.match(/\/Type \/Page\b/g)).toHaveLength(1);
  await page.emulateMedia({ media: "print" });
  await expect(page.getByText("Ucz się. Odkrywaj. Bądź sobą.")).toBeVisible();
  await expect(page.getByText("Konta i uprawnienia").first()).toBeHidden();
});

test("an edit keeps the child whom the list no longer offers", async ({ openAs, school }) => {
  const [family] = demoFamilies;
  const { people } = school.store;
  const parentId = family?.parent.id ?? "";
  const childIds = people.childrenOf(parentId);
  const child = people.user(childIds[0] ?? "");
  if (child) people.saveUser({ ...child, active: false });

  const page = await openAs("director", "/app/users");
  await page.getByLabel("Szukaj kont").fill("parent@");
  await press(page, "Edytuj");
  await page.getByLabel("Imię i nazwisko").fill("Agnieszka Skowronek-Nowa");
  await press(page, "Zapisz konto");
  await expect(page.getByRole("row", { name: "Skowronek-Nowa" })).toBeVisible();
  expect(people.childrenOf(parentId).sort()).toEqual(childIds.sort());
});
