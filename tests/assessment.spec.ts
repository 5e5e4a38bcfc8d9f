import type { Page } from "@playwright/test";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, test } from "./school";

/** A new assignment worth 10 points, with work from the demo pupil and two classmates. */
function newAssignment(school: LocalSchool, title: string) {
  const assignment = newRecord(school, {
    kind: "assignments",
    data: {
      title,
      subject: "Matematyka",
      instructions: "Oblicz obwód stołu. Narysuj go.",
      due: "2026-11-12",
      points: 10,
      materialId: "",
    },
  });
  const { people } = school.store;
  const classIds = people.classIdsByUser(assignment.schoolId);
  const classmates = people
    .usersOf(assignment.schoolId)
    .filter(({ id, role }) => role === "STUDENT" && classIds.get(id)?.includes(assignment.classId));
  const ownIndex = classmates.findIndex(({ id }) => id === demoSignIn.studentId);
  const pupils = [...classmates.slice(ownIndex), ...classmates.slice(0, ownIndex)].slice(0, 3);
  for (const { id, name } of pupils) {
    const data = { assignmentId: assignment.id, answer: `Obwód od ${name}`, attachmentId: "" };
    newRecord(school, { kind: "submissions", studentId: id, ownerId: id, data });
  }
  return { id: assignment.id, title, names: pupils.map(({ name }) => name) };
}

const chooseAssignment = async (page: Page, title: string) => {
  const choice = page.getByLabel("Zadanie", { exact: true });
  const option = choice.getByRole("option", { name: title });
  await choice.selectOption(await option.innerText());
};

test("a teacher reviews several submissions in a row by keyboard", async ({ openAs, school }) => {
  const { title, names } = newAssignment(school, "Obwód stołu");
  const [own = "", second = "", third = ""] = names;
  const page = await openAs("teacher", "/app/review");
  await chooseAssignment(page, title);
  await page.getByRole("button", { name: "Do sprawdzenia" }).click();
  await expect(page.getByText("3 oddanych")).toBeVisible();

  const { keyboard } = page;
  const reviewButton = (name: string) => page.getByRole("button", { name: `Sprawdź ${name}` });
  const score = page.getByLabel("Punkty (0–10)");
  await reviewButton(own).focus();
  await keyboard.press("Enter");
  await expect(page.getByText(`Obwód od ${own}`)).toBeVisible();
  await score.fill("7.25");
  await page.getByLabel("Informacja zwrotna dla ucznia").fill("Dobry rysunek!");
  await page.getByLabel("Sprawdziłem/am pracę").check();
  await page.getByRole("button", { name: "Zapisz ocenę pracy" }).click();
  await expect(score, "only half points are allowed").toBeFocused();

  await keyboard.press("Escape");
  await expect(reviewButton(own), "focus returns to the row").toBeFocused();
  await keyboard.press("Enter");
  await expect(page.getByLabel("Informacja zwrotna dla ucznia")).toHaveValue("Dobry rysunek!");
  await score.fill("7.5");
  await page.getByLabel("Sprawdziłem/am pracę").check();
  await page.getByRole("button", { name: "Zapisz ocenę pracy" }).click();
  await expect(page.getByText("Informacja zwrotna i punkty zapisane.")).toBeVisible();
  await expect(reviewButton(own)).toHaveCount(0);
  await expect(reviewButton(second), "focus moves to the next submission").toBeFocused();

  await keyboard.press("Enter");
  await score.fill("10");
  await page.getByLabel("Informacja zwrotna dla ucznia").fill("Wszystko się zgadza.");
  await page.getByRole("button", { name: "Zapisz ocenę pracy" }).click();
  await expect(page.getByText("Zaznacz to pole.")).toBeVisible();
  await page.getByLabel("Sprawdziłem/am pracę").check();
  await expect(page.getByText("Zaznacz to pole.")).toHaveCount(0);
  await page.getByRole("button", { name: "Zapisz ocenę pracy" }).click();
  await expect(reviewButton(third)).toBeFocused();
  await expect(page.getByText("2 sprawdzonych")).toBeVisible();

  await page.getByRole("button", { name: "Wszyscy" }).click();
  await page.getByRole("button", { name: `Zobacz ${second}` }).click();
  await page.getByRole("button", { name: "Otwórz do poprawy" }).click();
  await expect(reviewButton(second)).toBeFocused();
  await expect(page.getByText("1 sprawdzonych")).toBeVisible();

  const pupil = await openAs("student", "/app/submissions");
  await pupil
    .getByRole("row")
    .filter({ hasText: `Obwód od ${own}` })
    .getByText("Otwórz")
    .click();
  await expect(pupil.getByRole("dialog")).toContainText("Dobry rysunek!");
  await expect(pupil.getByRole("dialog")).toContainText("7,5 pkt");
});

