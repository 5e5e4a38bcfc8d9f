import type { Page } from "@playwright/test";
import { demoId } from "../service/demo/seeded";
import { disruptRequests, expect, menu, phoneSize, press, test, waitUntilLive } from "./school";

const notice = (page: Page) => page.locator(".toast");
const scrollPosition = (page: Page) => page.evaluate(() => scrollY);
const signOut = (page: Page) => page.getByRole("button", { name: "Wyloguj" }).click();

/** Saves a draft in the tab, as a screen does for its user. */
const saveDraft = (page: Page) =>
  page.evaluate(() => sessionStorage.setItem("vs_excuse_draft", '{"date":"2026-03-02"}'));
const savedDraft = (page: Page) => page.evaluate(() => sessionStorage.getItem("vs_excuse_draft"));

test("a new screen starts at its top, and Back restores the scroll position", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/grades");
  await expect(page.getByRole("heading", { level: 1, name: "Oceny" })).toBeVisible();
  await expect(page).toHaveTitle(/Oceny · VovazEzozer$/);
  // The list has loaded, which makes the page longer than the window.
  await expect(page.getByRole("contentinfo")).not.toBeInViewport();
  await page.getByRole("contentinfo").scrollIntoViewIfNeeded();
  const position = await scrollPosition(page);
  expect(position).toBeGreaterThan(0);

  await menu(page).getByRole("link", { name: "Dziennik lekcyjny" }).click();
  await expect(page.getByRole("heading", { level: 1, name: "Dziennik lekcyjny" })).toBeVisible();
  await expect(page).toHaveTitle(/Dziennik lekcyjny · VovazEzozer$/);
  await expect(page.getByRole("main")).toBeFocused();
  await expect(menu(page).locator("[aria-current=page]")).toHaveText("Dziennik lekcyjny");
  expect(await scrollPosition(page)).toBe(0);

  await page.goBack();
  await expect.poll(() => scrollPosition(page)).toBe(position);
});

test("Back restores the filters of each list, also after a reload", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/notes");
  const search = page.getByLabel("Szukaj wpisów");
  const view = page.getByLabel("Widok sprawdzianów");
  await search.fill("pochwała");
  await menu(page).getByRole("link", { name: "Sprawdziany online" }).click();
  await view.selectOption("Zakończone");
  await menu(page).getByRole("link", { name: "Plan tygodnia" }).click();
  await page.getByRole("button", { name: "Następny tydzień" }).click();

  await page.goBack();
  await expect(view).toHaveValue("over");
  await page.reload();
  await expect(view).toHaveValue("over");
  await page.goBack();
  await expect(search).toHaveValue("pochwała");
  await menu(page).getByRole("link", { name: "Sprawdziany online" }).click();
  await expect(view, "a new visit starts without filters").toHaveValue("all");
});

test("a double-click beside a dialog only closes it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  const link = await menu(page).getByRole("link", { name: "Dyżury" }).boundingBox();
  if (!link) throw new Error("The menu is not visible.");
  await press(page, "Dodaj zgłoszenie");
  const dialog = page.getByRole("dialog");
  // A dialog that has just opened ignores clicks, and this waits until it doesn't.
  await dialog.getByLabel("Temat").click();
  await page.mouse.click(link.x + 20, link.y + 20);
  await expect(dialog).toHaveCount(0);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await press(page, "Dodaj zgłoszenie");
  await expect(page).toHaveURL(/tickets/);

  // A dialog that an address has opened returns focus to nothing.
  await page.goto(`/app/tickets?open=${demoId("tickets:projektor")}`);
  await dialog.getByRole("heading").first().click();
  await page.mouse.click(link.x + 20, link.y + 20);
  await expect(dialog).toHaveCount(0);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.keyboard.press("Enter");
  await press(page, "Dodaj zgłoszenie");
  await expect(page).toHaveURL(/tickets/);
});

test("after scrolling, a quick click chooses the next entry, too", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/questionbank");
  await press(page, "Moje pytania");
  const question = (index: number) => page.getByRole("checkbox").nth(index);
  const top = async (index: number) => Math.round((await question(index).boundingBox())?.y ?? 0);
  await question(0).click();
  const place = await top(0);
  await page.mouse.wheel(0, (await top(1)) - place);
  await expect.poll(() => top(1)).toBe(place);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await expect(question(1)).toBeChecked();
});

test("an unknown address shows a message", async ({ openAs }) => {
  const page = await openAs("parent", "/app/nie-ma");
  await expect(page.getByText("Nie znaleziono widoku")).toBeVisible();
});

