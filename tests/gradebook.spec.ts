import type { Locator, Page } from "@playwright/test";
import { classIdOf } from "../service/demo/ids";
import { predictedGradesIn } from "../service/journal/predictedGrades";
import type { GradeCorrectionPolicy } from "../src/journal/grades/gradeCorrectionPolicy";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, press, test } from "./school";

/** The demo pupil, whose parent and teacher have demo accounts, too. */
const demoPupil = ({ store }: LocalSchool) => {
  const pupil = store.people.user(demoSignIn.studentId);
  const classId = store.people.classIdsByUser(pupil?.schoolId ?? "").get(pupil?.id ?? "")?.[0];
  return { name: pupil?.name ?? "", classId: classId ?? "" };
};

function setPolicy({ store }: LocalSchool, gradeCorrection: GradeCorrectionPolicy): void {
  const school = store.people.schoolByCode(demoSignIn.schoolCode);
  if (!school) throw new Error("There is no demo school.");
  store.people.saveSchool({ ...school, settings: { ...school.settings, gradeCorrection } });
}

const rowOf = (page: Page, name: string) =>
  page.getByRole("table").first().getByRole("row", { name });

/** Fills in the form for a new predicted grade, a 5, but doesn't send it. */
async function enterPredictedGrade(page: Page, subject: string) {
  await press(page, "Dodaj ocenę przewidywaną");
  const dialog = page.getByRole("dialog");
  await dialog.getByLabel("Uczeń").selectOption(demoSignIn.studentId);
  await dialog.getByLabel("Okres").selectOption("MIDYEAR");
  await dialog.getByLabel("Przedmiot").selectOption(subject);
  await dialog.getByLabel("Ocena przewidywana").selectOption("5");
}

/** By how many pixels a button exceeds the right edge of its card. */
const beyondCard = (button: Locator) =>
  button.evaluate((button) => {
    const card = button.closest("section")?.getBoundingClientRect();
    return button.getBoundingClientRect().right - (card?.right ?? 0);
  });

test.describe("a corrected grade appears beside the original, and the average follows the school's policy", () => {
  test.use({ ownSchool: true });

  for (const [policy, average, count] of [
    ["BOTH", "3.50", 2],
    ["REPLACE", "3.00", 1],
    ["BETTER", "4.00", 1],
  ] as const) {
    test(`under the policy ${policy}`, async ({ openAs, school }) => {
      setPolicy(school, policy);
      const { name, classId } = demoPupil(school);
      newRecord(school, {
        kind: "grades",
        studentId: demoSignIn.studentId,
        data: {
          subject: "Etyka",
          value: "4",
          category: "Odpowiedź",
          weight: 2,
          description: "Rozmowa o przyjaźni",
          day: "2026-01-12",
        },
      });

      const page = await openAs("teacher", "/app/gradebook");
      await page.getByLabel("Klasa").selectOption(classId);
      await page.getByLabel("Przedmiot").selectOption("Etyka");
      await expect(rowOf(page, name)).toContainText("4.00");

      await page.getByRole("button", { name: "Wpisz poprawę oceny" }).click();
      const dialog = page.getByRole("dialog");
      const save = dialog.getByRole("button", { name: "Zapisz poprawę" });
      await expect(save).toBeDisabled();
      await dialog.getByLabel("Uczeń").selectOption(demoSignIn.studentId);
      await dialog
        .getByLabel("Ocena poprawiana")
        .selectOption({ label: "4 · Etyka · Odpowiedź · 2026-01-12" });
      await expect(dialog.getByLabel("Waga")).toHaveValue("2");
      await dialog.getByLabel("Ocena z poprawy").selectOption("3");
      await dialog.getByLabel("Data poprawy").fill("2026-01-11");
      await save.click();
      await expect(dialog, "a correction can't be older than its grade").toBeVisible();
      await dialog.getByLabel("Data poprawy").fill("2026-01-19");

      // The response is lost; the same dialog then repeats the same request.
      const reconnect = await disruptRequests(page, "/records/grades", "lost response");
      await save.click();
      await expect(dialog.getByRole("alert")).toBeVisible();
      await reconnect();
      await save.click();
      await expect(dialog).toHaveCount(0);

      // Each grade links to its record, and Back returns to the same class and subject.
      await rowOf(page, name).getByRole("link").last().click();
      await expect(page.getByRole("dialog")).toContainText("Etyka");
      await page.goBack();

      const correction = rowOf(page, name).getByRole("group", { name: "Ocena 4 poprawiona na 3" });
      await expect(correction.getByRole("link")).toHaveText([/^\[4\]/, /^3/]);
      await expect(rowOf(page, name)).toContainText(`${average}${count} ocen liczbowych`);
    });
  }
});