test("feedback whose response was lost is saved once, and no longer counts as unsent", async ({
  openAs,
  school,
}) => {
  const { title, names } = newAssignment(school, "Obwód ławki");
  const [first = "", second = "", third = ""] = names;
  const page = await openAs("teacher", "/app/review");
  const requestIds: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/transition")) requestIds.push(request.postDataJSON().requestId);
  });
  await chooseAssignment(page, title);
  const dialog = page.getByRole("dialog");
  const save = dialog.getByRole("button", { name: "Zapisz ocenę pracy" });
  const review = async (name: string) => {
    await page.getByRole("button", { name: `Sprawdź ${name}` }).click();
    await page.getByLabel("Punkty (0–10)").fill("8");
    await page.getByLabel("Informacja zwrotna dla ucznia").fill("Brawo!");
    await page.getByLabel("Sprawdziłem/am pracę").check();
    const reconnect = await disruptRequests(page, /\/transition$/, "lost response");
    await save.click();
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
  };
  await review(first);
  await save.click();
  await expect(page.getByText("Informacja zwrotna i punkty zapisane.")).toBeVisible();

  for (const name of [second, third]) {
    await review(name);
    await page.keyboard.press("Escape");
    await expect(page.getByRole("button", { name: `Zobacz ${name}` })).toBeVisible();
  }
  const [id1, id2, id3] = new Set(requestIds);
  expect(requestIds, "equal reviews of two pupils are two writes").toEqual([id1, id1, id2, id3]);
  await page.getByRole("button", { name: "Wyloguj" }).click();
  await expect(page).toHaveURL("/logowanie");
});

test("the teacher learns how a slow save ends after leaving it", async ({ openAs, school }) => {
  const { title, names } = newAssignment(school, "Obwód rabatki");
  const page = await openAs("teacher", "/app/review");
  const see = page.getByRole("button", { name: `Zobacz ${names[0]}` });
  const dialog = page.getByRole("dialog");
  await disruptRequests(page, "/live", "unreachable");
  await page.reload();
  await chooseAssignment(page, title);
  await page.getByRole("link", { name: "Zarządzaj zadaniami" }).click();
  await expect(page).toHaveURL(/assignments$/);
  await page.goBack();
  await page.getByRole("button", { name: `Sprawdź ${names[0]}` }).click();
  await page.getByLabel("Punkty (0–10)").fill("8");
  await page.getByLabel("Informacja zwrotna dla ucznia").fill("Brawo!");
  await page.getByLabel("Sprawdziłem/am pracę").check();
  const save = await disruptRequests(page, /\/transition$/, "delayed request");
  await dialog.getByRole("button", { name: "Zapisz ocenę pracy" }).click();
  await page.goForward();
  await expect(page).toHaveURL(/assignments$/);
  await page.goBack();
  await expect(page.getByText("0 sprawdzonych")).toBeVisible();
  await save();
  await expect(page.getByText("1 sprawdzonych")).toBeVisible();

  await see.click();
  const fail = await disruptRequests(page, /\/transition$/, "lost request");
  await dialog.getByRole("button", { name: "Otwórz do poprawy" }).click();
  await page.keyboard.press("Escape");
  await fail();
  await expect(dialog.getByRole("alert")).toBeVisible();
});

test("a late response never appears under another assignment", async ({ openAs, school }) => {
  const slow = newAssignment(school, "Powolne zadanie");
  const quick = newAssignment(school, "Szybkie zadanie");
  const page = await openAs("teacher", "/app/review");
  const releaseReview = await disruptRequests(
    page,
    `/assessment/review/${slow.id}`,
    "delayed request",
  );
  const releaseRubric = await disruptRequests(page, "/assessment/rubric", "delayed request");
  await chooseAssignment(page, slow.title);
  await page.getByRole("button", { name: "Zaproponuj kryteria" }).click();
  await expect(page.getByRole("button", { name: "Przygotowuję propozycję…" })).toBeDisabled();

  await chooseAssignment(page, quick.title);
  await expect(page.getByText("3 oddanych")).toBeVisible();
  const rubricResponse = page.waitForResponse(/\/assessment\/rubric$/);
  await Promise.all([releaseReview(), releaseRubric(), rubricResponse]);
  await page.getByText("Polecenie i termin").click();
  await expect(page.getByText("Propozycja robocza.")).toHaveCount(0);
  await page.getByRole("button", { name: "Zaproponuj kryteria" }).click();
  await expect(page.getByText(/bez użycia AI/)).toBeVisible();
});

test("parents see no review screen, and it sends no requests", async ({ page, signIn }) => {
  await signIn(page, "parent");
  const requestedPaths: string[] = [];
  page.on("request", (request) => requestedPaths.push(new URL(request.url()).pathname));
  await page.goto("/app/review");
  await expect(page.getByText("Pracownia nauczyciela")).toBeVisible();
  expect(requestedPaths.filter((path) => /records|assessment/.test(path))).toEqual([]);
});
