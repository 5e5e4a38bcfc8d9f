import { expect, test } from "./school";

test("a counsellor's start screen shows absences, and recovers from a failed load", async ({
  openAs,
}) => {
  const counsellor = await openAs("counselor", "/app");
  await expect(counsellor.getByRole("heading", { name: "Dzień dobry, Lidia" })).toBeVisible();
  const absences = counsellor.locator("section", { hasText: "Frekwencja i usprawiedliwienia" });
  await expect(absences.getByRole("listitem")).toHaveCount(6);

  const overview = "**/api/v1/school/overview";
  await counsellor.route(overview, (route) => route.fulfill({ status: 500, json: {} }));
  await counsellor.getByRole("button", { name: "Odśwież" }).click();
  await expect(counsellor.getByRole("alert")).toBeVisible();
  await expect(absences).toHaveCount(0);
  await expect(counsellor.getByText("—")).toHaveCount(4);
  await counsellor.unroute(overview);
  await counsellor.route(overview, (route) => route.fulfill({ json: { generatedAt: "" } }));
  await counsellor.getByRole("button", { name: "Odśwież" }).click();
  await expect(counsellor.getByText("Spokojny plan")).toBeVisible();
  await counsellor.unroute(overview);
  await counsellor.getByRole("button", { name: "Odśwież" }).click();
  await expect(absences).toBeVisible();
  await expect(counsellor.getByRole("alert")).toHaveCount(0);
});

test("a start screen that was left open overnight loads the new day", async ({
  browser,
  signIn,
}) => {
  for (const [person, path] of [
    ["student", "/school/home"],
    ["counselor", "/school/overview"],
    ["director", "/dashboard/director"],
    ["instructor", "/dashboard/instructor"],
  ] as const) {
    const page = await browser.newPage();
    await signIn(page, person);
    // The live stream would also reload the data when it reconnects.
    await page.route("**/api/v1/live", (route) => route.abort());
    await page.clock.install();
    await page.goto("/app");
    await expect(page.getByRole("heading", { level: 1 })).toBeVisible();
    await page.waitForLoadState("networkidle");
    const reload = page.waitForRequest(`**/api/v1${path}`, { timeout: 5000 });
    await page.clock.fastForward("24:00:00");
    await reload;
    await page.context().close();
  }
});

test("a start screen requests its data only once", async ({ openAs, school }) => {
  // A change of school data, such as the end of an exam, may reload the screen during the test.
  let changeCount = 0;
  const unlisten = school.hub.listen(() => {
    changeCount++;
  });
  for (const [person, content, paths] of [
    ["student", ".home-grid", ["/school/home", "/school/overview"]],
    ["parent", ".parent-home [role=tabpanel]", ["/dashboard/parent"]],
    ["teacher", ".day-plan", ["/dashboard/teacher"]],
    ["director", ".director-sheet", ["/dashboard/director"]],
    ["instructor", ".instructor-greeting", ["/dashboard/instructor"]],
  ] as const) {
    const page = await openAs(person, "/app");
    await expect(page.locator(content).first()).toBeVisible();
    await expect(page.getByText("Na bieżąco")).toBeVisible();
    const requestedPaths = await page.evaluate(() =>
      performance.getEntriesByType("resource").map(({ name }) => new URL(name).pathname),
    );
    for (const path of paths) {
      const count = requestedPaths.filter((requested) => requested === `/api/v1${path}`).length;
      expect(count).toBeGreaterThanOrEqual(1);
      expect(count).toBeLessThanOrEqual(1 + changeCount);
    }
  }
  unlisten();
});

test("a screen works with an incomplete response", async ({ browser, signIn }) => {
  const incompleteResponses = [
    ["parent", "/app", "/dashboard/parent", { child: { first: "Ola" }, week: { subjects: [{}] } }],
    ["student", "/app", "/school/home", { path: [null, { title: "Ola" }] }],
    ["instructor", "/app", "/dashboard/instructor", { sessions: [{ title: "Ola" }] }],
    ["counselor", "/app", "/school/overview", { assignments: [{ data: { title: "Ola" } }] }],
    ["teacher", "/app/reports", "/practice/overview", { classes: [{ name: "Ola" }] }],
    ["parent", "/app/progress", "/school/student-progress/", { student: { name: "Ola" } }],
  ] as const;
  await Promise.all(
    incompleteResponses.map(async ([person, path, request, response]) => {
      const page = await browser.newPage();
      await signIn(page, person);
      const isRequested = (url: URL) => url.pathname.startsWith(`/api/v1${request}`);
      await page.route(isRequested, (route) => route.fulfill({ json: response }));
      await page.goto(path);
      await expect(page.getByRole("main").getByText("Ola").first()).toBeVisible();
      await page.context().close();
    }),
  );
});