test("a teacher's feedback stays when they choose another grade to correct, but not another pupil", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/gradebook");
  await page.getByRole("button", { name: "Wpisz poprawę oceny" }).click();
  const dialog = page.getByRole("dialog");
  const feedback = dialog.getByLabel("Opis / informacja zwrotna");
  const grade = dialog.getByLabel("Ocena poprawiana");
  await dialog.getByLabel("Uczeń").selectOption({ index: 1 });
  await grade.selectOption({ index: 1 });
  const first = await feedback.inputValue();
  await feedback.press("ControlOrMeta+End");
  await feedback.pressSequentially(" Dobra robota!");
  await grade.selectOption({ index: 2 });
  await expect(feedback).toHaveValue(/^Poprawa oceny .* Dobra robota!$/);
  await expect(feedback, "it names the new grade").not.toHaveValue(`${first} Dobra robota!`);
  await dialog.getByLabel("Uczeń").selectOption({ index: 2 });
  await expect(feedback).toHaveValue("");
});

test("a parent confirms a predicted grade, and the teacher sees the confirmation", async ({
  openAs,
  school,
}) => {
  const { name, classId } = demoPupil(school);
  const teacher = await openAs("teacher", "/app/gradebook");
  const entry = (page: Page) => page.getByRole("row", { name: `${name} Filozofia` });

  await teacher.getByLabel("Klasa").selectOption(classId);
  await teacher.getByRole("button", { name: "Dodaj ocenę przewidywaną" }).click();
  const dialog = teacher.getByRole("dialog");
  await dialog.getByLabel("Uczeń").selectOption(demoSignIn.studentId);
  await dialog.getByLabel("Ocena przewidywana").selectOption("5");
  await dialog.getByLabel("Przedmiot").selectOption("Filozofia");
  await expect(
    dialog.getByLabel("Ocena przewidywana"),
    "the grade is cleared when the subject changes",
  ).toHaveValue("");
  await dialog.getByLabel("Ocena przewidywana").selectOption("1");
  const message = "Porozmawiajmy o eseju. ";
  await dialog.getByLabel("Informacja dla rodzica").fill(message.repeat(20));
  await teacher.reload();
  await teacher.getByRole("button", { name: "Wróć do pisania" }).click();
  await expect(dialog.getByLabel("Przedmiot")).toHaveValue("Filozofia");
  await dialog.getByRole("button", { name: "Przekaż rodzicom" }).click();
  await expect(entry(teacher)).toContainText("Wymaga szczególnego poinformowania rodzica");
  await expect(entry(teacher)).toContainText("Oczekuje na potwierdzenie");
  await teacher.setViewportSize({ width: 1366, height: 768 });
  const withdraw = entry(teacher).getByRole("button", { name: "Wycofaj" });
  expect(await beyondCard(withdraw), "a long text leaves room for the buttons").toBeLessThan(0);

  const parent = await openAs("parent", "/app/gradebook");
  await expect(entry(parent)).toContainText(message);
  await entry(parent).getByRole("button").click();
  await expect(entry(parent)).toContainText("Zapoznano się");
  await expect(entry(parent).getByRole("button")).toHaveCount(0);

  await teacher.reload();
  await teacher.getByLabel("Klasa").selectOption(classId);
  await expect(entry(teacher)).toContainText("Potwierdzili: ");
  await entry(teacher).getByRole("button", { name: "Zmień" }).click();
  await expect(dialog.getByLabel("Uczeń")).toBeDisabled();
  await dialog.getByLabel("Ocena przewidywana").selectOption("3");
  await dialog.getByRole("button", { name: "Zapisz zmianę" }).click();
  await expect(entry(teacher), "a changed grade needs a new confirmation").toContainText(
    "Oczekuje",
  );

  const student = await openAs("student", "/app/gradebook");
  await expect(entry(student)).toContainText("3");
  await expect(student.getByRole("button", { name: /Zapozna/ })).toHaveCount(0);

  await entry(teacher).getByRole("button", { name: "Wycofaj" }).click();
  await dialog.getByLabel("Powód wycofania").fill("Pomyłka w uczniu");
  await dialog.getByRole("button", { name: "Wycofaj" }).click();
  await expect(entry(teacher)).toContainText("Wycofana");
  await student.reload();
  await expect(student.getByRole("heading", { name: "Oceny przewidywane" })).toBeVisible();
  await expect(entry(student)).toHaveCount(0);
});

