import type { Page } from "@playwright/test";
import { classIdOf, staffIdOf } from "../service/demo/ids";
import type { LocalSchool } from "../tools/localSchool";
import { moveClock } from "../tools/testClock";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, phoneSize, test } from "./school";

/** Adds a lesson for class 5a at a time when the demo school has none. */
const newLesson = (school: LocalSchool, title: string, day: string, start = "17:00") =>
  newRecord(school, {
    data: {
      title,
      subject: "Matematyka",
      day,
      start,
      end: start.replace(":00", ":45"),
      room: "16",
      teacherId: staffIdOf("teacher"),
    },
  });

const lessonsNamed = ({ store }: LocalSchool, title: string, schoolId: string) =>
  store.records.list(schoolId, "lessons").filter(({ data }) => data.title === title);

/** The heading of a day in the week. */
const dayHeading = (page: Page, day: string) =>
  page.locator("header").getByText(day, { exact: true });

const showWeekOf = (page: Page, day: string) => page.getByLabel("Tydzień od").fill(day);

async function fillInSeries(page: Page, title: string) {
  await page.getByRole("button", { name: "Dodaj cykl lekcji" }).click();
  const dialog = page.getByRole("dialog", { name: "Cykl lekcji" });
  await dialog.getByLabel("Klasa").selectOption("5a");
  await dialog.getByLabel("Przedmiot").selectOption("Matematyka");
  await dialog.getByLabel("Temat cyklu").fill(title);
  await dialog.getByLabel("Od dnia").fill("2026-11-09");
  await dialog.getByLabel("Do dnia").fill("2026-11-22");
  await dialog.getByLabel("Od godziny").fill("17:00");
  await dialog.getByLabel("Do godziny").fill("17:45");
  await dialog.getByLabel("Śr", { exact: true }).check();
  return dialog;
}

test("a teacher saves a series of lessons that skips clashes and days off, and the class sees it", async ({
  openAs,
  school,
}) => {
  const title = "Ułamki w kuchni";
  const { schoolId } = newLesson(school, "Próba chóru", "2026-11-16");
  const page = await openAs("teacher", "/app/planner");
  const dialog = await fillInSeries(page, title);
  await dialog.getByRole("button", { name: "Sprawdź podgląd cyklu" }).click();
  await expect(dialog.getByText("4 lekcji · 1 kolizji")).toBeVisible();
  const save = dialog.getByRole("button", { name: "Zapisz cały cykl" });
  await expect(save).toBeDisabled();

  await dialog.getByRole("button", { name: "Pomiń dni z kolizją" }).click();
  await expect(dialog.getByText("3 lekcji · 0 kolizji")).toBeVisible();
  await dialog.getByRole("button", { name: "Pomiń dni wolne od zajęć" }).click();
  await expect(dialog.getByText("2 lekcji · 0 kolizji")).toBeVisible();
  await expect(dialog.getByLabel("Pomiń daty")).toHaveValue("2026-11-16, 2026-11-11");

  const endDisruption = await disruptRequests(page, "/planner/series", "lost response");
  await save.click();
  const retry = dialog.getByRole("button", { name: "Ponów tę samą operację" });
  await expect(retry).toBeFocused();
  await expect(dialog.getByLabel("Temat cyklu")).toBeDisabled();
  await endDisruption();
  await retry.click();
  await expect(page.getByText("Zapisano 2 lekcji.")).toBeVisible();
  expect(
    lessonsNamed(school, title, schoolId)
      .map(({ data }) => data.day)
      .sort(),
  ).toEqual(["2026-11-09", "2026-11-18"]);

  const parent = await openAs("parent", "/app/planner");
  await parent.setViewportSize(phoneSize);
  await showWeekOf(parent, "2026-11-11");
  await expect(parent.getByText("Dzień wolny od zajęć", { exact: true })).toBeVisible();
  await expect(parent.getByText(title)).toBeHidden();
  await parent.getByRole("button", { name: "Pon" }).click();
  await expect(parent.getByText(title)).toBeVisible();
  await expect(parent.getByText("Obecność")).toHaveCount(0);
});

test("the preview of a series disappears when the form changes", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/planner");
  const dialog = await fillInSeries(page, "Spóźniony podgląd");
  const endDisruption = await disruptRequests(page, "/planner/series/preview", "delayed request");
  const check = dialog.getByRole("button", { name: "Sprawdź podgląd cyklu" });
  await check.click();
  await expect(check).toBeDisabled();
  await dialog.getByLabel("Do godziny").fill("17:30");
  await endDisruption();
  await expect(check).toBeEnabled();
  await expect(dialog.getByRole("button", { name: "Zapisz cały cykl" })).toHaveCount(0);

  await check.click();
  await expect(dialog.getByText("4 lekcji")).toBeVisible();
  await dialog.getByLabel("Śr", { exact: true }).uncheck();
  await expect(dialog.getByText("4 lekcji")).toHaveCount(0);
  await dialog.getByLabel("Pon", { exact: true }).uncheck();
  await expect(check).toBeDisabled();

  await dialog.getByLabel("Pon", { exact: true }).check();
  await dialog.getByLabel("Do dnia").fill("2027-04-01");
  await check.click();
  await expect(dialog.getByRole("alert")).toHaveText("Wybierz zakres do 90 dni.");
});

