import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { classIdOf, demoSchoolId } from "../service/demo/ids";
import { addDays, warsawToday, weekStart } from "../src/core/time/dates";
import { startPhone } from "./phone";
import {
  disablePrintDialog,
  disruptRequests,
  expect,
  hideClasses,
  phoneSize,
  test,
} from "./school";

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).click();

test("a teacher searches for a topic, prints its lesson plan, sets homework and schedules the lesson", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", "/en/app/lekcje");
  await page.getByLabel("Search for a topic").pressSequentially("ułamki");
  await press(page, "Open the topic: A fraction is an equal part of a whole");
  await expect(page.getByRole("heading", { level: 2, name: /^A fraction/ })).toBeFocused();
  await page.getByLabel("Kind of lesson").selectOption("Practice");

  await test.step("the printed lesson plan is always in Polish", async () => {
    await disablePrintDialog(page);
    await press(page, "Print the lesson plan");
    const printout = page.locator(".vsdoc-printing > .vsdoc-print-root");
    await expect(printout.getByRole("heading", { level: 1, includeHidden: true })).toHaveText(
      "Ułamek to równa część całości · Ćwiczenia",
    );
    await expect(printout).toContainText("Ćwiczymy · 20 min");
    await page.evaluate(() => dispatchEvent(new Event("afterprint")));
  });

  await page.getByLabel("Language").selectOption("pl");
  await test.step("homework is set once even if the response is lost", async () => {
    await page.goto(`/app/lekcje?classId=${classIdOf("5a")}&topic=mat-ulamki`);
    await press(page, "Zadaj pracę domową, poziom Standard");
    const dialog = page.getByRole("dialog", { name: "Zadaj pracę domową" });
    await expect(dialog.getByLabel("Polecenie dla uczniów")).toHaveValue(/^Do kina idzie/);
    await dialog.getByLabel("Klasa").selectOption("4a · poziom 4");
    await dialog.getByLabel("Tytuł").fill("Ułamki w kinie");
    const endDisruption = await disruptRequests(
      page,
      "/assessment/library/topics/mat-ulamki/homework",
      "lost response",
    );
    const send = dialog.getByRole("button", { name: "Zadaj pracę domową" });
    await send.click();
    await expect(dialog.getByRole("alert")).toContainText("nie zostanie utworzona dwa razy");
    await endDisruption();
    // The server has saved the homework, so 4a comes first in the list now.
    await page.goto("/app/lekcje?topic=mat-ulamki");
    await press(page, "Zadaj pracę domową, poziom Standard");
    await expect(dialog.getByLabel("Tytuł")).toHaveValue("Ułamki w kinie");
    await send.click();
    await expect(dialog.getByText(/została zadana klasie 4a z terminem/)).toBeVisible();
    await dialog.getByRole("button", { name: "Zamknij" }).last().click();
    const homework = school.store.records
      .list(demoSchoolId, "assignments")
      .filter(({ data }) => data.title === "Ułamki w kinie");
    expect(homework).toHaveLength(1);
  });

  await test.step("if the time is taken, the error suggests a free day", async () => {
    const monday = addDays(weekStart(warsawToday()), 77);
    await press(page, "Zaplanuj w dzienniku");
    const dialog = page.getByRole("dialog", { name: "Zaplanuj w dzienniku" });
    await dialog.getByLabel("Data lekcji").fill(monday);
    await press(page, "Zapisz lekcję");
    await dialog.getByRole("button", { name: "Zamknij" }).last().click();

    await press(page, "Zaplanuj w dzienniku");
    await dialog.getByLabel("Data lekcji").fill(monday);
    await dialog.getByLabel("Do", { exact: true }).fill("08:30");
    await press(page, "Zapisz lekcję");
    await expect(dialog.getByRole("alert")).toContainText("Ta sama godzina jest wolna");
    await dialog.getByLabel("Od", { exact: true }).fill("17:00");
    await dialog.getByLabel("Do", { exact: true }).fill("17:45");
    await press(page, "Zapisz lekcję");
    await dialog.getByRole("link", { name: "Otwórz lekcję" }).click();
    const lesson = page.getByRole("dialog", { name: "Ułamek to równa część całości" });
    await lesson.getByRole("link", { name: "Scenariusz lekcji" }).click();
    await expect(page.getByRole("heading", { level: 2, name: /^Ułamek/ })).toBeFocused();
  });
});

