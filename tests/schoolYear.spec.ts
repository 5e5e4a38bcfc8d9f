import type { Page } from "@playwright/test";
import { classIdOf, demoSchoolId } from "../service/demo/ids";
import { yearsIn } from "../service/journal/year/yearStore";
import { completeYear } from "../service/testing/completeYear";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { settled } from "../tools/settled";
import { disruptRequests, expect, phoneSize, press, test } from "./school";

test.use({ ownSchool: true });

/** What the test leaves for the head to complete. */
const undecided = { classId: classIdOf("7b"), pupilId: demoSignIn.studentId };
const reason = "Uchwała rady pedagogicznej nr 14";

const dialog = (page: Page) => page.getByRole("dialog");
const confirm = (page: Page) => press(page, "Potwierdź operację");
const openArea = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const figure = (page: Page, name: string) =>
  page.locator(".year-figures > div").filter({ hasText: name }).getByRole("definition");

const currentYear = ({ store }: LocalSchool) =>
  yearsIn(store)
    .list(demoSchoolId)
    .find(({ data }) => data.status === "OPEN");

test("a head completes and closes a school year and plans the classes of the next one", async ({
  openAs,
  school,
}) => {
  completeYear(school.store, undecided);
  const head = await openAs("director", "/app/school-years");
  await expect(figure(head, "Decyzje do uzupełnienia")).toHaveText("1");
  await head
    .getByLabel("Klasyfikacja roczna klasy 7b")
    .selectOption("Klasyfikacja roczna 7b · Opublikowana");
  await expect(head.getByText("Sprawdzona publikacja")).toHaveCount(3);

  await press(head, "Uzupełnij: Antoni Skowronek");
  await dialog(head).getByLabel("Decyzja").selectOption("Powtarzanie klasy");
  await dialog(head).getByLabel("Uzasadnienie").fill(reason);
  const yearId = currentYear(school)?.id;
  const reconnect = await disruptRequests(
    head,
    `/school-years/${yearId}/decision`,
    "lost response",
  );
  await confirm(head);
  await expect(dialog(head).getByRole("alert")).toBeVisible();
  await reconnect();
  await confirm(head);
  await expect(dialog(head)).toBeHidden();
  await expect(figure(head, "Decyzje do uzupełnienia")).toHaveText("0");

  await openArea(head, "Zamknięcie i archiwum");
  await press(head, "Sprawdź i zamknij rok");
  await dialog(head).getByLabel("Numer / odniesienie").fill("Uchwała 14/2026");
  await dialog(head).getByLabel("Uzasadnienie").fill(reason);
  await dialog(head).getByRole("checkbox").check();
  await confirm(head);
  await expect(head.getByRole("heading", { name: "Rok zamknięty" })).toBeVisible();
  const file = head.waitForEvent("download");
  await press(head, "Pobierz pakiet");
  expect((await file).suggestedFilename()).toMatch(/^VovazEzozer-rok-\d{4}-\d{4}-1\.json$/);

  await openArea(head, "Kolejny rok");
  const names = head.getByLabel("Nazwa klasy");
  await expect(names).toHaveCount(3);
  await names.nth(1).fill("6 odkrywców");
  await head.getByRole("button", { name: "Usuń klasę z planu" }).first().click();

  await openArea(head, "Rejestr dokumentów");
  await press(head, "Zarejestruj wydanie");
  const field = (name: string) => dialog(head).getByLabel(name, { exact: true });
  await field("Uczeń").selectOption("Skowronek Antoni · 5a");
  await field("Unikalny numer dokumentu").fill("SP/412");
  await field("Symbol właściwego wzoru").fill("Świadectwo szkolne");
  await field("Odniesienie do podpisanego oryginału").fill("Księga, poz. 412");
  await field("Uzasadnienie / podstawa").fill(reason);
  await dialog(head).getByRole("checkbox").check();
  await confirm(head);
  await expect(head.getByRole("cell", { name: "SP/412" })).toBeVisible();

  // The unsaved plan is still there, although the register has been saved since.
  await openArea(head, "Kolejny rok");
  await expect(names.first()).toHaveValue("6 odkrywców");
  await press(head, "Dodaj klasę do planu");
  await names.nth(2).fill("5b");
  await head.getByLabel("Poziom").nth(2).fill("5");
  await head.getByLabel("Wychowawca").nth(2).selectOption("Jan Gródek");
  // Pupils who repeat the level come first.
  await expect(head.getByText("Uczniowie bez klasy w nowym roku")).toBeVisible();
  await head.getByRole("listbox").nth(2).press("Space");
  await expect(head.getByRole("option", { name: /Antoni Skowronek/, selected: true })).toHaveCount(
    1,
  );
  await head.getByLabel("Uzasadnienie").fill(reason);
  await head.getByLabel("Ustaw ten rok jako bieżący").check();
  await head.getByLabel("Zweryfikowano ręczne decyzje").check();
  const endLoss = await disruptRequests(head, `/school-years/${yearId}/rollover`, "lost response");
  await press(head, "Zatwierdź przygotowanie kolejnego roku");
  await expect(head.getByRole("alert")).toBeVisible();
  await endLoss();
  // The page loads the year's new version. The same plan must still count as a repeated request.
  await settled(head);
  await press(head, "Zatwierdź przygotowanie kolejnego roku");
  // The message of the previous save may still be visible. The emptied checkbox shows that this
  // save has succeeded.
  await expect(head.getByLabel("Ustaw ten rok jako bieżący")).not.toBeChecked();
  await expect(names, "the next plan is for the pupils of the removed class").toHaveCount(1);
  const { people } = school.store;
  const nextClasses = people.classesOf(demoSchoolId).slice(0, 3);
  expect(nextClasses.map(({ name }) => name)).toEqual(["5b", "6 odkrywców", "8b"]);
  expect(people.classIdsByUser(demoSchoolId).get(undecided.pupilId)?.[0]).toBe(nextClasses[0]?.id);

  const parent = await openAs("parent", "/app/school-years");
  await parent.setViewportSize(phoneSize);
  await expect(parent.getByText("SP/412")).toBeVisible();
  const report = parent.waitForEvent("download");
  await parent
    .getByRole("listitem")
    .filter({ hasText: "Antoni" })
    .getByRole("button", { name: "Pobierz informację roczną PDF" })
    .click();
  expect((await report).suggestedFilename()).toBe("VovazEzozer-informacja-roczna.pdf");
});

