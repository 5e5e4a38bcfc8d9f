import type { Page } from "@playwright/test";
import type { Difficulty } from "../service/adventure/practice/exercise";
import { skills } from "../service/adventure/practice/skills/skills";
import { SeededRandom } from "../service/demo/seeded";
import { disruptRequests, expect, phoneSize, shownStatus, test } from "./school";

const difficulties: readonly Difficulty[] = [1, 2, 3, 4, 5];

/** Opens an exercise and returns its solution, which depends on the exercise's id. */
async function openExercise(page: Page, open: () => Promise<unknown>) {
  const started = page.waitForResponse(
    (response) => response.url().endsWith("/practice") && response.request().method() === "POST",
  );
  await open();
  const { id, question } = await (await started).json();
  const steps = skills
    .flatMap((skill) =>
      difficulties.map((difficulty) => skill.make(new SeededRandom(id), difficulty)),
    )
    .find(([first]) => first.question === question);
  if (!steps) throw new Error(`No skill has the question "${question}".`);
  return { id: String(id), steps };
}

test("a pupil solves an exercise with a hint on a phone with a bad connection", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/messages");
  await page.setViewportSize(phoneSize);
  const { id, steps } = await openExercise(page, () =>
    page.goto("/app/practice?skill=subtraction"),
  );
  const [start, middle, end] = steps;
  const dialog = page.getByRole("dialog", { name: "Odejmowanie" });
  const options = dialog.getByRole("group", { name: "Wybierz odpowiedź" }).getByRole("button");
  const answerField = dialog.getByLabel("Twoja odpowiedź");
  await expect(dialog.getByText("KROK 1 Z 3")).toBeVisible();
  await expect(page).toHaveURL(/practice$/);

  const endDisruption = await disruptRequests(page, `/practice/${id}/hint`, "unreachable");
  await dialog.getByRole("button", { name: "Poproszę o wskazówkę" }).click();
  await expect(dialog.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await endDisruption();
  await dialog.getByRole("button", { name: "Poproszę o wskazówkę" }).click();
  await expect(shownStatus(dialog)).toHaveText(start.hint);
  await expect(dialog.getByRole("alert")).toHaveCount(0);
  const rightIndex = start.answer - 1;
  await options.nth((rightIndex + 1) % 3).click();
  await expect(shownStatus(dialog)).toHaveText(`Spróbuj jeszcze raz. ${start.hint}`);
  await options.nth(rightIndex).click();

  // The server counts the answer, but its response is lost. Trying again must not count as a
  // mistake.
  await expect(answerField).toBeFocused();
  await answerField.fill("0.5");
  await answerField.press("Enter");
  await expect(dialog.getByText("Wpisz liczbę całkowitą.")).toBeVisible();
  const reconnect = await disruptRequests(page, `/practice/${id}/answer`, "lost response");
  await answerField.fill(String(middle.answer));
  await answerField.press("Enter");
  await expect(dialog.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await reconnect();
  await answerField.press("Enter");
  await expect(dialog.getByText("KROK 3 Z 3")).toBeVisible();
  await expect(dialog.getByRole("alert")).toHaveCount(0);
  await answerField.fill(String(end.answer));
  await answerField.press("Enter");
  await dialog.getByRole("button", { name: "Zapisano · wróć do ścieżki" }).click();

  const card = page.getByRole("listitem").filter({ hasText: "Odejmowanie" });
  await expect(card.getByTitle(/^Wskazówki/).last()).toHaveAttribute(
    "title",
    "Wskazówki: 1, błędne próby: 1",
  );
});

test("an exercise continues where the pupil left it, and an invalid address starts none", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/practice?skill=Sub2");
  const card = page.getByRole("listitem").filter({ hasText: "Mnożenie" });
  const begin = () => card.getByRole("button", { name: "Poćwicz" }).click();
  const { id, steps } = await openExercise(page, begin);
  await expect(page).toHaveURL(/skill=Sub2$/);
  const dialog = page.getByRole("dialog", { name: "Mnożenie" });
  await dialog.getByRole("button", { name: steps[0].options?.[steps[0].answer - 1] }).click();
  await expect(dialog.getByText("KROK 2 Z 3")).toBeVisible();
  const endDisruption = await disruptRequests(page, `/practice/${id}/hint`, "lost request");
  await dialog.getByRole("button", { name: "Poproszę o wskazówkę" }).click();
  await page.keyboard.press("Escape");
  await expect(dialog).toHaveCount(0);
  await begin();
  await expect(dialog.getByText("KROK 2 Z 3")).toBeVisible();
  // An error of a closed exercise must not appear in the open one.
  await Promise.all([page.waitForEvent("requestfailed"), endDisruption()]);
  await dialog.getByLabel("Twoja odpowiedź").fill("1");
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("a parent sees each child's progress, never mixed up by late responses", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/practice");
  const child = page.getByLabel("Uczeń");
  const counts = page.getByText(/^\d+ ćwiczeń · \d+ bez podpowiedzi$/);
  await expect(counts.first()).toBeVisible();
  const firstChildCounts = (await counts.allTextContents()).join();
  await page.getByText("10 minut razem bez ekranu").first().click();
  await expect(page.getByText("Na zakupach zgadujcie")).toBeVisible();
  await expect(page.getByRole("button", { name: "Poćwicz" })).toHaveCount(0);

  // The response for the second child arrives after the user has chosen the first one again.
  const names = await child.getByRole("option").allTextContents();
  expect(names[0]).toBe("Wybierz ucznia");
  await child.selectOption({ index: 2 });
  await expect(counts.first()).toBeVisible();
  expect((await counts.allTextContents()).join()).not.toBe(firstChildCounts);
  const release = await disruptRequests(page, "/practice", "delayed request");
  await child.selectOption({ index: 1 });
  await child.selectOption({ index: 2 });
  await child.selectOption({ index: 1 });
  await release();
  await expect(counts.first()).toBeVisible();
  expect((await counts.allTextContents()).join()).toBe(firstChildCounts);
});