test("unsent homework and lessons come back only for the same class", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/lekcje");
  const openTopic = (className: string) =>
    page.goto(`/app/lekcje?classId=${classIdOf(className)}&topic=mat-ulamki`);
  const dialog = page.getByRole("dialog");
  const [homework, lesson] = ["Zadaj pracę domową, poziom Standard", "Zaplanuj w dzienniku"];
  const unsentText = { [homework]: "Tytuł", [lesson]: "Sala" };
  for (const [action, field] of Object.entries(unsentText)) {
    await openTopic("5a");
    await press(page, action);
    await expect(dialog.getByLabel("Klasa")).toHaveValue(classIdOf("5a"));
    await dialog.getByLabel(field).fill("Ułamki w kinie");
    await openTopic("7b");
    await press(page, action);
    await expect(dialog.getByLabel("Klasa"), action).toHaveValue(classIdOf("7b"));
    await expect(dialog.getByLabel(field)).not.toHaveValue("Ułamki w kinie");
    await openTopic("5a");
    await press(page, action);
    await expect(dialog.getByLabel(field)).toHaveValue("Ułamki w kinie");
  }
});

test("homework written without a class comes back for the first class", async ({
  openAs,
  school,
}) => {
  const page = await openAs("own_teacher", "/app");
  await hideClasses(page);
  await page.goto("/app/lekcje?topic=mat-ulamki");
  await press(page, "Zadaj pracę domową, poziom Standard");
  await page.getByLabel("Tytuł").fill("Ułamki w kinie");
  await page.getByRole("link", { name: "Najpierw utwórz klasę lub grupę" }).click();
  await expect(page.getByRole("heading", { name: "Grupy nauki" })).toBeVisible();

  await page.unroute("**/bootstrap");
  const [classId = ""] = school.store.people
    .classesOf(school.userOf("own_teacher").schoolId)
    .map(({ id }) => id);
  await page.goto(`/app/lekcje?${new URLSearchParams({ classId, topic: "mat-ulamki" })}`);
  await press(page, "Zadaj pracę domową, poziom Standard");
  await expect(page.getByLabel("Tytuł")).toHaveValue("Ułamki w kinie");
  await expect(page.getByRole("dialog").getByLabel("Klasa")).toHaveValue(classId);
});

test("on a phone the user goes from a subject to a topic and back to the same place", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/lekcje");
  await page.setViewportSize(phoneSize);
  await press(page, /^Matematyka \d+ tematów/);
  const topics = page.getByRole("heading", { name: "Tematy · Matematyka" });
  await expect(topics).toBeInViewport();
  await expect(topics).toBeFocused();

  const topic = page.getByRole("button", { name: "Otwórz temat: Pitagoras" });
  await topic.click();
  await expect(page.getByRole("heading", { name: /^Pitagoras/, level: 2 })).toBeInViewport();
  await press(page, "Wróć do listy tematów");
  await expect(topic).toBeFocused();
  await expect(topic).toBeInViewport();
});