test("a head changes and cancels a lesson, and the teacher sees it", async ({ openAs, school }) => {
  const { schoolId, id } = newLesson(school, "Lekcja do zmiany", "2026-11-13");
  const head = await openAs("director", "/app/planner");
  await showWeekOf(head, "2026-11-13");
  const lesson = head.getByRole("article").filter({ hasText: "Lekcja do zmiany" });
  await lesson.getByRole("button", { name: "Zmień" }).click();
  await head.getByLabel("Sala").fill("21");
  await head.getByLabel("Informacja o zmianie").fill("Sala 16 zajęta.");
  const endDisruption = await disruptRequests(head, "/records/substitutions", "lost response");
  const save = head.getByRole("button", { name: "Zapisz zmianę" });
  await save.click();
  await expect(head.getByRole("alert")).toBeVisible();
  await endDisruption();
  await save.click();
  await expect(head.getByText("Plan został zaktualizowany.")).toBeVisible();
  await expect(lesson).toContainText("sala 21");
  await expect(lesson).toContainText("Sala 16 zajęta.");

  const substitute = head.getByLabel("Nauczyciel", { exact: true });
  await lesson.getByRole("button", { name: "Edytuj zmianę" }).click();
  await substitute.selectOption("Joanna Wierszyk");
  await save.click();
  await expect(lesson).toContainText("Joanna Wierszyk");
  const access = [classIdOf("5a"), staffIdOf("joanna.wierszyk")] as const;
  school.store.people.leaveClass(...access);
  await head.reload();
  await lesson.getByRole("button", { name: "Edytuj zmianę" }).click();
  await expect(substitute, "still chosen without access to the class").toHaveValue(access[1]);
  school.store.people.joinClass(...access);
  await head.getByLabel("Odwołaj lekcję").check();
  await save.click();
  await expect(lesson).toContainText("Lekcja odwołana");
  const changes = school.store.records.list(schoolId, "substitutions");
  expect(changes.filter(({ data }) => data.lessonId === id)).toHaveLength(1);

  const teacher = await openAs("teacher", "/app/planner");
  await showWeekOf(teacher, "2026-11-13");
  const cancelled = teacher.getByRole("article").filter({ hasText: "Lekcja do zmiany" });
  await expect(cancelled).toContainText("Lekcja odwołana");
  await expect(cancelled.getByRole("link")).toHaveCount(0);
});

test("the text for a lesson's change is kept if a colleague has changed the lesson first", async ({
  openAs,
  school,
}) => {
  const { id } = newLesson(school, "Lekcja dwóch dyrektorów", "2026-11-20");
  const page = await openAs("director", "/app/planner");
  await showWeekOf(page, "2026-11-20");
  const lesson = page.getByRole("article").filter({ hasText: "Lekcja dwóch dyrektorów" });
  await lesson.getByRole("button", { name: "Zmień" }).click();
  const text = page.getByLabel("Informacja o zmianie");
  await text.fill("Konkurs w auli.");
  const change = { lessonId: id, teacherId: staffIdOf("teacher"), reason: "Zajęta sala." };
  newRecord(school, { kind: "substitutions", data: { ...change, room: "21", cancelled: false } });
  const save = page.getByRole("button", { name: "Zapisz zmianę" });
  await save.click();
  await expect(page.getByRole("alert")).toContainText("Ta lekcja ma już zmianę.");

  await page.getByRole("button", { name: "Anuluj" }).click();
  await lesson.getByRole("button", { name: "Edytuj zmianę" }).click();
  await expect(text).toHaveValue("Konkurs w auli.");
  await expect(page.getByRole("blockquote")).toHaveText("Zajęta sala.");
  await page.getByRole("button", { name: "Twoja treść" }).click();
  await save.click();
  await expect(lesson).toContainText("Konkurs w auli.");
});

test("the planner shows the current week until a date is chosen, and can change weeks after a failed load", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/planner");
  const field = page.getByLabel("Tydzień od");
  await expect(field).toHaveValue("2026-12-07");
  // The page saves its filters here, and reads them again after a reload.
  await page.waitForFunction(() => history.state?.usr?.vsFilters);
  await page.addInitScript(moveClock, 7 * 24 * 60 * 60 * 1000);
  await page.reload();
  await expect(field, "a week later").toHaveValue("2026-12-14");

  await field.focus();
  await page.keyboard.type("11112026");
  await expect(dayHeading(page, "11.11")).toBeVisible();
  await page.getByRole("button", { name: "Następny tydzień" }).focus();
  await expect(field).toHaveValue("2026-11-09");

  const endFailure = await disruptRequests(page, "/planner", 500);
  await page.keyboard.press("Enter");
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(dayHeading(page, "16.11")).toHaveCount(0);
  await endFailure();
  await page.keyboard.press("Enter");
  await expect(dayHeading(page, "23.11")).toBeVisible();

  await page.getByRole("button", { name: "Następny tydzień" }).click();
  await page.getByRole("button", { name: "Dzisiaj" }).hover();
  // Android counts quick taps on two neighbouring buttons as a double-tap.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await expect(field).toHaveValue("2026-12-14");
});
