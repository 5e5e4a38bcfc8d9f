import type { Locator, Page } from "@playwright/test";
import { demoFamilies } from "../service/demo/families";
import { classIdOf } from "../service/demo/ids";
import { disruptRequests, expect, press, test, waitUntilLive } from "./school";

test.use({ ownSchool: true });

/** Types in the page itself: on a busy machine, a pause between two keys could start a new search. */
const typeInList = (list: Locator, text: string) =>
  list.evaluate((element, keys) => {
    for (const key of keys)
      element.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true }));
  }, text);

test("a head adds a class and its first pupil, and prints the pupil's login card", async ({
  openAs,
}) => {
  const page = await openAs("director", "/app/classes");
  await press(page, "Dodaj klasę");
  const form = page.getByRole("dialog");
  const level = form.getByLabel("Poziom klasy");
  await expect(level).toHaveValue("2");
  await form.getByLabel("Nazwa klasy").fill("VII c");
  await expect(level).toHaveValue("7");
  await form.getByLabel("Nazwa klasy").fill("1c");
  await expect(level).toHaveValue("1");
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
  await typeInList(form.getByRole("listbox", { name: "Przypisane klasy" }), "1c ");
  await press(page, "Zapisz konto");
  await expect(form).toBeHidden();

  await page.getByLabel("Szukaj kont").fill("ŻÓŁW");
  const row = page.getByRole("row", { name: "Zuzanna Żółw" });
  await expect(row).toContainText("1c");
  await row.getByRole("button", { name: "Karta logowania" }).click();
  await expect(form.getByRole("heading", { name: /^PIN: \d{4} ?\d{4}$/ })).toBeVisible();

  const card = (await page.pdf({ preferCSSPageSize: true })).toString("latin1");
  expect(card.match(/\/Type \/Page\b/g)).toHaveLength(1);
  await page.emulateMedia({ media: "print" });
  await expect(page.getByText("Ucz się. Odkrywaj. Bądź sobą.")).toBeVisible();
  await expect(page.getByText("Konta i uprawnienia").first()).toBeHidden();
});

test("editing a parent's account keeps exactly its children, also one whose account is disabled", async ({
  openAs,
  school,
}) => {
  const [family] = demoFamilies;
  const { people } = school.store;
  const parentId = family?.parent.id ?? "";
  const childIds = people.childrenOf(parentId);
  const child = people.user(childIds[0] ?? "");
  if (child) people.saveUser({ ...child, active: false });

  const page = await openAs("director", "/app/users");
  await page.getByLabel("Szukaj kont").fill("parent@");
  await press(page, "Edytuj");
  const children = page.getByRole("listbox", { name: "Dzieci powiązane z rodzicem" });
  await expect(children.getByRole("option").first()).toHaveAttribute("aria-selected", "true");
  const [firstName, surname] = demoFamilies.at(-1)?.children[0]?.name.split(" ") ?? [];
  await typeInList(children, `${surname} ${firstName}`);
  await expect(children.locator(".active"), "typing finds a child").toContainText(
    `${firstName} ${surname}`,
  );
  await page.getByLabel("Imię i nazwisko").fill("Agnieszka Skowronek-Nowa");
  await press(page, "Zapisz konto");
  await expect(page.getByRole("row", { name: "Skowronek-Nowa" })).toBeVisible();
  expect(people.childrenOf(parentId).sort(), "typing a name adds no child").toEqual(
    childIds.sort(),
  );
});

test("two leaders edit the same account and the same settings without overwriting each other", async ({
  openAs,
  school,
}) => {
  const pupil = demoFamilies[0]?.children[0];
  const { people } = school.store;
  const stored = () => people.user(pupil?.id ?? "");
  const pages = [
    await openAs("director", "/app/users"),
    await openAs("vice_director", "/app/users"),
  ];
  const [head, deputy] = pages as [Page, Page];
  for (const page of pages) {
    await waitUntilLive(page);
    await page.getByLabel("Szukaj kont").fill(stored()?.email ?? "");
    await press(page, "Edytuj");
  }
  const name = head.getByLabel("Imię i nazwisko");
  await name.fill("Ada Poprawiona");
  await name.press("Home");
  await deputy.getByRole("option", { name: "7b" }).click();
  await press(deputy, "Zapisz konto");
  await expect(head.getByRole("option", { name: "7b", selected: true })).toBeVisible();
  await expect(name).toBeFocused();
  // The cursor must stay where it was, so that the user goes on typing in the same place.
  await head.keyboard.type("Ela ");
  await expect(name).toHaveValue("Ela Ada Poprawiona");
  await press(head, "Zapisz konto");
  await expect(head.getByRole("dialog")).toBeHidden();
  const classes = people.classIdsByUser(stored()?.schoolId ?? "").get(pupil?.id ?? "");
  expect([stored()?.name, classes?.length]).toEqual(["Ela Ada Poprawiona", 2]);

  for (const page of pages) await page.goto("/app/settings");
  for (const page of pages) await waitUntilLive(page);
  await head.getByLabel("Telefon").fill("22 555 11 11");
  await head.getByLabel("Adres").fill("Polna 3");
  await deputy.getByLabel("Rok szkolny").fill("2027/2028");
  await deputy.getByLabel("Telefon").fill("22 555 99 99");
  await press(deputy, "Zapisz ustawienia");
  const conflict = head.getByText("W międzyczasie ktoś zmienił te same informacje");
  await expect(conflict).toBeVisible();
  await expect(head.getByLabel("Rok szkolny")).toHaveValue("2027/2028");
  await press(head, "Treść ze szkoły");
  await press(head, "Zapisz ustawienia");
  await expect(head.getByText("Ustawienia zapisane.")).toBeVisible();
  await expect(conflict).toBeHidden();
  expect(people.school(stored()?.schoolId ?? "")?.settings).toMatchObject({
    address: "Polna 3",
    phone: "22 555 99 99",
    year: "2027/2028",
  });
});