test("a teacher selects topics from several searches and orders them in an outline", async ({
  openAs,
}) => {
  const query = new URLSearchParams({ classId: classIdOf("5a"), subject: "Matematyka" });
  const page = await openAs("teacher", `/app/lekcje?${query}`);
  const search = page.getByLabel("Szukaj tematu");
  const selectTopic = (title: string) => page.getByLabel(`Wybierz temat: ${title}`).check();
  await selectTopic("Ankieta o śnie: dane na diagramie");
  await press(page, /^Język polski \d+ tematów/);
  await press(page, /^Matematyka \d+ tematów/);
  await expect(
    page.getByText("0 · Wybrane tematy"),
    "selecting another subject clears the selected topics",
  ).toBeInViewport();
  await selectTopic("Kąt to obrót: od drzwi do kątomierza");
  await search.fill("ułamki");
  await expect(page.getByText("2 tematy", { exact: true })).toBeVisible();
  await selectTopic("Przecinek ma znaczenie");
  await selectTopic("Ułamek to równa część całości");
  await press(page, "Utwórz rozkład");

  const dialog = page.getByRole("dialog", { name: "Rozkład z wybranych tematów" });
  await expect(dialog.getByLabel("Planowane godziny")).toHaveValue("3");
  await dialog.getByRole("button", { name: "Przenieś wyżej: Ułamek" }).press("Enter");
  await dialog.getByRole("button", { name: "Przenieś wyżej: Ułamek" }).press("Enter");
  await expect(dialog.getByRole("button", { name: "Przenieś niżej: Ułamek" })).toBeFocused();
  await press(page, "Zapisz rozkład");
  await dialog.getByRole("link", { name: "Otwórz rozkład" }).click();

  const outline = page.getByRole("dialog", { name: "Rozkład · Matematyka" });
  await expect(outline.getByRole("listitem")).toHaveText([
    "Ułamek to równa część całości",
    "Kąt to obrót: od drzwi do kątomierza",
    "Przecinek ma znaczenie",
  ]);
  await outline.getByRole("link", { name: "Przecinek ma znaczenie" }).click();
  await expect(
    page.getByRole("heading", { name: "Przecinek ma znaczenie", level: 2 }),
  ).toBeFocused();
});

test("the topics for a class can be downloaded as a CSV file", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/lekcje?grade=5");
  const download = page.waitForEvent("download");
  await press(page, "Pobierz zakres pakietu");
  const file = await download;
  expect(file.suggestedFilename()).toBe("pakiety-klasa-5.csv");
  expect(await readFile(await file.path(), "utf8")).toMatch(
    /^\uFEFF"Klasa";"Przedmiot";.*\r\n"5";/,
  );
});

test("the phone app shares a lesson plan instead of printing it", async ({ page, school }) => {
  // On this fake phone, sharing fails with the error "No app".
  const phone = await startPhone(page, school, { share: "No app" });
  await phone.signIn("teacher");
  await page.goto("/app/lekcje?topic=mat-ulamki");
  await press(page, "Zapisz scenariusz");
  await expect(page.getByText("Nie udało się przygotować wydruku.")).toBeVisible();
  expect(await phone.calls()).toContain("writeFile");
});

test("a teacher without a class is told to ask the head", async ({ page, signIn }) => {
  await signIn(page, "teacher");
  await page.route("**/api/v1/bootstrap", async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), classes: [] } });
  });
  await page.goto("/app/lekcje?topic=mat-ulamki");
  await press(page, "Zaplanuj w dzienniku");
  await expect(page.getByRole("alert")).toContainText("Poproś dyrekcję");
  await page.goto("/app/questionbank?open=mat-ulamki-1");
  await expect(page.getByLabel("Klasa, dla której")).toHaveText("Nic do wyboru");
  await expect(page.getByRole("button", { name: "Użyj i edytuj w mojej klasie" })).toBeDisabled();

  // A topic that was typed before there was a class must not block the form afterwards.
  await page.goto("/app/ai");
  await page.getByLabel("Rozdział, temat i Twoje wskazówki").fill("Ułamki zwykłe");
  await page.unrouteAll();
  await page.reload();
  await expect(page.getByRole("button", { name: "Przygotuj kompletny pakiet" })).toBeEnabled();
});