test("closing a school year fails if the year has changed since the dialog opened", async ({
  openAs,
  school,
}) => {
  const { store } = school;
  completeYear(store, { classId: "", pupilId: "" });
  const page = await openAs("director", "/app/school-years");
  await openArea(page, "Zamknięcie i archiwum");
  await press(page, "Sprawdź i zamknij rok");
  const confirmation = dialog(page).getByRole("checkbox");
  await confirmation.check();
  await dialog(page).getByLabel("Numer / odniesienie").fill("Uchwała 14/2026");
  await dialog(page).getByLabel("Uzasadnienie").fill(reason);

  const year = currentYear(school);
  if (year) yearsIn(store).update(demoSchoolId, year, year.data);
  await confirm(page);
  await expect(dialog(page).getByRole("alert")).toContainText("Ktoś zmienił");
  await page.keyboard.press("Escape");
  await expect(
    page.getByRole("alert"),
    "the error stays visible after the dialog has closed",
  ).toContainText("Ktoś zmienił");
  await press(page, "Sprawdź i zamknij rok");
  await expect(page.getByText("Ktoś zmienił")).toHaveCount(0);
  await expect(dialog(page).getByLabel("Uzasadnienie")).toHaveValue(reason);
  await expect(confirmation).not.toBeChecked();
  await confirmation.check();
  await confirm(page);
  await expect(page.getByRole("heading", { name: "Rok zamknięty" })).toBeVisible();
});

test("after a decision, focus moves to the next one", async ({ openAs }) => {
  const page = await openAs("director", "/app/school-years");
  const decisions = page.getByRole("button", { name: /^Uzupełnij: / });
  await decisions.first().press("Enter");
  await dialog(page).getByLabel("Uzasadnienie").fill(reason);
  await confirm(page);
  await expect(decisions.nth(1)).toBeFocused();
});