test("without a live connection, a save shows a colleague's change first", async ({
  page,
  signIn,
  school,
}) => {
  const pupilId = demoFamilies[0]?.children[0]?.id ?? "";
  const { people } = school.store;
  const changed = page.getByRole("alert").filter({ hasText: "Ktoś zmienił te dane" });
  await disruptRequests(page, "/live", "unreachable");
  await signIn(page, "director");

  await page.goto("/app/settings");
  await page.getByLabel("Telefon").fill("22 555 11 11");
  const storedSchool = () => people.school(people.user(pupilId)?.schoolId ?? "");
  const before = storedSchool();
  if (before) people.saveSchool({ ...before, settings: { ...before.settings, year: "2027/2028" } });
  await press(page, "Zapisz ustawienia");
  await expect(changed).toBeVisible();
  await expect(page.getByLabel("Rok szkolny")).toHaveValue("2027/2028");
  await expect(page.getByLabel("Telefon")).toHaveValue("22 555 11 11");
  expect(storedSchool()?.settings.phone).toBe(before?.settings.phone);
  await press(page, "Zapisz ustawienia");
  await expect(page.getByText("Ustawienia zapisane.")).toBeVisible();
  expect(storedSchool()?.settings).toMatchObject({ phone: "22 555 11 11", year: "2027/2028" });

  await page.goto("/app/users");
  await page.getByLabel("Szukaj kont").fill(people.user(pupilId)?.email ?? "");
  await press(page, "Edytuj");
  await page.getByLabel("Imię i nazwisko").fill("Ada Poprawiona");
  people.joinClass(classIdOf("7b"), pupilId);
  await press(page, "Zapisz konto");
  await expect(changed).toBeVisible();
  await expect(page.getByRole("option", { name: "7b", selected: true })).toBeVisible();
  await press(page, "Zapisz konto");
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(people.user(pupilId)?.name).toBe("Ada Poprawiona");
  expect(people.classIdsByUser(before?.id ?? "").get(pupilId)).toHaveLength(2);
});

test("without a live connection, a user's own save doesn't count as a colleague's", async ({
  page,
  signIn,
  school,
}) => {
  const pupil = school.userOf("student");
  await disruptRequests(page, "/live", "unreachable");
  await signIn(page, "director");
  await page.goto("/app/settings");
  async function savePhone(phone: string) {
    await page.getByLabel("Telefon").fill(phone);
    await press(page, "Zapisz ustawienia");
    const stored = () => school.store.people.school(pupil.schoolId)?.settings.phone;
    await expect.poll(stored).toBe(phone);
  }
  await page.route("**/api/v1/settings", async (route) => {
    if (route.request().method() === "GET") return route.continue();
    await route.continue();
    // The reload after the save fails, so the form can't learn of its own change from it.
    await page.unroute("**/api/v1/settings");
    await page.route("**/api/v1/settings", (reload) => reload.abort(), { times: 1 });
  });
  await savePhone("22 555 11 11");
  await expect(page.getByText("Ustawienia zapisane.")).toBeVisible();
  await expect(page.getByRole("button", { name: "Zapisz ustawienia" })).toBeFocused();
  await savePhone("22 555 11 12");

  await page.goto("/app/users");
  await page.getByLabel("Szukaj kont").fill(pupil.email);
  await press(page, "Edytuj");
  // The server returns the classes in another order.
  for (const name of ["7b", "4a", "5a"]) await page.getByRole("option", { name }).click();
  const reconnect = await disruptRequests(page, `/users/${pupil.id}`, "lost response");
  await press(page, "Zapisz konto");
  await expect(page.getByRole("alert")).toBeVisible();
  await reconnect();
  await press(page, "Zapisz konto");
  await expect(page.getByRole("dialog")).toBeHidden();
});
