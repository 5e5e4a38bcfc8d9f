import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { pupilsOf } from "../service/demo/families";
import { classIdOf, demoSchoolId } from "../service/demo/ids";
import {
  entriesIn,
  type StatementDocument,
  statementEntryId,
  statementsIn,
} from "../service/journal/classification/statementStore";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

test.use({ ownSchool: true });

/**
 * Enters the final grades of the demo pupil's class, except the demo pupil's grade in maths.
 * Returns the statement that contains them.
 */
function enterOtherGrades({ store }: LocalSchool): StatementDocument {
  const statement = statementsIn(store)
    .list(demoSchoolId)
    .find(({ data }) => data.classId === classIdOf("5a") && data.status === "DRAFT");
  if (!statement) throw new Error("The demo school has no statement in preparation.");
  const { subjects, roster } = statement.data;
  const entries = entriesIn(store);
  for (const { id: subjectId, name, mode } of subjects) {
    for (const { id: studentId } of roster) {
      const id = statementEntryId(statement.id, { studentId, subjectId });
      const isMissing = name === "Matematyka" && studentId === demoSignIn.studentId;
      if (isMissing || entries.find(demoSchoolId, id)) continue;
      const value = mode === "BEHAVIOUR" ? "dobre" : "4";
      const entry = { studentId, subjectId, value, description: "", confirmed: true } as const;
      entries.add(demoSchoolId, statement.id, { ...entry, result: "GRADE" }, id);
    }
  }
  return statement;
}

const save = (page: Page, name = "Zapisz") =>
  page.getByRole("button", { name, exact: true }).click();

const mathsCell = (page: Page) =>
  page.getByRole("button", { name: "Ocena: Antoni Skowronek, Matematyka" });

async function enterGrade(page: Page, grade: string) {
  await mathsCell(page).click();
  await page.getByRole("dialog").getByLabel("Ocena", { exact: true }).selectOption(grade);
  await page.getByLabel("Potwierdzam wpis").check();
}

async function decide(page: Page, step: string, resolution?: string) {
  await page.getByRole("button", { name: step }).click();
  await page.getByLabel("Uzasadnienie").fill("Komplet ocen sprawdzony.");
  if (resolution) await page.getByLabel("Odniesienie do zatwierdzenia").fill(resolution);
  await save(page);
  await expect(page.getByRole("dialog")).toBeHidden();
}

test("a head publishes the final grades of a term, and later changes don't affect them", async ({
  openAs,
  school,
}) => {
  const { id } = enterOtherGrades(school);
  const address = `/app/classification?open=${id}`;
  const [newPupil] = pupilsOf("4a");
  school.store.people.joinClass(classIdOf("5a"), newPupil?.id ?? "");
  const head = await openAs("director", address);
  const leftOut = head.getByText("W zestawieniu nie ma nowych uczniów klasy");
  await expect(leftOut.locator("..")).toContainText(newPupil?.name ?? "?");
  const handOver = head.getByRole("button", { name: "Przekaż do zatwierdzenia" });
  await expect(handOver).toBeDisabled();

  const teacher = await openAs("teacher", address);
  await enterGrade(teacher, "5");
  const reconnect = await disruptRequests(teacher, `/classification/${id}/entry`, "lost response");
  await save(teacher);
  await expect(teacher.getByRole("alert")).toBeVisible();
  await reconnect();
  await save(teacher, "Ponów tę samą operację");
  await expect(teacher.getByText("Zmiana została zapisana.")).toBeVisible();
  // Focus returns to the cell, so that the teacher can go on from there.
  await expect(mathsCell(teacher)).toBeFocused();

  await signalSchoolChange(head);
  await decide(head, "Przekaż do zatwierdzenia");
  await decide(head, "Zatwierdź i opublikuj", "Uchwała 3/2026");
  await expect(head.getByText(/^Wersja 1 · /)).toBeVisible();

  const parent = await openAs("parent", address);
  await parent.setViewportSize(phoneSize);
  const results = parent.locator("details[open]");
  await expect(results.getByRole("heading")).toHaveText(["Antoni Skowronek"]);
  const maths = results.locator("dl > div", { hasText: "Matematyka" });
  await expect(maths).toContainText("5");
  const [download] = await Promise.all([
    parent.waitForEvent("download"),
    parent.getByRole("button", { name: "Pobierz zestawienie JSON" }).click(),
  ]);
  expect(download.suggestedFilename()).toBe("VovazEzozer-zestawienie-klasyfikacji.json");
  const file = await readFile(await download.path());
  const digest = createHash("sha256").update(file).digest("hex");
  await expect(results.getByText(digest)).toBeVisible();

  await decide(head, "Otwórz korektę zestawienia");
  await signalSchoolChange(teacher);
  await enterGrade(teacher, "3");
  await save(teacher);
  await signalSchoolChange(parent);
  await expect(parent.getByText("W przygotowaniu").last()).toBeVisible();
  await expect(maths).toContainText("5");
  await expect(results.getByText(digest)).toBeVisible();
});

