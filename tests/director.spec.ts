import { disruptRequests, expect, signalSchoolChange, test } from "./school";

test("a head's dashboard stays visible after a failed reload, and its report can be downloaded", async ({
  openAs,
}) => {
  const head = await openAs("director", "/app");
  await expect(head.getByRole("heading", { name: "Panel Dyrektora", level: 1 })).toBeVisible();
  const report = head.locator("section", { hasText: "Raport miesięczny" });
  await expect(report.getByRole("listitem")).toHaveCount(5);

  for (const [area, countPattern] of [
    ["Zachowanie", /(\d+) uwag/],
    ["Frekwencja", /(\d+) nieobecno/],
  ] as const) {
    const areaRow = head.getByRole("row").filter({ hasText: area });
    const [, count] = (await areaRow.textContent())?.match(countPattern) ?? [];
    await areaRow.getByRole("link").first().click();
    await expect(head.getByLabel("Filtr klasy")).not.toHaveValue("");
    await expect(
      head.locator(".filter-count"),
      "the list has as many entries as the dashboard says",
    ).toHaveText(new RegExp(`^${count} wpis`));
    await head.goBack();
  }

  const teachers = head.locator("section", { hasText: "Aktywność nauczycieli" });
  await expect(teachers.getByRole("row")).toHaveCount(6);
  await teachers.getByRole("button", { name: "Pokaż wszystkich (10)" }).click();
  await expect(teachers.getByRole("row")).toHaveCount(11);

  const endFailure = await disruptRequests(head, "/dashboard/director", 500);
  await signalSchoolChange(head);
  await expect(head.getByRole("alert")).toBeVisible();
  await expect(teachers.getByRole("row")).toHaveCount(11);
  await endFailure();
  await head.getByRole("button", { name: "Odśwież dane panelu" }).click();
  await expect(head.getByRole("alert")).toHaveCount(0);

  // The login page of a hotel's Wi-Fi, which responds instead of the server.
  await head.route("**/export/report.pdf", (route) =>
    route.fulfill({ contentType: "text/html", body: "<h1>Wi-Fi</h1>" }),
  );
  await head.getByRole("button", { name: "Pobierz raport PDF" }).click();
  await expect(report.getByRole("alert")).toBeVisible();
  await head.unroute("**/export/report.pdf");

  const download = head.waitForEvent("download");
  await head.getByRole("button", { name: "Pobierz raport PDF" }).click();
  expect((await download).suggestedFilename()).toBe("VovazEzozer-raport.pdf");
});

test("early warnings are visible without scrolling, can be filtered by class and retried after a failure", async ({
  openAs,
}) => {
  const head = await openAs("director", "/app");
  await head.setViewportSize({ width: 1440, height: 900 });
  const warnings = head.getByRole("region", { name: "Wczesne ostrzeżenia w szkole" });
  await expect(warnings.getByText(/^Pilne wsparcie: /)).toBeInViewport();
  const endFailure = await disruptRequests(head, "/at-risk", 500);
  await warnings.getByLabel("Klasa", { exact: true }).selectOption("7b");
  await expect(warnings.getByRole("alert")).toBeVisible();
  await endFailure();
  await warnings.getByRole("button", { name: "Odśwież wczesne ostrzeżenia" }).click();
  await expect(warnings.getByText("Sprawdzeni uczniowie: 26")).toBeVisible();
});

test("thirty classes with warnings don't make the dashboard long, and missing data is shown as empty", async ({
  page,
  signIn,
}) => {
  await signIn(page, "director");
  await page.route("**/at-risk", async (route) => {
    const response = await (await route.fetch()).json();
    const [first] = response.classes.filter((entry: typeof response) => entry.atRisk.length);
    const classes = Array.from({ length: 30 }, (_, index) => ({ ...first, classId: `${index}` }));
    await route.fulfill({ json: { ...response, classes } });
  });
  const attention = [{ classId: "4a", className: "4a", area: "NEW", values: { warnings: 4 } }];
  await page.route("**/dashboard/director", (route) =>
    route.fulfill({
      json: { counts: { students: 78 }, classes: [{ name: "4a" }], attention },
    }),
  );
  await page.goto("/app");
  const warnings = page.getByRole("region", { name: "Wczesne ostrzeżenia w szkole" });
  await expect(warnings.getByRole("heading", { level: 3 })).toHaveCount(30);
  const box = await warnings.boundingBox();
  expect(box?.height).toBeLessThan(1000);
  await expect(page.getByText("Brak aktywności w modułach w ostatnich 30 dniach")).toBeVisible();
  await expect(page.getByText("4 uwagi w ostatnich 30 dniach")).toBeVisible();
  await expect(page.getByRole("main")).not.toContainText(/NaN|undefined|null/);

  await page.unroute("**/at-risk");
  await page.route("**/at-risk", (route) => route.fulfill({ json: {} }));
  await warnings.getByRole("button", { name: "Odśwież wczesne ostrzeżenia" }).click();
  await expect(warnings.getByText("Brak sygnałów zagrożenia")).toBeVisible();
});
