import type { Locator, Page } from "@playwright/test";
import { missions } from "../service/adventure/missions/missions";
import { disruptRequests, expect, phoneSize, shownStatus, test } from "./school";

// Other tests need missions that are not completed yet.
test.use({ ownSchool: true });

function findMission(id: string) {
  const mission = missions.find((mission) => mission.id === id);
  if (!mission) throw new Error(`There is no mission "${id}".`);
  return mission;
}

const stepsOf = (id: string) =>
  findMission(id).steps.map(({ right, options }) => ({
    right: options[right]?.[0] ?? "",
    wrong: options[(right + 1) % 3]?.[0] ?? "",
    hint: options[(right + 1) % 3]?.[1] ?? "",
  }));

const points = (page: Page) => page.getByText(/^\d+ XP$/).first();

test("a pupil completes a mission on a phone with a bad connection", async ({ openAs }) => {
  const page = await openAs("student", "/app/quests");
  await page.setViewportSize(phoneSize);
  const { xp } = findMission("ai-cactus");
  const before = Number.parseInt((await points(page).textContent()) ?? "", 10);
  await page.getByRole("button", { name: "Strefa AI" }).click();
  await expect(page.getByText("MISJE DLA KLASY 5")).toBeVisible();
  await page.getByRole("button", { name: "Kaktus woła o ratunek. Następna misja" }).click();

  const dialog = page.getByRole("dialog", { name: "Kaktus woła o ratunek" });
  const [first, ...others] = stepsOf("ai-cactus");
  await dialog.getByRole("button", { name: first?.wrong }).click();
  await expect(shownStatus(dialog)).toContainText(first?.hint ?? "");
  // The server counts the answer, but its response is lost.
  const reconnect = await disruptRequests(page, "/learning/ai-cactus/answer", "lost response");
  await dialog.getByRole("button", { name: first?.right }).click();
  await expect(dialog.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await reconnect();
  await dialog.getByRole("button", { name: first?.right }).click();
  await expect(dialog.getByText("Dobrze pomyślane!")).toBeVisible();
  await expect(dialog.getByRole("alert")).toHaveCount(0);

  for (const { right } of others) {
    await page.keyboard.press("Enter");
    await dialog.getByRole("button", { name: right }).click();
    await expect(dialog.getByText("Dobrze pomyślane!")).toBeVisible();
  }
  await expect(page.getByText(`Misja ukończona! +${xp} XP`)).toBeVisible();
  // Finishing the mission fails, but the pupil need not answer the questions again.
  const endFailure = await disruptRequests(page, "/learning/ai-cactus", 500);
  await dialog.getByRole("button", { name: "Zakończ misję" }).click();
  await expect(dialog.getByRole("alert")).toBeVisible();
  await endFailure();
  await dialog.getByRole("button", { name: "Zakończ misję" }).click();
  await dialog.getByRole("button", { name: "Wróć do mapy" }).click();
  await expect(points(page)).toHaveText(`${before + xp} XP`);
  await expect(page.getByRole("button", { name: "Strefa AI: 1 z 6" })).toBeVisible();
});

test("a late response affects only its own mission, and the answer still counts", async ({
  openAs,
}) => {
  const { id, title } = findMission("ai-cats");
  const page = await openAs("student", `/app/quests?mission=${id}`);
  const dialog = page.getByRole("dialog");
  for (const { right } of stepsOf(id).slice(0, 2)) {
    await dialog.getByRole("button", { name: right }).click();
    await dialog.getByRole("button", { name: "Następny krok" }).click();
  }
  await expect(dialog.getByText("Krok 3 z 3")).toBeVisible();

  const release = await disruptRequests(page, `/learning/${id}/answer`, "delayed request");
  await dialog.getByRole("button", { name: stepsOf(id)[2]?.right }).click();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Kraina Słów" }).click();
  await page.getByRole("button", { name: /Następna misja/ }).click();
  await expect(dialog).not.toHaveAccessibleName(title);
  await release();
  await expect(page.getByText("Misja ukończona!")).toBeVisible();
  await expect(dialog.getByText("Dobrze pomyślane!")).toHaveCount(0);
  await expect(dialog.getByRole("button", { name: /^A/ })).toBeEnabled();
});

test("the second click of a double click never activates the control that has just appeared", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/quests?world=Strefa%20AI");
  await page.setViewportSize(phoneSize);
  // Any press can count as the second of a double click, however long the test takes.
  await page.addStyleTag({
    content: ":root { --ignore-double-click: ignore-clicks 1ms 3600s backwards }",
  });
  const answers: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/answer")) answers.push(request.url());
  });
  const clickCentreOf = async (target: Locator) => {
    const { x, y, width, height } = (await target.boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    };
    await page.mouse.click(x + width / 2, y + height / 2);
  };

  const dialog = page.getByRole("dialog");
  await page.getByRole("button", { name: /Następna misja/ }).click();
  const [first] = stepsOf("ai-cactus");
  const right = dialog.getByRole("button", { name: first?.right });
  await expect(right).toBeVisible();
  // A click beside the dialog would close it.
  await page.mouse.click(5, 5);
  await clickCentreOf(dialog.getByRole("button", { name: first?.wrong }));
  await right.press("Enter");
  const next = dialog.getByRole("button", { name: "Następny krok" });
  await expect(next).toBeFocused();
  await clickCentreOf(next);
  // The answers are smaller now, so the bottom of the dialog is empty.
  await page.mouse.click(195, 835);
  await expect(dialog.getByText("Krok 1 z 3")).toBeVisible();
  expect(answers).toHaveLength(1);
});