test("after a lost response the user can check whether a statement was saved", async ({
  openAs,
}) => {
  const page = await openAs("director", "/app/classification");
  const list = page.getByRole("navigation", { name: "Zestawienia klas" });
  await page.getByRole("button", { name: "Nowe zestawienie" }).click();
  await page.getByLabel("Nazwa").fill("Egzaminy klasyfikacyjne");
  await page.getByLabel("Nauczyciel").selectOption("Marta Poranek");
  const reconnect = await disruptRequests(page, "/classification", "lost response");
  await save(page);
  await expect(page.getByText("Potwierdzenie zapisu mogło nie dotrzeć.")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog").getByRole("alert")).toHaveText(
    "Najpierw ponów tę samą operację, aby sprawdzić jej potwierdzenie.",
  );
  await reconnect();
  await page.getByRole("button", { name: "Sprawdź aktualną listę" }).click();
  await expect(list.getByText("Egzaminy klasyfikacyjne")).toHaveCount(1);

  await page.getByRole("button", { name: "Nowe zestawienie" }).click();
  await expect(page.getByLabel("Nazwa"), "the next form is empty").toBeEnabled();
  await expect(page.getByLabel("Nazwa")).toHaveValue("Klasyfikacja śródroczna");
  await page.getByLabel("Rodzaj").selectOption("Roczna");
  await expect(page.getByLabel("Nazwa")).toHaveValue("Klasyfikacja roczna");
  await page.getByLabel("Nauczyciel").selectOption("Marta Poranek");
  await save(page);
  await expect(page.getByRole("heading", { name: "Klasyfikacja roczna" })).toBeVisible();
  await expect(page.getByText(/^0 potwierdzonych z \d+ wpisów/)).toBeVisible();

  await page.getByRole("button", { name: "Skład i przydziały" }).click();
  await page.getByLabel("Przedmiot / obszar").fill("Fizyka");
  await page.getByLabel("Uzasadnienie").fill("Nowy podział na grupy.");
  await disruptRequests(page, /\/configuration$/, "lost response");
  await save(page);
  await page.getByRole("button", { name: "Sprawdź aktualną listę" }).click();
  await expect(page.getByRole("columnheader", { name: "Fizyka" })).toBeVisible();
  await page.getByRole("button", { name: "Wyloguj" }).click();
  await expect(page, "nothing is unsaved, so signing out asks no question").toHaveURL(
    /\/logowanie/,
  );
});

test("an unsaved final grade survives a change by the head", async ({ openAs, school }) => {
  const statement = enterOtherGrades(school);
  const page = await openAs("teacher", `/app/classification?open=${statement.id}`);
  await enterGrade(page, "4");
  await page.getByLabel("Opis / podstawa decyzji").fill("Poprawiony sprawdzian.");

  const title = "Klasyfikacja po korekcie";
  statementsIn(school.store).update(demoSchoolId, statement, { ...statement.data, title });
  await signalSchoolChange(page);
  await save(page);
  await expect(page.getByRole("alert")).toContainText("Ktoś zmienił ten wpis w międzyczasie.");
  await expect(page.getByLabel("Opis / podstawa decyzji")).toHaveValue("Poprawiony sprawdzian.");

  await page.getByRole("button", { name: "Anuluj" }).click();
  await expect(page.getByRole("heading", { name: title })).toBeVisible();
  await enterGrade(page, "4");
  await expect(page.getByLabel("Opis / podstawa decyzji")).toHaveValue("Poprawiony sprawdzian.");
  await save(page);
  await expect(page.getByText("Zmiana została zapisana.")).toBeVisible();
});

test("a statement with fourteen subjects fits a wide screen without scrolling", async ({
  openAs,
  school,
}) => {
  const statements = statementsIn(school.store);
  const teacherId = school.store.people.userByEmail(demoSchoolId, demoSignIn.email("teacher"))?.id;
  const statement = statements
    .list(demoSchoolId)
    .find(({ data }) => data.subjects.length === 14 && data.status === "REVIEW");
  if (!statement || !teacherId) throw new Error("The demo school has no such statement.");
  // Gives the teacher two subjects, so that their cells contain buttons.
  const subjects = statement.data.subjects.map((subject) =>
    ["Matematyka", "Zachowanie"].includes(subject.name) ? { ...subject, teacherId } : subject,
  );
  statements.update(demoSchoolId, statement, { ...statement.data, subjects, status: "DRAFT" });
  const page = await openAs("teacher", `/app/classification?open=${statement.id}`);
  await expect(page.getByRole("columnheader")).toHaveCount(15);
  const hiddenWidth = await page
    .locator(".sheet-scroll")
    .evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth);
  expect(hiddenWidth).toBe(0);
});
