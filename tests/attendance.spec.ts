import type { Page } from "@playwright/test";
import { classIdOf } from "../service/demo/ids";
import { warsawDateTime } from "../src/core/time/dates";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, press, signalSchoolChange, test } from "./school";

const savedMessage = "Obecność całej klasy zapisana.";

/** Adds a lesson without attendance and returns its address. */
function newLesson(school: LocalSchool): string {
  const data = {
    title: "Lekcja z listą",
    subject: "Matematyka",
    day: "2026-11-02",
    start: "08:00",
    end: "08:45",
  };
  return `/app/attendance-session?lesson=${newRecord(school, { kind: "lessons", data }).id}`;
}

const statusFields = (page: Page) => page.getByRole("combobox", { name: /^Obecność: / });

test("a teacher takes a class's attendance by keyboard only", async ({ openAs, school }) => {
  const page = await openAs("teacher", newLesson(school));
  await expect(statusFields(page).first()).toHaveValue("Obecny");
  const { keyboard } = page;

  // Skips the menu, then moves past the choice of the lesson to the first pupil.
  for (const key of ["Tab", "Enter", "Tab", "Tab"]) await keyboard.press(key);
  await expect(statusFields(page).first()).toBeFocused();
  // A letter selects the status that starts with it, and Enter moves to the next field.
  await keyboard.press("n");
  await keyboard.press("Enter");
  await keyboard.press("s");
  await keyboard.press("Enter");
  await keyboard.type("12");
  await keyboard.press("Enter");
  await expect(statusFields(page).nth(2)).toBeFocused();
  for (let row = (await statusFields(page).count()) - 2; row > 0; row--)
    await keyboard.press("Enter");
  await expect(page.getByLabel("Opis zapisu")).toBeFocused();
  await keyboard.press("Enter");
  await expect(page.getByText(savedMessage)).toBeVisible();
  await expect(page.getByLabel("Opis zapisu"), "focus stays in the field").toBeFocused();

  await page.reload();
  await expect(statusFields(page).nth(0)).toHaveValue("Nieobecny");
  await expect(statusFields(page).nth(1)).toHaveValue("Spóźniony");
  const minutes = page.getByRole("spinbutton", { name: /^Minuty: / });
  await expect(minutes.nth(1)).toHaveValue("12");

  await minutes.nth(1).fill("200");
  await page.getByRole("button", { name: "Zapisz obecność" }).click();
  await expect(minutes.nth(1), "the browser's form check stops the save").toBeFocused();
  await expect(page.getByText("Największa możliwa wartość to 180.")).toBeInViewport();
  await statusFields(page).nth(1).selectOption("Nieobecny");
  await statusFields(page).nth(1).selectOption("Spóźniony");
  await expect(minutes.nth(1)).toHaveValue("0");
});

test("without a lesson in the address, the teacher's current lesson opens, or the one with unsaved attendance", async ({
  openAs,
  school,
}) => {
  const { people } = school.store;
  const schoolId = people.schoolByCode(demoSignIn.schoolCode)?.id ?? "";
  const teacherId = people.userByEmail(schoolId, demoSignIn.email("teacher"))?.id;
  const [day, start] = warsawDateTime().split(" ");
  const lesson = (title: string, more: object) => ({
    createdAt: new Date().toISOString(),
    data: { title, subject: "Matematyka", day, start, end: "23:59", ...more },
  });
  const ownLesson = newRecord(school, lesson("Własna", { teacherId }));
  newRecord(school, lesson("Cudza", { teacherId: demoSignIn.studentId }));

  const lessonField = (page: Page) => page.getByLabel("Wybierz lekcję");
  const head = await openAs("director", "/app/attendance-session");
  await expect(lessonField(head).locator("option:checked"), "today's first lesson").toContainText(
    `${day} · 08:00`,
  );

  const teacher = await openAs("teacher", "/app/attendance-session");
  await expect(lessonField(teacher)).toHaveValue(ownLesson.id);
  await statusFields(teacher).first().selectOption("Nieobecny");
  const substitution = newRecord(school, lesson("Zastępstwo", { teacherId }));
  await teacher.reload();
  await expect(lessonField(teacher).getByText("Zastępstwo")).toBeAttached();
  await expect(lessonField(teacher)).toHaveValue(ownLesson.id);
  await expect(statusFields(teacher).first()).toHaveValue("Nieobecny");

  await lessonField(teacher).selectOption(substitution.id);
  await press(teacher, "Odrzuć zmiany");
  await statusFields(teacher).nth(1).selectOption("Spóźniony");
  await teacher.reload();
  await expect(lessonField(teacher)).toHaveValue(substitution.id);
  await expect(statusFields(teacher).nth(1)).toHaveValue("Spóźniony");
});