test("a teacher sees a colleague's predicted grade before replacing it", async ({
  openAs,
  school,
}) => {
  const { name, classId } = demoPupil(school);
  const schoolId = school.userOf("student").schoolId;
  const stored = predictedGradesIn(school.store);
  const page = await openAs("teacher", "/app/gradebook");
  const row = page.getByRole("row", { name: `${name} Etyka` });
  const dialog = page.getByRole("dialog");
  const value = dialog.getByLabel("Ocena przewidywana");
  await page.getByLabel("Klasa").selectOption(classId);
  await enterPredictedGrade(page, "Etyka");
  const theirs = stored.add(schoolId, school.userOf("director").id, {
    ...{ classId, studentId: demoSignIn.studentId, period: "MIDYEAR", subject: "Etyka" },
    ...{ value: "3", comment: "Brak pracy.", deadline: "", status: "PUBLISHED" },
  });
  await press(page, "Przekaż rodzicom");
  await expect(dialog.getByRole("alert")).toContainText("Ktoś zmienił te dane");
  await expect(dialog.getByRole("blockquote")).toHaveText("3");
  await expect(dialog.getByLabel("Informacja dla rodzica")).toHaveValue("Brak pracy.");
  await press(page, "Twoja treść");
  await press(page, "Zapisz zmianę");
  await expect(row).toContainText("5");

  await row.getByRole("button", { name: "Zmień" }).click();
  await value.selectOption("4");
  const mine = stored.find(schoolId, theirs.id) ?? theirs;
  stored.update(schoolId, mine, { ...mine.data, status: "WITHDRAWN" });
  await press(page, "Zapisz zmianę");
  await expect(dialog.getByText("Wycofana")).toBeVisible();
  await press(page, "Zapisz zmianę");
  await expect(row).toContainText("4");
  await expect(row).toContainText("Oczekuje");

  await enterPredictedGrade(page, "Filozofia");
  await page.route("**/api/v1/proposed-grades", async (route) => {
    await route.fetch();
    return route.abort();
  });
  await press(page, "Przekaż rodzicom");
  await expect(dialog.getByRole("alert")).toBeVisible();
  await press(page, "Przekaż rodzicom");
  await expect(dialog, "the teacher's own grade is no conflict, and not sent twice").toHaveCount(0);
});

test("after a lost response, the predicted grade that the teacher chooses is the one that is saved", async ({
  openAs,
  school,
}) => {
  const { name, classId } = demoPupil(school);
  const schoolId = school.userOf("student").schoolId;
  const stored = predictedGradesIn(school.store);
  const find = () => stored.list(schoolId).find(({ data }) => data.subject === "Technika");
  const page = await openAs("teacher", "/app/gradebook");
  const row = page.getByRole("row", { name: `${name} Technika` });
  const dialog = page.getByRole("dialog");
  const value = dialog.getByLabel("Ocena przewidywana");
  const loseResponse = async (button: string) => {
    const reconnect = await disruptRequests(page, /\/proposed-grades$/, "lost response");
    await press(page, button);
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
  };
  await page.getByLabel("Klasa").selectOption(classId);
  await enterPredictedGrade(page, "Technika");
  await loseResponse("Przekaż rodzicom");
  await dialog.getByLabel("Przedmiot").selectOption("Plastyka");
  await value.selectOption("5");
  await press(page, "Przekaż rodzicom");
  await expect(dialog.getByRole("alert"), "the wrong subject has the grade").toContainText(
    "już zapisana z inną treścią",
  );
  await dialog.getByLabel("Przedmiot").selectOption("Technika");
  await value.selectOption("5");
  const mine = find();
  if (!mine) throw new Error("The first request has not arrived.");
  stored.update(schoolId, mine, { ...mine.data, value: "3" });
  await press(page, "Przekaż rodzicom");
  await press(page, "Twoja treść");
  await press(page, "Zapisz zmianę");
  await expect(dialog).toHaveCount(0);
  expect(find()?.data.value, "the colleague's grade is replaced").toBe("5");

  // Without live updates, the list does not show that the first change has arrived.
  await disruptRequests(page, "/live", "unreachable");
  await page.reload();
  await row.getByRole("button", { name: "Zmień" }).click();
  await value.selectOption("4");
  await loseResponse("Zapisz zmianę");
  await value.selectOption("2");
  await press(page, "Zapisz zmianę");
  await expect(dialog, "the correction is neither refused nor a conflict").toHaveCount(0);
  expect(find()?.data.value).toBe("2");
});

