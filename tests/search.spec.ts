import { expect, test } from "./school";

const results = "ul.search-results > li";

test("the search finds features, pupils and records from anywhere, also with typing errors", async ({
  openAs,
}) => {
  const teacher = await openAs("teacher", "/app/messages");
  await expect(teacher.getByRole("button", { name: "Otwórz wyszukiwanie" })).toBeVisible();
  await teacher.keyboard.press("Control+K");
  const field = teacher.getByRole("searchbox", { name: "Szukaj w VovazEzozer" });
  await expect(field).toBeFocused();

  await field.fill("ocney");
  await expect(teacher.locator(results).first()).toContainText("Oceny");
  await field.fill("antnoi skowronek");
  await expect(teacher.locator(results).first()).toContainText("Antoni Skowronek");
  await field.fill("rozmowa dedala");
  await expect(teacher.locator(results).first()).toContainText("Rozmowa Dedala z Ikarem");
  await teacher.getByRole("button", { name: "Uczniowie" }).click();
  await expect(teacher.getByText("Brak pasujących wyników")).toBeVisible();
  await teacher.getByRole("button", { name: "Pokaż funkcje" }).click();
  await expect(field).toHaveValue("");

  await field.fill("zadania");
  await field.press("ArrowDown");
  await expect(teacher.locator(results).nth(1).getByRole("button")).toBeFocused();
  await teacher.keyboard.press("ArrowUp");
  await teacher.keyboard.press("ArrowUp");
  await expect(field).toBeFocused();
  await field.fill("frekwencja");
  await field.press("Enter");
  await expect(teacher).toHaveURL("/app/attendance");
  await expect(field).toHaveCount(0);
  await teacher.keyboard.press("Control+k");
  await teacher.keyboard.press("Control+k");
  await expect(field).toHaveCount(0);

  await teacher.keyboard.press("Control+k");
  await expect(field).toBeFocused();
  await teacher.goBack();
  await expect(teacher).toHaveURL("/app/messages");
  await expect(field).toHaveCount(0);
});

test("the search finds a feature by its English name", async ({ openAs }) => {
  const teacher = await openAs("teacher", "/en/app/szukaj?q=cover lessons");
  await expect(teacher.locator(results).first()).toContainText("Cover lessons");
});

test("the search works without results from the server, and reads the query from the address", async ({
  openAs,
}) => {
  const pupil = await openAs("student", "/app");
  await pupil.route("**/api/v1/search?*", (route) => route.abort());
  await pupil.goto("/app/szukaj?q=oceny");
  await expect(pupil.getByRole("alert")).toBeVisible();
  await expect(pupil.locator(results).first()).toContainText("Oceny");
  await expect(pupil.getByRole("heading", { name: "Wyszukiwanie" })).toBeVisible();
});

test("the focused result stays focused while results from the server arrive", async ({
  openAs,
}) => {
  const teacher = await openAs("teacher", "/app/lessons");
  const items = Array.from({ length: 30 }, (_, index) => ({
    id: `${index}`,
    title: `Wpis ${index}`,
    description: "",
    icon: "School",
    path: "/app/lessons",
    score: 130,
  }));
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await teacher.route("**/api/v1/search?*", async (route) => {
    await released;
    await route.fulfill({ json: { items, limited: false } });
  });
  await expect(teacher.getByRole("button", { name: "Otwórz wyszukiwanie" })).toBeVisible();
  await teacher.keyboard.press("Control+k");
  const first = teacher.locator(results).first();
  const firstWithoutQuery = await first.innerText();
  await teacher.getByRole("searchbox", { name: "Szukaj w VovazEzozer" }).fill("an");
  await expect(first, "the matching results are rendered").not.toHaveText(firstWithoutQuery, {
    useInnerText: true,
  });
  for (let step = 0; step < 5; step += 1) await teacher.keyboard.press("ArrowDown");
  const sixth = await teacher.locator(results).nth(5).innerText();
  release();
  await expect(first).toContainText("Wpis");
  await expect(teacher.locator(":focus")).toHaveText(sixth, { useInnerText: true });
});