test("on a narrow screen the menu is a drawer", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/grades");
  await page.setViewportSize(phoneSize);
  const more = page.getByRole("button", { name: "Więcej" });
  await expect(menu(page)).toBeHidden();

  await more.click();
  await expect(menu(page)).toBeVisible();
  await page.keyboard.press("Tab");
  expect(await page.evaluate(() => document.activeElement?.closest(".sidebar") !== null)).toBe(
    true,
  );
  await page.keyboard.press("Escape");
  await expect(menu(page)).toBeHidden();
  await expect(more).toBeFocused();

  await more.click();
  await page.getByRole("button", { name: "Zamknij menu" }).click({ position: { x: 350, y: 400 } });
  await expect(menu(page)).toBeHidden();

  await more.click();
  await menu(page).getByRole("link", { name: "Zadania", exact: true }).click();
  await expect(page).toHaveURL("/app/assignments");
  await expect(menu(page)).toBeHidden();

  await page.goBack();
  await expect(page).toHaveURL("/app/grades");
  await expect(menu(page)).toBeHidden();
});

test("a failed start of the application can be retried", async ({ page, signIn }) => {
  await signIn(page, "parent");
  const endFailure = await disruptRequests(page, "/bootstrap", 500);
  await page.goto("/app/grades");
  await expect(page.getByRole("heading", { name: "Połączmy się ponownie" })).toBeVisible();
  await expect(page.getByRole("alert")).toHaveText("Serwer nie zwrócił poprawnej odpowiedzi.");

  await endFailure();
  await page.getByRole("button", { name: "Spróbuj ponownie" }).click();
  await expect(page.getByRole("heading", { level: 1, name: "Oceny" })).toBeVisible();
});

test("a slow server receives only one request for the user's data", async ({ page, signIn }) => {
  let bootstrapRequests = 0;
  page.on("request", (request) => {
    if (request.url().endsWith("/bootstrap")) bootstrapRequests += 1;
  });
  await signIn(page, "parent");
  const releaseResponse = await disruptRequests(page, "/bootstrap", "delayed response");
  await page.goto("/app", { waitUntil: "commit" });
  await expect(page.getByText("Wczytuję Twoją szkołę…")).toBeVisible();
  await releaseResponse();
  await expect(page.getByRole("heading", { level: 1 })).toBeVisible();
  expect(bootstrapRequests).toBe(1);
});

test("data and screens that failed to load offline load once the device is online", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/grades");
  await expect(page.getByRole("cell").first()).toBeVisible();

  await page.context().setOffline(true);
  await page.getByRole("link", { name: "Zadania", exact: true }).click();
  await expect(page.getByRole("alert")).toContainText("Jesteś offline.");
  await page.context().setOffline(false);
  await expect(page.getByRole("cell").first()).toBeVisible();

  await page.context().setOffline(true);
  await page.getByRole("link", { name: "Plan tygodnia", exact: true }).click();
  await expect(page.getByRole("heading", { name: "Przywróć swój szkolny widok" })).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByRole("heading", { level: 1, name: "Plan tygodnia" })).toBeVisible();
});

test("without a session every address leads to the sign-in page", async ({ page }) => {
  await page.goto("/en/app/grades");
  await expect(page).toHaveURL("/en/logowanie");
});

test("signing out removes drafts and closes the application", async ({ openAs }) => {
  const page = await openAs("parent", "/app/grades");
  await saveDraft(page);
  await signOut(page);
  await expect(page).toHaveURL("/logowanie");
  expect(await savedDraft(page)).toBeNull();
  await page.goto("/app/grades");
  await expect(page).toHaveURL("/logowanie");
});

test("signing out works after the session has already ended", async ({ openAs }) => {
  const page = await openAs("parent", "/app/grades");
  await waitUntilLive(page);
  await saveDraft(page);
  await page.context().clearCookies();
  await signOut(page);
  await expect(page).toHaveURL("/logowanie");
  expect(await savedDraft(page)).toBeNull();
});

test("an ended session leads to the sign-in page", async ({ openAs }) => {
  const page = await openAs("parent", "/app/grades");
  await expect(menu(page)).toBeVisible();
  await saveDraft(page);
  await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  await expect(page).toHaveURL("/logowanie");
  expect(await savedDraft(page)).toBeNull();
});

for (const [cause, status] of [
  ["a server error", 500],
  ["a page of the school's network in place of the response", 200],
] as const) {
  test(`${cause} does not sign the user out`, async ({ openAs }) => {
    const page = await openAs("teacher", "/app/grades");
    const endFailure = await disruptRequests(page, "/auth/logout", status);
    await saveDraft(page);
    await signOut(page);
    await expect(page.getByRole("alert")).toHaveText("Serwer nie zwrócił poprawnej odpowiedzi.");
    await expect(menu(page)).toBeVisible();
    expect(await savedDraft(page)).not.toBeNull();

    await endFailure();
    await signOut(page);
    await expect(page).toHaveURL("/logowanie");
  });
}