test("after a failed load a parent sees an error, not an empty list", async ({ page, signIn }) => {
  await signIn(page, "parent");
  const endGradesFailure = await disruptRequests(page, "/records/grades", 500);
  const endPredictedFailure = await disruptRequests(page, "/proposed-grades", 500);
  await page.goto("/app/gradebook");
  const retry = page.getByRole("button", { name: "Spróbuj ponownie" });
  await expect(page.getByRole("alert")).toHaveCount(1);
  await endGradesFailure();
  await retry.click();

  await expect(page.getByRole("table")).toHaveCount(1);
  await expect(page.getByRole("alert")).toHaveCount(1);
  await expect(page.getByText("Brak ocen przewidywanych")).toHaveCount(0);
  await expect(page.getByText("Wczytuję")).toHaveCount(0);
  await endPredictedFailure();
  await retry.click();
  await expect(page.getByRole("table")).toHaveCount(2);
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("a whole class fits on one screen of a laptop", async ({ openAs, school }) => {
  const page = await openAs("teacher", "/app/gradebook");
  await page.getByLabel("Klasa").selectOption(demoPupil(school).classId);
  await page.getByLabel("Przedmiot").selectOption("Matematyka");
  await page
    .getByRole("region", { name: "Oceny uczniów" })
    .evaluate((card) => card.scrollIntoView());

  const rows = page.getByRole("table").first().getByRole("row");
  const headings = await rows.nth(0).boundingBox();
  const pupil = await rows.nth(1).boundingBox();
  if (!headings || !pupil) throw new Error("The gradebook is not on the screen.");
  expect(headings.y + headings.height + 30 * pupil.height).toBeLessThanOrEqual(900);
});

test("hundreds of grades need only one element each and a few for each pupil", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/gradebook");
  const table = page.getByRole("table").first();
  await expect
    .poll(() => table.getByRole("link").count(), "rows below the visible part are rendered too")
    .toBeGreaterThan(400);

  const counts = await table.locator("tbody").evaluate((body) => ({
    pupils: body.children.length,
    links: body.getElementsByTagName("a").length,
    all: body.getElementsByTagName("*").length,
  }));
  expect(counts.all).toBeLessThan(counts.links + 20 * counts.pupils);
});

test("a parent sees the whole button that confirms a predicted grade", async ({ openAs }) => {
  const page = await openAs("parent", "/app/gradebook");
  const confirm = page.getByRole("button", { name: "Zapoznałem się" }).first();
  for (const width of [1366, 1280, 1024, 768, 390]) {
    await page.setViewportSize({ width, height: 768 });
    expect(await beyondCard(confirm), `${width} px`).toBeLessThan(0);
  }
});

test("a notification opens the gradebook of its class, or all grades if the child has left it", async ({
  openAs,
}) => {
  const page = await openAs("parent", `/app/gradebook?class=${classIdOf("7b")}`);
  await expect(page.getByLabel("Klasa")).toHaveValue(classIdOf("7b"));
  await page.goto(`/app/gradebook?class=${classIdOf("4a")}`);
  await expect(page.getByLabel("Klasa")).toHaveValue("");
});