test("the map can be used by keyboard without scrolling the page", async ({ openAs }) => {
  const page = await openAs("student", "/app/quests");
  const world = page.getByRole("button", { name: "Planeta Wiedzy" });
  await page.getByRole("button", { name: "Kraina Słów" }).focus();
  await page.keyboard.press("Tab");
  await expect(world).toBeFocused();
  const top = await page.evaluate(() => scrollY);
  await page.keyboard.press("Space");
  await expect(world).toHaveAttribute("aria-pressed", "true");
  await expect(page.getByRole("heading", { name: "Planeta Wiedzy" })).toBeVisible();
  expect(await page.evaluate(() => scrollY)).toBe(top);
});

test("a link opens a mission for a parent, once, with questions to talk about", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/messages");
  await page.goto("/app/quests?mission=safe-photo&world=Las%20Liczb");
  const dialog = page.getByRole("dialog");
  await expect(dialog.getByText("Pytanie do rozmowy z dzieckiem")).toBeVisible();
  await expect(dialog.getByText("Podgląd dla dorosłych.")).toBeVisible();
  await expect(dialog.getByRole("group").getByRole("button").first()).toBeDisabled();
  await expect(page).toHaveURL(/quests$/);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("heading", { name: "CyberMiasto" })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/messages$/);

  await page.goto("/app");
  await page.getByRole("button", { name: "Antoni" }).click();
  await page.getByRole("tab", { name: "Aktywność" }).click();
  await page.getByRole("link", { name: findMission("safe-sms-code").title }).click();
  await expect(dialog.getByText("Pytanie do rozmowy z dzieckiem")).toBeVisible();

  await page.goto("/app/quests?mission=../records/grades");
  await expect(page.getByRole("alert")).toContainText("Nie ma takiej misji.");
  await expect(dialog).toHaveCount(0);
});

test("a suspicious message is checked on the device and never sent", async ({ openAs }) => {
  const page = await openAs("student", "/app/safe");
  await page.getByRole("button", { name: "Hasła" }).click();
  await expect(page.getByRole("button", { name: "Pokaż pozostałe misje (1)" })).toBeVisible();

  const sent: string[] = [];
  page.on("request", (request) => sent.push(request.url()));
  const verdict = page.getByRole("status").filter({ has: page.getByRole("heading") });
  const message = page.getByLabel("Treść wiadomości");
  const check = page.getByRole("button", { name: "Sprawdź sygnały" });
  await message.fill("   ");
  await expect(check).toBeDisabled();
  await message.fill("Mamo, to mój nowy numer! Podaj szybko kod BLIK: hxxp://bank[.]pl");
  await check.click();
  await expect(verdict).toContainText("Silne sygnały oszustwa");
  await expect(verdict).toContainText("Pokaż wiadomość zaufanemu dorosłemu.");
  await message.press("End");
  await message.pressSequentially("!");
  await expect(verdict).toHaveCount(0);
  await page.getByRole("button", { name: "Wyczyść treść" }).click();
  await expect(message).toHaveValue("");
  expect(sent).toEqual([]);
});
