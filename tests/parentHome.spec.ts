import {
  disruptRequests,
  expect,
  menu,
  phoneSize,
  press,
  signalSchoolChange,
  test,
} from "./school";

test("a parent switches between children on the dashboard, also after a failed load", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app");
  const dashboard = page.getByRole("region", { name: /^Pulpit rodzica: / });
  const childName = dashboard.getByRole("heading", { level: 1 });
  const antoni = dashboard.getByRole("button", { name: "Antoni" });
  await expect(childName).toHaveText("Alicja");
  await dashboard.getByRole("tab", { name: "Osiągnięcia" }).click();

  const endFailure = await disruptRequests(page, "/dashboard/parent", 500);
  await antoni.click();
  await expect(page.getByRole("alert")).toBeVisible();
  // The heading and the figures still show the same child.
  await expect(childName).toHaveText("Alicja");
  await endFailure();
  await antoni.click();
  await expect(childName).toHaveText("Antoni");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await expect(antoni).toHaveAttribute("aria-pressed", "true");
  await expect(dashboard.getByRole("tab", { name: "Podsumowanie" })).toHaveAttribute(
    "aria-selected",
    "true",
  );
  await expect(dashboard.getByText("Klasa 5a")).toBeVisible();

  const idea = dashboard.getByRole("status");
  await expect(idea).toHaveText("Pomysł 1 z 5");
  const steps = dashboard.getByRole("button", { name: "Pokaż instrukcję krok po kroku" });
  await steps.click();
  await expect(dashboard.getByText("Porozmawiajcie:")).toBeVisible();
  await dashboard.getByRole("button", { name: "Inny pomysł" }).click();
  await expect(idea).toHaveText("Pomysł 2 z 5");
  await expect(steps).toHaveAttribute("aria-expanded", "false");
  // When new data of the same child loads, the chosen idea stays visible.
  const reloaded = page.waitForResponse("**/dashboard/parent?*");
  await signalSchoolChange(page);
  await reloaded;
  await expect(idea).toHaveText("Pomysł 2 z 5");

  // A subject links to the child's grades in it. The address contains neither child nor subject.
  const subject = dashboard
    .getByRole("listitem")
    .filter({ hasText: "średnia" })
    .getByRole("link")
    .first();
  const name = await subject.innerText();
  await subject.click();
  await expect(page).toHaveURL(/\/app\/gradebook$/);
  await expect(page.getByLabel("Klasa").locator("option:checked")).toHaveText("5a");
  await expect(page.getByLabel("Przedmiot").locator("option:checked")).toHaveText(name);

  await page.goBack();
  await page.setViewportSize(phoneSize);
  await dashboard.getByRole("link", { name: "Oceny przewidywane" }).click();
  await expect(page.getByRole("button", { name: "Zapoznałem się" }).first()).toBeInViewport();
});

test("a parent chooses another child after Firefox has translated the page", async ({ openAs }) => {
  const page = await openAs("parent", "/app");
  const childName = page.getByRole("heading", { level: 1 });
  await expect(childName).toHaveText("Alicja");
  // Like that translation, this joins neighbouring texts: all but the first are removed.
  await page.evaluate(() => document.body.normalize());
  await page.getByRole("button", { name: "Antoni" }).click();
  await expect(childName).toHaveText("Antoni");
});

test("other screens open with the child that the parent selected last", async ({ openAs }) => {
  const page = await openAs("parent", "/app");
  const filter = page.getByLabel("Filtr ucznia").locator("option:checked");
  const bootstrapReloaded = page.waitForResponse("**/bootstrap");
  await page.getByRole("button", { name: "Antoni" }).click();
  await bootstrapReloaded;

  await menu(page).getByRole("link", { name: "Frekwencja" }).click();
  await expect(filter).toHaveText("Antoni Skowronek");
  await expect(page, "the address does not contain the child").toHaveURL(/\/app\/attendance$/);
  await menu(page).getByRole("link", { name: "Plan tygodnia" }).click();
  await expect(
    page.getByLabel("Klasa").locator("option:checked"),
    "a parent must not miss the other child's test",
  ).toHaveText("Wszystkie moje klasy");
  await menu(page).getByRole("link", { name: "Velta AI" }).click();
  await press(page, "Poćwiczmy razem");
  const child = page.getByLabel("Dziecko").locator("option:checked");
  await expect(child).toHaveText("Antoni Skowronek");

  await page.goto("/app");
  await expect(page.getByRole("heading", { level: 1 })).toHaveText("Antoni");
  await page.setViewportSize(phoneSize);
  await page.getByRole("link", { name: "Dziecko" }).click();
  await expect(filter).toHaveText("Antoni Skowronek");

  await page.goto("/app");
  const bootstrapReloadedAgain = page.waitForResponse("**/bootstrap");
  await page.getByRole("button", { name: "Alicja" }).click();
  await bootstrapReloadedAgain;
  await page.setViewportSize({ width: 1440, height: 900 });
  await menu(page).getByRole("link", { name: "Dziennik ocen" }).click();
  await expect(page.getByLabel("Klasa").locator("option:checked")).toHaveText("7b");
});

test("a parent can use the dashboard's tabs by keyboard", async ({ openAs }) => {
  const page = await openAs("parent", "/app");
  await page.getByRole("button", { name: "Zobacz wszystkie" }).press("Enter");
  await expect(page.getByRole("tabpanel", { name: "Osiągnięcia" })).toBeVisible();
  await expect(page.getByRole("tab", { name: "Osiągnięcia" })).toBeFocused();
  await expect(page.getByRole("tab", { name: "Osiągnięcia" })).toBeInViewport();
  await page.keyboard.press("Home");
  for (const [key, name] of [
    ["ArrowLeft", "Osiągnięcia"],
    ["ArrowRight", "Podsumowanie"],
    ["End", "Osiągnięcia"],
    ["Home", "Podsumowanie"],
    ["ArrowRight", "Aktywność"],
  ] as const) {
    await page.keyboard.press(key);
    await expect(page.getByRole("tab", { name })).toBeFocused();
    await expect(page.getByRole("tabpanel", { name })).toBeVisible();
  }
});

test("a parent without a linked child is told what to do, and a failed load can be retried", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  const endFailure = await disruptRequests(page, "/dashboard/parent", 500);
  await page.goto("/app");
  await expect(page.getByRole("alert")).toBeVisible();
  await endFailure();
  await page.route("**/api/v1/dashboard/parent", (route) =>
    route.fulfill({ json: { today: "2026-12-10" } }),
  );
  await page.getByRole("button", { name: "Spróbuj ponownie" }).click();
  await expect(page.getByRole("heading", { name: "Brak połączonego konta dziecka" })).toBeVisible();
  await expect(page.getByRole("link", { name: "Napisz do szkoły" })).toBeVisible();
});
