import { demoSignIn } from "../tools/localSchool";
import { settled } from "../tools/settled";
import { collectServerTexts, leftInPolish, recordPaints, renderedTexts } from "./leftInPolish";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, test } from "./school";
import { switchLanguage } from "./switchLanguage";

/** Files that only the English version needs. */
const englishTexts = /\/english[^/]*\.js$/;

test("an English address is English from the first paint on", async ({ page, signIn }) => {
  const serverTexts = collectServerTexts(page);
  const painted = await recordPaints(page);
  await page.route(englishTexts, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await signIn(page, "teacher");
  for (const address of ["/en/app/gradebook", "/en/odzyskaj"]) {
    await page.goto(address);
    await settled(page);
    const texts = await painted();
    expect(texts.length).toBeGreaterThan(5);
    expect(leftInPolish(texts, await serverTexts())).toEqual([]);
  }
});

test("data from the server is in English on a screen that opens in English", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  const serverTexts = collectServerTexts(page);
  await page.goto("/en/app");
  for (const name of ["Antoni", "Alicja"]) {
    await page.getByRole("button", { name }).click();
    await expect(page.getByRole("heading", { name, level: 1 })).toBeVisible();
    expect(leftInPolish(await renderedTexts(page), await serverTexts())).toEqual([]);
  }
  await page.getByRole("tab", { name: "Achievements" }).click();
  expect(leftInPolish(await renderedTexts(page), await serverTexts())).toEqual([]);
});

test("changing the language keeps input, focus and scroll position, and saved data stay Polish", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/lessons");
  await settled(page);
  const requestedUrls: string[] = [];
  page.on("request", (request) => requestedUrls.push(request.url()));

  const search = page.getByRole("searchbox");
  await search.fill("ułamki");
  await page.getByLabel("Język").focus();
  await page.getByLabel("Język").selectOption("en");
  await expect(page.getByRole("heading", { name: "Lesson log" })).toBeVisible();
  await expect(page.getByLabel("Language")).toBeFocused();
  await expect(search).toHaveValue("ułamki");

  await search.clear();
  await page.evaluate(() => scrollTo({ top: 300, behavior: "instant" }));
  await switchLanguage(page);
  expect(await page.evaluate(() => scrollY)).toBe(300);

  await page.getByRole("button", { name: "Dodaj lekcję" }).click();
  await page.getByLabel("Temat lekcji").fill("Oceny");
  await switchLanguage(page);
  const topic = page.getByLabel("Lesson topic");
  await expect(topic).toHaveValue("Oceny");
  await expect(topic).toBeFocused();
  expect(requestedUrls.filter((url) => url.includes("/api/"))).toEqual([]);

  await page.getByLabel("Subject").selectOption("Computing");
  const [request] = await Promise.all([
    page.waitForRequest(/\/records\/lessons$/),
    page.getByRole("button", { name: "Save entry" }).click(),
  ]);
  expect(request.postDataJSON().data).toMatchObject({ title: "Oceny", subject: "Informatyka" });
});

test("English users can search for the English words that they see", async ({ openAs }) => {
  const page = await openAs("teacher", "/en/app/grades");
  const search = page.getByLabel("Search entries");
  const rows = page.getByRole("row").filter({ hasText: /Music|Maths/ });
  await search.fill("music");
  await expect(rows.filter({ hasText: "Maths" })).toHaveCount(0);
  await expect(rows.first()).toBeVisible();

  await search.fill("no such thing");
  await expect(page.getByRole("heading", { name: "Nothing found: grades" })).toBeVisible();
  await page.getByRole("button", { name: "Clear and show everything" }).click();
  await expect(search).toHaveValue("");
  await expect(page.getByRole("row").nth(1)).toBeVisible();
});

