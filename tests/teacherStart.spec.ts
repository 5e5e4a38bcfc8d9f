import type { Page } from "@playwright/test";
import { warsawToday } from "../src/core/time/dates";
import { disruptRequests, expect, phoneSize, press, signalSchoolChange, test } from "./school";

test("a teacher filters the dashboard by class, and a failed load keeps the class that is shown", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app");
  const dashboard = page.getByRole("region", { name: "Pulpit nauczyciela" });
  await expect(dashboard.getByRole("heading", { level: 1 })).toContainText("Dzień dobry, Marta!");
  const scope = page.getByLabel("Zakres pulpitu");
  const cards = dashboard.getByTitle("Pokaż postępy tej klasy");
  const chart = page.getByLabel("Klasa na wykresie");
  await expect(cards).toHaveCount(3);
  await cards.filter({ hasText: "Klasa 7b" }).click();
  await expect(chart.locator("option:checked")).toHaveText("Klasa 7b");

  await scope.selectOption("Klasa 4a");
  await expect(cards).toHaveCount(1);
  await expect(chart.locator("option:checked")).toHaveText("Klasa 4a");

  // If loading fails, the select field shows the class that is still visible, not the one that was
  // chosen.
  const endFailure = await disruptRequests(page, "/dashboard/teacher", 500);
  await scope.selectOption("Wszystkie moje klasy");
  await expect(page.getByText("Serwer nie zwrócił poprawnej odpowiedzi.")).toBeVisible();
  await expect(scope.locator("option:checked")).toHaveText("Klasa 4a");
  await expect(cards).toHaveCount(1);
  await endFailure();
  await signalSchoolChange(page);
  await scope.selectOption("Wszystkie moje klasy");
  await expect(cards).toHaveCount(3);

  // A new assignment is for the class that the dashboard shows.
  await scope.selectOption("Klasa 4a");
  await expect(cards).toHaveCount(1);
  await page.getByRole("link", { name: "Wyślij zadanie" }).click();
  await press(page, "Dodaj zadanie");
  await expect(page.getByRole("dialog").getByLabel("Klasa").locator("option:checked")).toHaveText(
    "4a",
  );
});

test("the links of a warning open the right pupil", async ({ page, signIn }) => {
  const subject = "Muzyka";
  const reasons = [{ code: "AVERAGE_FAIL", subject, value: 1.5, threshold: 1.75 }];
  await page.route("**/at-risk", async (route) => {
    const report = await (await route.fetch()).json();
    for (const { atRisk } of report.classes) for (const pupil of atRisk) pupil.reasons = reasons;
    await route.fulfill({ json: report });
  });
  await page.route("**/bootstrap", async (route) => {
    const school = await (await route.fetch()).json();
    for (const { classIds } of school.students) classIds.unshift("a class of another teacher");
    await route.fulfill({ json: school });
  });
  await signIn(page, "teacher");
  await page.goto("/app");
  const pupil = page.locator(".at-risk-pupil").last();
  const name = await pupil.locator("b").innerText();
  const chosen = (label: string) =>
    page.getByLabel(label, { exact: true }).locator("option:checked");

  await pupil.getByRole("link", { name: "Frekwencja" }).click();
  await expect(chosen("Filtr ucznia")).toHaveText(name);
  await press(page, "Dodaj obecność");
  await expect(page.getByLabel("Uczeń", { exact: true }), "the pupil's class").toContainText(
    name.split(" ").reverse().join(" "),
  );
  await press(page, "Anuluj");
  await page.goBack();
  await pupil.getByRole("link", { name: "Napisz do rodzica" }).click();
  await expect(page).toHaveURL(/\/app\/messages$/);
  await page.goBack();

  await pupil.getByRole("link", { name: "Dziennik ocen" }).click();
  await expect(chosen("Przedmiot")).toHaveText(subject);
  await expect(page.getByRole("row").filter({ hasText: name })).toBeVisible();
  const shownClass = await chosen("Klasa").innerText();
  await page.getByRole("link", { name: "Wpisywanie i korekta ocen" }).click();
  await page.getByRole("button", { name: "Dodaj ocenę" }).click();
  await expect(chosen("Klasa")).toHaveText(shownClass);
  await expect(chosen("Przedmiot")).toHaveText(subject);
});

/**
 * Gives the teacher one lesson that lasts all day, whatever the school's calendar says. While
 * `today` returns nothing, the dashboard fails to load.
 */
