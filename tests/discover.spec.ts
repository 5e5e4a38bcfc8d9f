import { demoSignIn } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, phoneSize, press, test } from "./school";

test("up to eight pinned modules appear on the discovery page", async ({ openAs }) => {
  const pedagogue = await openAs("pedagogue", "/app/centrum");
  const pinButton = (name: string) => pedagogue.getByRole("button", { name, exact: true });

  const endFailure = await disruptRequests(pedagogue, "/studio/preferences", 500);
  await pinButton("Przypnij Wiadomości").click();
  await expect(pedagogue.getByRole("alert")).toBeVisible();
  await expect(pinButton("Przypnij Wiadomości")).toBeVisible();
  await endFailure();

  const pins = [
    "Wiadomości",
    "Oceny",
    "Powiadomienia",
    "Mój profil",
    "Zadania",
    "Materiały",
    "Zgody",
    "Kalendarz",
  ];
  for (const title of pins) {
    await pinButton(`Przypnij ${title}`).click();
    await expect(pinButton(`Odepnij ${title}`)).toHaveAttribute("aria-pressed", "true");
  }
  await expect(pinButton("Przypnij Frekwencja")).toBeDisabled();
  await pinButton("Odepnij Wiadomości").click();
  await expect(pinButton("Przypnij Frekwencja")).toBeEnabled();

  await pedagogue.getByRole("button", { name: "Tylko przypięte" }).click();
  await expect(pedagogue.getByRole("listitem").getByRole("heading")).toHaveCount(7);
  await pedagogue.getByLabel("Znajdź moduł").fill("dzwonek");
  await expect(pedagogue.getByRole("listitem").getByRole("heading")).toHaveText("Powiadomienia");
  await pedagogue.getByLabel("Znajdź moduł").fill("nic takiego");
  await pedagogue.getByRole("button", { name: "Pokaż wszystkie możliwości" }).click();
  await expect(pinButton("Przypnij Frekwencja")).toBeVisible();

  // On a phone the filters open below the search field, which keeps its width.
  await pedagogue.setViewportSize(phoneSize);
  await press(pedagogue, "Filtry");
  const search = await pedagogue.getByLabel("Znajdź moduł").boundingBox();
  expect(search?.width).toBeGreaterThan(phoneSize.width / 2);

  await pedagogue.goto("/app/discover");
  const pinnedModules = pedagogue.getByRole("navigation", { name: "POD RĘKĄ" });
  await expect(pinnedModules.getByRole("link")).toHaveText(pins.slice(1));
  await pinnedModules.getByRole("link", { name: "Oceny" }).click();
  await expect(pedagogue).toHaveURL("/app/grades");
});

test("the discovery page distinguishes data that failed to load from missing data", async ({
  openAs,
}) => {
  const teacher = await openAs("teacher", "/app/messages");
  const endFailure = await disruptRequests(teacher, "/records/materials", 500);
  const endPlanFailure = await disruptRequests(teacher, "/planner", 500);
  await teacher.goto("/app/discover");
  await expect(teacher.getByRole("heading", { name: "Dzień dobry, Marta!" })).toBeVisible();
  const retry = teacher.getByRole("button", { name: "Spróbuj ponownie" });
  await expect(retry).toBeVisible();
  await expect(teacher.getByText("Materiały—")).toBeVisible();
  await endFailure();
  await endPlanFailure();
  await retry.click();
  await expect(retry).toHaveCount(0);
});

test.describe(() => {
  test.use({ ownSchool: true });

  test("long words don't make the discovery page wider than a phone", async ({
    openAs,
    school,
  }) => {
    const { people } = school.store;
    const pupil = people.user(demoSignIn.studentId);
    if (!pupil) throw new Error("The demo school has no pupil to sign in.");
    const name = "Konstantynopolitańczykowianeczka";
    people.saveUser({ ...pupil, name: `${name} Nowak` });
    const content = `https://szkola.example/${"zapisy-".repeat(20)}`;
    newRecord(school, { kind: "announcements", data: { title: "Zapisy", content } });

    const page = await openAs("student", "/app/messages");
    await page.setViewportSize(phoneSize);
    await page.goto("/app/discover");
    await expect(page.getByRole("heading", { name })).toBeVisible();
    await expect(page.getByText("https://szkola.example/")).toBeVisible();
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(phoneSize.width);
  });

  test("a teacher's latest assignments are sorted by creation, not by due date", async ({
    openAs,
    school,
  }) => {
    const data = { title: "Album roku", subject: "Plastyka", due: "2099-06-01", points: 5 };
    newRecord(school, { kind: "assignments", createdAt: "2099-01-01T08:00:00.000Z", data });
    const teacher = await openAs("teacher", "/app/discover");
    const card = teacher.locator(".discover-card", { hasText: "Ostatnie zadania" });
    await expect(card.getByRole("listitem").first()).toContainText("Album roku");
  });
});
