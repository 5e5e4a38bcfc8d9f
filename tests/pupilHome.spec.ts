import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

// Homework that other tests set for the pupil would change the plan.
test.use({ ownSchool: true });

test("a pupil's start screen suggests the next step and counts finished ones", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  const day = page.getByRole("region", { name: "Mój dzień" });
  const plan = day.getByRole("listitem").filter({ hasText: " min" });
  await expect(day.getByRole("heading", { level: 1 })).toContainText("Cześć, Antoni!");
  // An exam that is open now comes before everything else.
  const exam = plan.first().getByRole("link", { name: /można pisać do/ });
  const title = await exam.locator("b").innerText();
  await expect(day.getByRole("status")).toContainText(`Zacznijmy od: ${title}. Dasz radę!`);
  const start = day.getByRole("link", { name: "Zaczynam" });
  await expect(start).toHaveAttribute("href", (await exam.getAttribute("href")) ?? "");

  // When school data changes, the screen reloads its data by itself.
  const practice = plan.filter({ hasText: "Powtórka do sprawdzianu" });
  const skill = (await practice.getByRole("link").getAttribute("href"))?.split("skill=")[1];
  const done = { missions: [], skills: [skill] };
  await page.route("**/dashboard/student", async (route) => {
    const response = await route.fetch();
    await route.fulfill({ json: { ...(await response.json()), todayDone: done } });
  });
  await signalSchoolChange(page);
  await expect(practice).toContainText("Zrobione!");
  await expect(day.getByRole("progressbar", { name: "Ukończone kroki planu" })).toHaveAttribute(
    "aria-valuenow",
    "1",
  );
});

test("a pupil's start screen works if some of its requests fail", async ({ page, signIn }) => {
  await signIn(page, "student");
  await disruptRequests(page, "/dashboard/student", 500);
  await page.goto("/app");
  await expect(page.getByText("Nie udało się wczytać postępów.")).toBeVisible();
  await expect(page.getByText("Poziom 3")).toBeVisible();
  await expect(page.getByRole("img", { name: /^Odznaka Odkrywca: zdobyta/ })).toBeVisible();
  await expect(page.getByRole("link", { name: "Zaczynam" })).toBeVisible();

  await disruptRequests(page, "/school/home", 500);
  await disruptRequests(page, "/school/overview", 500);
  await page.reload();
  await expect(page.getByText("Wybierz krainę na mapie i odkryj coś nowego!")).toBeVisible();
  await expect(page.getByText("Nie widać jeszcze planu")).toBeVisible();
  await expect(page.getByText("Świetna robota!")).toHaveCount(0);
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("the link to all badges leads to them, even if the page grows above them afterwards", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  await page.setViewportSize(phoneSize);
  await page.getByRole("link", { name: /^Wszystkie odznaki/ }).click();
  const badges = page.getByRole("heading", { name: "Odznaki za wysiłek, nie za ranking" });
  await expect(badges).toBeInViewport();
  // Older versions of Safari don't keep the visible part in place themselves.
  await page.addStyleTag({ content: "* { overflow-anchor: none }" });
  const grow = () =>
    page.locator("#odkrycia").evaluate((section) => {
      const part = document.createElement("div");
      part.style.height = "1000px";
      section.before(part);
    });
  await grow();
  await expect(badges).toBeInViewport();

  await page.mouse.wheel(0, -1);
  await grow();
  await expect(badges, "the user has scrolled").not.toBeInViewport();
});