test("two teachers can't overwrite each other's attendance without a warning", async ({
  openAs,
  school,
}) => {
  const address = newLesson(school);
  const first = await openAs("teacher", address);
  const second = await openAs("director", address);
  await statusFields(first).nth(0).selectOption("Nieobecny");
  await statusFields(second).nth(1).selectOption("Zwolniony");

  await first.getByRole("button", { name: "Zapisz obecność" }).click();
  await expect(first.getByText(savedMessage)).toBeVisible();
  await second.getByRole("button", { name: "Zapisz obecność" }).click();
  await expect(second.getByRole("alert")).toHaveText(/Ktoś zapisał już obecność na tej lekcji/);
  await expect(statusFields(second).nth(1)).toHaveValue("Zwolniony");

  await second.getByRole("button", { name: "Wczytaj aktualną listę" }).click();
  await expect(statusFields(second).nth(0)).toHaveValue("Nieobecny");
  await expect(statusFields(second).nth(1)).toHaveValue("Obecny");
  await expect(second.getByRole("alert")).toHaveCount(0);
  await statusFields(second).nth(1).selectOption("Zwolniony");
  await second.getByRole("button", { name: "Zapisz obecność" }).click();
  await expect(second.getByText(savedMessage)).toBeVisible();

  await signalSchoolChange(first);
  await expect(
    statusFields(first).nth(1),
    "a list without unsaved changes updates itself",
  ).toHaveValue("Zwolniony");
});

test("a teacher's own save causes no conflict warning", async ({ openAs, school }) => {
  const page = await openAs("teacher", newLesson(school));
  const save = page.getByRole("button", { name: "Zapisz obecność" });
  const error = page.getByRole("alert");
  const notice = page.getByText("Dane zostały zmienione w innej karcie.");
  const saveAgain = async () => {
    const response = page.waitForResponse(/\/attendance\/bulk$/);
    await save.click();
    expect((await response).status()).toBe(200);
  };

  await statusFields(page).nth(0).selectOption("Nieobecny");
  const endFailure = await disruptRequests(page, "/records/attendance", 500);
  await save.click();
  await expect(page.getByText(savedMessage)).toBeVisible();
  await expect(error, "the list was saved, but reloading it failed").toBeVisible();
  await statusFields(page).nth(0).selectOption("Usprawiedliwiony");
  await signalSchoolChange(page);
  await expect(notice).toHaveCount(0);
  await endFailure();
  await saveAgain();
  await expect(statusFields(page).nth(0)).toBeEnabled();

  await statusFields(page).nth(0).selectOption("Zwolniony");
  const endDisruption = await disruptRequests(page, "/attendance/bulk", "lost response");
  await save.click();
  await expect(error).toBeVisible();
  await signalSchoolChange(page);
  await expect(notice, "the change may be the teacher's own").toHaveCount(0);
  await endDisruption();
  await statusFields(page).nth(0).selectOption("Nieobecny");
  await saveAgain();

  await statusFields(page).nth(0).selectOption("Spóźniony");
  const refusal = { error: "Rok szkolny 2026/2027 jest zamknięty.", code: "YEAR_CLOSED" };
  await page.route("**/attendance/bulk", (route) => route.fulfill({ status: 409, json: refusal }));
  await save.click();
  await expect(error).toHaveText(refusal.error);
  await expect(notice, "the refusal has another reason").toHaveCount(0);
});

test("a late response never replaces unsaved attendance", async ({ openAs, school }) => {
  const page = await openAs("teacher", newLesson(school));
  const notice = page.getByText("Dane zostały zmienione w innej karcie.");
  await expect(statusFields(page).first()).toHaveValue("Obecny");

  const releaseList = await disruptRequests(page, "/records/attendance", "delayed request");
  await signalSchoolChange(page);
  await statusFields(page).first().selectOption("Nieobecny");
  await releaseList();
  await expect(notice).toBeVisible();
  await expect(statusFields(page).first()).toHaveValue("Nieobecny");

  const endFailure = await disruptRequests(page, "/records/attendance", 500);
  await page.getByRole("button", { name: "Wczytaj aktualną listę" }).click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(notice, "the user can still load the current list").toBeVisible();
  await expect(statusFields(page).first()).toHaveValue("Nieobecny");
  await endFailure();

  const releaseSave = await disruptRequests(page, "/attendance/bulk", "delayed request");
  await page.getByRole("button", { name: "Zapisz obecność" }).click();
  await expect(statusFields(page).first()).toBeDisabled();
  await expect(page.getByLabel("Wybierz lekcję")).toBeDisabled();
  await releaseSave();
  await expect(page.getByText(savedMessage)).toBeVisible();
  await expect(notice).toBeHidden();
  await expect(statusFields(page).first()).toHaveValue("Nieobecny");
  await expect(statusFields(page).first()).toBeEnabled();
});

test("a pupil who has just left the class doesn't keep the others' attendance from being saved", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", newLesson(school));
  await statusFields(page).first().selectOption("Nieobecny");
  const count = await statusFields(page).count();
  const membership = [classIdOf("5a"), demoSignIn.studentId] as const;
  school.store.people.leaveClass(...membership);
  await press(page, "Zapisz obecność");
  await expect(statusFields(page)).toHaveCount(count - 1);
  await press(page, "Zapisz obecność");
  await expect(page.getByText(savedMessage)).toBeVisible();
  school.store.people.joinClass(...membership);
});

test("a teacher who takes a lesson over sees its pupils at once", async ({ openAs, school }) => {
  const membership = [classIdOf("5a"), school.userOf("teacher").id] as const;
  const lesson = newLesson(school);
  school.store.people.leaveClass(...membership);
  const page = await openAs("teacher", lesson);
  await expect(page.getByRole("heading", { level: 1 })).toBeVisible();
  school.store.people.joinClass(...membership);
  await signalSchoolChange(page);
  await expect(statusFields(page)).not.toHaveCount(0);
});