async function teachAllDay(page: Page, today: () => string | undefined) {
  const dashboard = await (await page.request.get("/api/v1/dashboard/teacher")).json();
  const hours = { start: "00:00", end: "24:00" };
  const lesson = { id: "1", ...hours, subject: "WF", className: "4a", room: "12" };
  await page.route("**/dashboard/teacher", (route) => {
    const day = today();
    const plan = { day, isToday: true, lessons: [{ ...lesson, title: `${day}: podsumowanie` }] };
    return day ? route.fulfill({ json: { ...dashboard, today: day, plan } }) : route.abort();
  });
}

test("a teacher's start screen that was left open overnight shows the new day", async ({
  page,
  signIn,
}) => {
  await signIn(page, "teacher");
  await page.clock.install({ time: "2026-12-10T10:00:00Z" });
  let today: string | undefined = "2026-12-10";
  await teachAllDay(page, () => today);
  await page.goto("/app");
  const current = page.getByRole("listitem").filter({ hasText: "Trwa teraz" });
  await expect(current).toContainText("2026-12-10");

  today = undefined;
  await page.clock.fastForward("24:00:00");
  await expect(page.getByRole("heading", { name: "czwartek, 10 grudnia" })).toBeVisible();
  await expect(current).toBeHidden();
  today = "2026-12-11";
  await page.clock.fastForward("01:00");
  await expect(current).toContainText("2026-12-11");
});

test("on a phone each tab shows its own sections", async ({ page, signIn }) => {
  await page.setViewportSize(phoneSize);
  await signIn(page, "teacher");
  await page.goto("/app");
  const plan = page.getByRole("heading", { name: /Dziś w planie|Najbliższe lekcje/ });
  const classes = page.getByRole("heading", { name: "Moje klasy" });
  await expect(plan).toBeVisible();
  await expect(page.getByText("Sprawdzeni uczniowie")).toBeVisible();
  const position = await plan.boundingBox();
  expect(position?.y, "the lessons are near the top").toBeLessThan(2 * phoneSize.height);
  await expect(classes).toBeHidden();
  await page.getByRole("button", { name: "Klasy", exact: true }).click();
  await expect(classes).toBeVisible();
  await expect(plan).toBeHidden();
  await expect(page.getByRole("heading", { name: "Wczesne ostrzeżenia" })).toBeVisible();
});

test("on a phone a lesson shows its whole room and opens its attendance", async ({
  page,
  signIn,
}) => {
  await page.setViewportSize(phoneSize);
  await signIn(page, "teacher");
  await teachAllDay(page, () => warsawToday());
  await page.goto("/app");
  const lesson = page.getByRole("listitem").filter({ hasText: "Trwa teraz" });
  const room = lesson.getByText("sala 12");
  // Its button takes space from the lesson.
  await expect(page.getByRole("button", { name: "Otwórz asystenta AI" })).toBeVisible();
  const cutOff = await room.evaluate((element) => element.scrollWidth - element.clientWidth);
  expect(cutOff).toBe(0);
  await lesson.click();
  await expect(page).toHaveURL(/attendance-session\?lesson=1$/);
});

test("a failed load of the dashboard can be retried, and an incomplete response is still shown", async ({
  page,
  signIn,
}) => {
  await signIn(page, "teacher");
  const endFailure = await disruptRequests(page, "/dashboard/teacher", "unreachable");
  await page.goto("/app");
  await expect(page.getByRole("alert")).toHaveText(/Nie udało się połączyć/);
  await endFailure();
  await page.getByRole("button", { name: "Spróbuj ponownie" }).click();
  await expect(
    page.getByRole("heading", { name: "Ostatnio przygotowane materiały" }),
  ).toBeVisible();

  const incompleteResponse = {
    plan: { lessons: [{}] },
    classes: [{ pulse: {} }],
    materials: [{}],
    kpis: null,
  };
  await page.route("**/dashboard/teacher", (route) => route.fulfill({ json: incompleteResponse }));
  await signalSchoolChange(page);
  await expect(page.getByText("0 uczniów", { exact: true })).toBeVisible();
});

test("files can be downloaded, and a failed download shows an error", async ({ openAs }) => {
  const page = await openAs("teacher", "/app");
  const download = async (name: RegExp) => {
    const file = page.waitForEvent("download");
    await page.getByRole("button", { name }).first().click();
    return (await file).suggestedFilename();
  };
  expect(await download(/^Pobierz PDF: /)).toBe("VovazEzozer-material.pdf");
  expect(await download(/Raport postępów/)).toBe("VovazEzozer-raport.pdf");
  await expect(page.getByText("Raport PDF został pobrany.")).toBeVisible();
  await disruptRequests(page, "/export/report.pdf", "unreachable");
  await page.getByRole("button", { name: "Raport postępów" }).click();
  await expect(page.getByText(/Nie udało się połączyć/)).toBeVisible();
});
