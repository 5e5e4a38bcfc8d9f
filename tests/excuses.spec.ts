import type { Page } from "@playwright/test";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

/** Marks the demo parent's child as absent on this day. */
function newAbsence(school: LocalSchool, day: string) {
  const data = { lessonId: "", day, status: "Nieobecny", minutes: 0, note: "" };
  const createdAt = new Date().toISOString();
  newRecord(school, { kind: "attendance", studentId: demoSignIn.studentId, data, createdAt });
}

const absence = (page: Page, day: string) =>
  page.getByRole("listitem").filter({ hasText: day, has: page.locator(".absence") });

test("a parent's request to excuse an absence survives a lost response, and the form tutor accepts it", async ({
  openAs,
  school,
}) => {
  const day = "2026-11-03";
  const lastYear = "2026-06-03";
  newAbsence(school, day);
  newAbsence(school, lastYear);
  const earlier = { from: lastYear, to: lastYear, reason: "Gorączka" };
  newRecord(school, { kind: "excuses", status: "PENDING", data: earlier });
  const parent = await openAs("parent", "/app/excuses");
  await parent.setViewportSize(phoneSize);
  await expect(absence(parent, day)).toBeVisible();
  await expect(absence(parent, lastYear)).toHaveCount(0);
  await absence(parent, day).getByRole("button", { name: "Złóż wniosek" }).click();
  await expect(parent.getByLabel("Uzasadnienie")).toBeFocused();
  await parent.keyboard.type("Gorączka. Byliśmy u lekarza.");

  const reconnect = await disruptRequests(parent, "/records/excuses", "lost response");
  await parent.getByRole("button", { name: "Wyślij wniosek" }).click();
  await expect(parent.getByRole("dialog").getByRole("alert")).toBeVisible();
  await reconnect();
  await parent.getByRole("button", { name: "Ponów tę samą operację" }).click();
  await expect(parent.getByText("Wniosek przekazany do rozpatrzenia.")).toBeVisible();
  await expect(absence(parent, day)).toContainText("Oczekuje");

  const teacher = await openAs("teacher", "/app/excuses");
  const request = teacher.getByRole("listitem").filter({ hasText: `${day} — ${day}` });
  await expect(request).toHaveCount(1);
  await expect(teacher.getByText(lastYear), "too late to decide").toHaveCount(0);
  await request.getByRole("button", { name: "Rozpatrz wniosek" }).click();
  await teacher.getByLabel("Informacja dla rodzica").fill("Zdrowia!");
  await teacher.getByRole("button", { name: "Zatwierdź decyzję" }).click();
  await expect(teacher.getByText("Frekwencja została zaktualizowana.")).toBeVisible();

  await signalSchoolChange(parent);
  await expect(absence(parent, day)).toHaveCount(0);
  await expect(parent.getByText("Zdrowia!")).toBeVisible();
});

test("absences stay visible when the head prepares the next year", async ({ openAs, school }) => {
  newAbsence(school, "2026-11-06");
  const page = await openAs("parent", "/app");
  await page.route("**/bootstrap", async (route) => {
    const bootstrap = await (await route.fetch()).json();
    bootstrap.school.settings.year = "2027/2028";
    bootstrap.classes.push({ ...bootstrap.classes[0], id: "next", year: "2027/2028" });
    await route.fulfill({ json: bootstrap });
  });
  await page.goto("/app/excuses");
  await expect(page.getByText("Rok szkolny 2027/2028")).toBeVisible();
  await expect(absence(page, "2026-11-06")).toBeVisible();
});

test("the assistant's draft opens once, for the matching absence", async ({ openAs, school }) => {
  newAbsence(school, "2026-11-04");
  const page = await openAs("parent", "/app/excuses");
  await expect(absence(page, "2026-11-04")).toBeVisible();
  /** Saves a draft in the tab, as the assistant does, and opens the screen. */
  const openDraft = async (date: string) => {
    const draft = JSON.stringify({ date, reason: "Wizyta u dentysty." });
    await page.evaluate((text) => sessionStorage.setItem("vs_excuse_draft", text), draft);
    await page.getByRole("link", { name: "Usprawiedliwienia" }).click();
  };
  await openDraft("2026-10-31");
  const notFound = page.getByText("Nie znaleziono nieobecności z dnia 2026-10-31.");
  await expect(notFound).toBeVisible();
  await signalSchoolChange(page);
  await expect(notFound).toBeHidden();

  const endDisruption = await disruptRequests(page, "/records/attendance", 500);
  await openDraft("2026-11-04");
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(absence(page, "2026-11-04"), "the list stays").toBeVisible();
  await endDisruption();
  await signalSchoolChange(page);
  await expect(page.getByLabel("Uzasadnienie")).toHaveValue("Wizyta u dentysty.");
  await expect(page.getByLabel("Od", { exact: true })).toHaveValue("2026-11-04");
});
