import { demoId } from "../service/demo/seeded";
import { disruptRequests, expect, phoneSize, test } from "./school";

// A pupil can hand in a quiz only once.
test.use({ ownSchool: true });

const quizPath = (title: string) => `/quiz/${demoId(`materials:${title}`)}`;
const address = quizPath("Dodawanie ułamków: szybki quiz");

test("a pupil loses the connection on a phone and submits the quiz once", async ({ openAs }) => {
  const page = await openAs("student", `/app${address}`);
  await page.setViewportSize(phoneSize);
  const handIn = page.getByRole("button", { name: "Oddaj quiz" });
  const choose = (option: string) =>
    page.getByRole("main").getByText(option, { exact: true }).click();
  for (const option of ["5/6", "1 1/4", "12", "2/3 litra"]) await choose(option);

  await handIn.click();
  const last = page.getByRole("group", { name: "Pytanie 5 · 2 pkt" });
  await expect(last.getByText("Wybierz odpowiedź.")).toBeInViewport();
  await choose("1/10");

  await page.context().setOffline(true);
  await handIn.click();
  await expect(page.getByRole("alert")).toBeInViewport({ ratio: 1 });
  await page.context().setOffline(false);

  // The server scores the answers, but its response is lost.
  const reconnect = await disruptRequests(page, address, "lost response");
  await handIn.click();
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expect(page.getByRole("radio", { name: "5/6", exact: true })).toBeChecked();
  await reconnect();
  // The first submission counts, so this correct answer comes too late.
  await choose("1/2");
  await handIn.click();
  await expect(page.getByRole("heading", { name: "Zapisano Twoją pracę" })).toBeInViewport();
  await expect(page.getByText("8 / 10 punktów")).toBeVisible();
  await page.reload();
  await expect(page.getByText("8 / 10 punktów")).toBeVisible();
});

test("a pupil who leaves while the quiz is being submitted sees the result on return", async ({
  openAs,
}) => {
  const address = quizPath("Części zdania: fiszki do powtórki");
  const page = await openAs("student", `/app${address}`);
  for (const option of ["kot", "przydawką", "gdzie?"]) {
    await page.getByRole("main").getByText(option, { exact: true }).click();
  }
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**/api/v1${address}`, async (route) => {
    if (route.request().method() === "POST") await released;
    await route.continue();
  });
  await page.getByRole("button", { name: "Oddaj quiz" }).click();
  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await expect(page.getByRole("heading", { name: "Oceny", exact: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("button", { name: "Oddaję…" })).toBeDisabled();
  release();
  await expect(page.getByText("3 / 3 punktów")).toBeVisible();
});

test("a kept answer is not ticked for another text after the teacher has changed the options", async ({
  openAs,
}) => {
  const page = await openAs("student", `/app${address}`);
  const option = (name: string) => page.getByRole("radio", { name, exact: true });
  for (const text of ["5/6", "1 1/4"])
    await page.getByRole("main").getByText(text, { exact: true }).click();
  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await expect(page.getByRole("heading", { name: "Oceny", exact: true })).toBeVisible();

  // A server may keep the id of a changed question.
  await page.route(`**/api/v1${address}`, async (route) => {
    const response = await route.fetch();
    const quiz = await response.json();
    quiz.questions[0].options.reverse();
    await route.fulfill({ response, json: quiz });
  });
  await page.goBack();
  await expect(option("1 1/4")).toBeChecked();
  await expect(page.getByRole("group", { name: /^Pytanie 1 / }).locator(":checked")).toHaveCount(0);
});

test("a teacher sees a quiz without being able to submit it", async ({ openAs }) => {
  const page = await openAs("teacher", `/app${address}`);
  await expect(page.getByText("Ile to jest 3/4 + 1/2?")).toBeVisible();
  await expect(page.getByRole("button", { name: "Oddaj quiz" })).toHaveCount(0);

  await test.step("a very long word does not make the page wider than the screen", async () => {
    await page.setViewportSize(phoneSize);
    await page.route(`**/api/v1${address}`, async (route) => {
      const response = await route.fetch();
      await route.fulfill({
        response,
        json: { ...(await response.json()), title: "x".repeat(99) },
      });
    });
    await page.reload();
    await expect(page.getByRole("heading", { name: "xxx" })).toBeVisible();
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
  });
});