test("the error of a field uses the field's English label", async ({ openAs }) => {
  const page = await openAs("teacher", "/en/app/planner");
  await page.getByRole("button", { name: "Add a lesson series" }).click();
  const end = page.getByLabel("To (90 days at most)");
  await page.getByLabel("Topic of the series").fill("Quiz");
  await page.getByLabel("Subject").selectOption("Matematyka");
  await end.fill("2099-12-01");
  await page.getByRole("button", { name: "Preview the series" }).click();
  await expect(end).toHaveAccessibleDescription("Please check: to (90 days at most).");
});

test("a pupil's text is never translated", async ({ openAs, school }) => {
  const assignment = newRecord(school, {
    kind: "assignments",
    data: {
      title: "Oceny",
      subject: "Matematyka",
      instructions: "Zadania",
      due: "2026-12-20",
      points: 10,
      materialId: "",
    },
  });
  newRecord(school, {
    kind: "submissions",
    studentId: demoSignIn.studentId,
    data: { assignmentId: assignment.id, answer: "Sprawdzian", attachmentId: "" },
  });
  const page = await openAs("teacher", "/en/app/submissions?q=Sprawdzian");
  await page.getByRole("row").filter({ hasText: "Sprawdzian" }).getByText("View").click();
  await expect(page.getByRole("dialog")).toContainText("Sprawdzian");
  await expect(page.getByRole("dialog")).toContainText("Oceny");
});

test("if the English texts can't be loaded offline, the page stays in Polish and retries", async ({
  page,
  context,
}) => {
  await page.clock.install();
  await page.goto("/odzyskaj");
  await page.getByLabel("E-mail").fill("anna@szkola.example");
  await context.setOffline(true);
  await page.getByLabel("Język").selectOption("en");
  await expect(page).toHaveURL("/en/odzyskaj");
  await expect(page.getByRole("button", { name: "Wyślij" })).toBeVisible();
  await context.setOffline(false);
  await page.clock.fastForward(10_000);
  await expect(page.getByRole("button", { name: "Send the link" })).toBeVisible();
  await expect(page.getByLabel("E-mail")).toHaveValue("anna@szkola.example");
});

test("while the English texts load, the page is usable in Polish", async ({ page }) => {
  const release = await disruptRequests(page, englishTexts, "delayed request");
  await page.goto("/en/odzyskaj");
  await page.getByLabel("E-mail").fill("anna@szkola.example");
  await release();
  await expect(page.getByRole("button", { name: "Send the link" })).toBeVisible();
  await expect(page.getByLabel("E-mail")).toHaveValue("anna@szkola.example");
});

test("an error that arrived in Polish is translated when the language changes", async ({
  page,
}) => {
  await page.goto("/logowanie");
  await page.getByLabel("Kod szkoły lub konta").fill("DEMO");
  await page.getByLabel("E-mail").fill("anna@szkola.example");
  await page.getByLabel("Hasło").fill("nie-to-haslo-2026");
  await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
  await expect(page.getByRole("alert")).toHaveText("Nieprawidłowy kod szkoły, e-mail lub hasło.");
  await page.getByLabel("Język").selectOption("en");
  await expect(page.getByRole("alert")).toHaveText("Wrong school code, e-mail or password.");
});

test("a Polish page loads no English texts", async ({ page }) => {
  const requestedUrls: string[] = [];
  page.on("request", (request) => requestedUrls.push(request.url()));
  await page.goto("/logowanie");
  await settled(page);
  expect(requestedUrls.filter((url) => englishTexts.test(url))).toEqual([]);
});

test("a Polish word with several meanings gets the English word that fits the context", async ({
  openAs,
}) => {
  for (const [person, address, name] of [
    ["parent", "trips", "Needs your consent"],
    ["teacher", "trips", "Awaiting parents"],
    ["teacher", "wzory?kategoria=specjalisci", "Reports"],
  ] as const) {
    const page = await openAs(person, `/en/app/${address}`);
    await expect(page.getByRole("button", { name, exact: true })).toBeVisible();
  }
});