test("a repeated message disappears when the time of the first one is up", async ({
  page,
  signIn,
}) => {
  await signIn(page, "teacher");
  await page.clock.install();
  await page.route("**/attendance/bulk", (route) => route.fulfill({ json: {} }));
  await page.goto("/app/attendance-session");
  const save = page.getByRole("button", { name: "Zapisz obecność" });
  await expect(save).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);

  await save.click();
  await expect(notice(page)).toHaveText("Obecność całej klasy zapisana.");
  await page.clock.runFor(3000);
  await save.click();
  await expect(save).toBeEnabled();
  await page.clock.runFor(900);
  await expect(notice(page)).toBeVisible();
  await page.clock.runFor(200);
  await expect(notice(page)).toBeHidden();
});

test("a saved entry is announced, and focus returns to the button that adds the next one", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/tickets");
  await press(page, "Dodaj zgłoszenie");
  await page.getByLabel("Temat").fill("Drukarka");
  await page.getByLabel("Opis").fill("Nie drukuje.");
  // Screen readers announce only texts that enter an element that they already know.
  await page.getByRole("status").evaluateAll((known) => {
    for (const status of known) status.setAttribute("data-known", "");
  });
  await press(page, "Zapisz wpis");
  const announced = page.locator("[data-known] > .toast:not([aria-hidden=true])");
  await expect(announced).toHaveText("Wpis został zapisany.");
  await expect(page.getByRole("button", { name: "Dodaj zgłoszenie" })).toBeFocused();
});

test("a dialog closes only when the user means to close it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  await page.getByRole("button", { name: "Dodaj zgłoszenie" }).click();
  const topic = page.getByLabel("Temat");
  await topic.fill("Drukarka");
  await page.getByLabel("Opis").fill("Nie drukuje.");

  await test.step("selecting text beyond the dialog's edge does not close it", async () => {
    await topic.hover();
    await page.mouse.down();
    await page.mouse.move(10, 10);
    await page.mouse.up();
    await expect(topic).toHaveValue("Drukarka");
  });
  await test.step("cancelling a file chooser does not close it", async () => {
    await topic.dispatchEvent("cancel", { bubbles: true });
    await expect(topic).toHaveValue("Drukarka");
  });
  await test.step("a phone's back gesture during a save does not close it", async () => {
    const endDisruption = await disruptRequests(page, "/records/tickets", "delayed request");
    await page.getByRole("button", { name: "Zapisz wpis" }).click();
    await expect(topic).toBeDisabled();
    // A back gesture sends no key event, so hide the events of Escape from the page.
    await page.evaluate(() =>
      addEventListener("keydown", (event) => event.stopImmediatePropagation(), true),
    );
    for (let press = 0; press < 3; press += 1) await page.keyboard.press("Escape");
    await expect(topic).toBeVisible();
    await endDisruption();
    await expect(notice(page)).toHaveText("Wpis został zapisany.");
  });
  await test.step("a click outside closes it", async () => {
    await page.getByRole("button", { name: "Dodaj zgłoszenie" }).click();
    // A new dialog ignores clicks for a moment, as they may belong to a double click. This click
    // waits until that is over.
    await topic.click();
    await page.mouse.click(10, 10);
    await expect(topic).toHaveCount(0);
  });
});

test("going back to a Polish address requests Polish data", async ({ openAs }) => {
  const page = await openAs("parent", "/app/grades");
  await expect(menu(page)).toBeVisible();
  // Leaves the application without a page load, as a link does.
  await page.evaluate(() => {
    history.pushState(null, "", "/odzyskaj");
    dispatchEvent(new PopStateEvent("popstate"));
  });
  await expect(page.getByRole("heading", { name: "Odzyskaj dostęp" })).toBeVisible();
  await page.getByLabel("Język").selectOption("en");
  const [request] = await Promise.all([page.waitForRequest("**/bootstrap"), page.goBack()]);
  expect(request.headers()["accept-language"]).toBe("pl");
});

test("printing leaves out the menu, header and footer", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/grades");
  await expect(menu(page)).toBeVisible();
  await page.emulateMedia({ media: "print" });
  for (const part of [menu(page), page.getByRole("banner"), page.getByRole("contentinfo")]) {
    await expect(part).toBeHidden();
  }
  await expect(page.getByRole("heading", { level: 1, name: "Oceny" })).toBeVisible();
});

test("on paper, no table is in a scroll area, which would cut it off", async ({ openAs }) => {
  const statement = `classification?open=${demoId("classification:MIDYEAR:2026/2027:4a")}`;
  for (const screen of ["gradebook", statement, "progress", "school-years"]) {
    const page = await openAs("director", `/app/${screen}`);
    const table = page.locator("main table").last();
    await expect(table).toBeVisible();
    await page.emulateMedia({ media: "print" });
    const overflows = await table.evaluate((element) => {
      const found = new Set<string>();
      for (let part = element.parentElement; part?.closest("main"); part = part.parentElement) {
        found.add(getComputedStyle(part).overflowY);
      }
      return [...found];
    });
    expect(["visible", "clip"], screen).toEqual(expect.arrayContaining(overflows));
  }
});
