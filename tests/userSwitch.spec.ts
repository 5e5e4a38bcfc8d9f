import type { Page } from "@playwright/test";
import { demoExamId } from "../service/demo/exams";
import { installedBrowser } from "../tools/chromium";
import {
  disruptRequests,
  expect,
  menu,
  press,
  signInWithPassword,
  test,
  waitUntilLive,
} from "./school";

// Real browsers restore a page from memory on Back; the test runner turns that off.
test.use({
  launchOptions: {
    ...installedBrowser("full"),
    ignoreDefaultArgs: ["--disable-back-forward-cache"],
  },
});

const stoppedMessage = (page: Page) =>
  page.getByRole("heading", { name: "Ta karta się zatrzymała" });

async function startTicket(page: Page, title: string) {
  await press(page, "Dodaj zgłoszenie");
  await page.getByLabel("Temat", { exact: true }).fill(title);
  await page.getByLabel("Opis").fill("Sala 4.");
}

/**
 * Leaves the page for another address in the same tab, and records what is visible after coming
 * back.
 */
async function leave(page: Page) {
  await page.evaluate(() => {
    addEventListener("pageshow", () => {
      // biome-ignore lint/performance/useDomNodeTextContent: what is hidden does not count.
      sessionStorage.firstVisibleText = document.body?.innerText.trim() || "nothing";
    });
  });
  await page.goto("/odzyskaj");
}

// A restored page fires no `load` event.
const goBack = (page: Page) => page.goBack({ waitUntil: "commit" });

const firstVisibleText = (page: Page) => page.evaluate(() => sessionStorage.firstVisibleText);

test("Back never shows one user's page to another user", async ({ openAs, signIn }) => {
  const page = await openAs("teacher", "/app/tickets");
  const questions: string[] = [];
  page.on("dialog", async (dialog) => {
    questions.push(dialog.type());
    await dialog.accept();
  });
  // The browser doesn't keep a page that is still loading.
  await waitUntilLive(page);
  await startTicket(page, "Rzutnik");
  await leave(page);
  await goBack(page);
  await expect(menu(page)).toBeVisible();
  test.skip((await firstVisibleText(page)) === undefined, "this browser keeps no pages in memory");
  expect(await firstVisibleText(page)).toBe("nothing");
  await press(page, "Dodaj zgłoszenie");
  await expect(page.getByLabel("Temat", { exact: true })).toHaveValue("Rzutnik");

  await page.goto("/odzyskaj");
  await signIn(page, "counselor");
  questions.length = 0;
  await goBack(page);
  await expect(menu(page)).toBeVisible();
  expect(questions, "about the teacher's unsent ticket").toEqual([]);
  await expect(page.locator(".sidebar-user")).toContainText("Doradca");
  await press(page, "Dodaj zgłoszenie");
  await expect(page.getByLabel("Temat", { exact: true })).toHaveValue("");

  await waitUntilLive(page);
  await leave(page);
  await page.context().clearCookies();
  await goBack(page);
  await expect(page).toHaveURL("/logowanie");
  expect(await firstVisibleText(page)).toBe("nothing");
});

test("a visitor's half-filled registration is still there after Back", async ({ page }) => {
  const name = page.getByLabel("Imię i nazwisko");
  await page.goto("/app");
  await page.getByRole("link", { name: "Utwórz konto nauczyciela lub rodziny" }).click();
  await name.fill("Ewa Sikora");
  page.on("dialog", (dialog) => dialog.accept());
  await leave(page);
  await goBack(page);
  await expect(name).toBeVisible();
  test.skip((await firstVisibleText(page)) === undefined, "this browser keeps no pages in memory");
  await expect(name).toHaveValue("Ewa Sikora");
});

for (const next of ["teacher", "counselor"] as const) {
  test(`a restored public page doesn't bring the teacher's old message back for the ${next}`, async ({
    page,
    signIn,
  }) => {
    const subject = page.getByLabel("Temat", { exact: true });
    await page.goto("/cennik");
    await page.getByRole("link", { name: "Zaloguj" }).first().click();
    await signInWithPassword(page, "teacher");
    await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
    await press(page, "Nowa wiadomość");
    await subject.fill("Zielnik");
    await page.keyboard.press("Escape");
    await page.goBack();
    await page.goBack();
    await expect(page).toHaveURL("/cennik");

    if (next !== "teacher") await signIn(page, next);
    await page.goto("/app/messages");
    await press(page, "Nowa wiadomość");
    await subject.fill("Wycieczka");
    await goBack(page);
    await expect(page).toHaveURL("/cennik");
    await page.goto("/app/messages");
    await press(page, "Nowa wiadomość");
    await expect(subject).toHaveValue("Wycieczka");
  });
}

test("another press of Back while a restored page reloads opens the page before", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/tickets");
  await waitUntilLive(page);
  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await expect(page).toHaveURL(/grades$/);
  await page.goto("/odzyskaj");
  const reload = page.waitForRequest(/grades$/);
  const release = await disruptRequests(page, /grades$/, "delayed request");
  await goBack(page);
  await reload;
  // Rejects, because it cancels the reload.
  await goBack(page).catch(() => {});
  await release();
  await expect(menu(page)).toBeVisible();
  await expect(page).toHaveURL(/tickets$/);
});

test.describe("in an exam", () => {
  test.use({ ownSchool: true });

  test("a restored page leaves the last answer to the reloaded one", async ({ openAs }) => {
    const page = await openAs("student", `/app/exams?open=${demoExamId("mat-ulamki")}`);
    page.on("dialog", (dialog) => dialog.accept());
    await waitUntilLive(page);
    await press(page, "Rozpocznij sprawdzian");
    await press(page, "Potwierdzam i zaczynam");
    await page.getByRole("radio").first().check({ force: true });
    await page.getByRole("button", { name: "Zapisz teraz" }).evaluate((button: HTMLElement) => {
      // Like the timer that saves answers, which continues when the page is restored.
      addEventListener("pageshow", () => button.click());
    });
    await page.goto("/odzyskaj");
    const reload = page.waitForRequest(/exams\?open/);
    const release = await disruptRequests(page, /exams\?open/, "delayed request");
    await goBack(page);
    await reload;
    await release();
    await expect(page.getByText("1/5 odpowiedzi")).toBeVisible();
    await expect(page.getByText("Zapis potwierdzony")).toBeVisible();
  });
});

test("signing out leaves nothing of the school in the browser's cache", async ({ openAs }) => {
  const page = await openAs("teacher", "/app");
  await expect(menu(page)).toBeVisible();
  await page.goto("/app/grades");
  await expect(page.getByRole("table")).toBeVisible();
  await press(page, "Wyloguj");
  await expect(page).toHaveURL("/logowanie");

  const cached = await page.evaluate(() =>
    Promise.all(
      performance
        .getEntriesByType("resource")
        .filter(({ name }) => name.includes("/api/"))
        .map(({ name }) =>
          fetch(name, { cache: "only-if-cached", mode: "same-origin" }).then(
            ({ status }) => `${status} ${name}`,
            () => "nothing",
          ),
        ),
    ),
  );
  expect([...new Set(cached)]).toEqual(["nothing"]);

  await page.context().setOffline(true);
  await goBack(page);
  await expect(menu(page)).toBeHidden();
});

test("a tab stops working when another user signs in", async ({ openAs, signIn }) => {
  const page = await openAs("teacher", "/app/tickets");
  const row = page.getByRole("row").filter({ hasText: "Kran w sali 4" });
  await page.reload();
  await startTicket(page, "Kran w sali 4");

  await test.step("the same user signing in again changes nothing", async () => {
    await signIn(page, "teacher");
    await press(page, "Zapisz wpis");
    await expect(row).toBeVisible();
  });
  await test.step("after a colleague has signed in, nothing is saved", async () => {
    await startTicket(page, "Tablica w sali 4");
    await signIn(page, "counselor");
    await press(page, "Zapisz wpis");
    await expect(stoppedMessage(page)).toBeVisible();
    await expect(menu(page)).toBeHidden();
    await page.getByRole("link", { name: "Zaloguj się ponownie" }).click();
    await expect(page.getByLabel("Hasło", { exact: true })).toBeVisible();

    await signIn(page, "teacher");
    await page.goBack();
    await expect(row).toBeVisible();
    await press(page, "Dodaj zgłoszenie");
    await expect(page.getByLabel("Temat", { exact: true })).toHaveValue("Tablica w sali 4");
    await press(page, "Zapisz wpis");
    await expect(page.getByRole("row").filter({ hasText: "Tablica w sali 4" })).toBeVisible();
  });
  await test.step("after another user has signed in, no data is shown", async () => {
    await signIn(page, "parent");
    await page.getByRole("link", { name: "Oceny", exact: true }).click();
    await expect(stoppedMessage(page)).toBeVisible();
    await press(page, "Przejdź na zalogowane konto");
    await expect(page.locator(".sidebar-user")).toContainText("Rodzic");
  });
});

test("a tab that is still loading does not show its data after another user has signed in", async ({
  page,
  signIn,
}) => {
  await signIn(page, "counselor");
  const releaseResponse = await disruptRequests(page, "/bootstrap", "delayed response");
  const releaseScreen = await disruptRequests(page, /\/SchoolHub-[^/]*\.js$/, "delayed request");
  await page.goto("/app", { waitUntil: "commit" });
  await expect(page.getByText("Wczytuję Twoją szkołę…")).toBeVisible();
  // React runs effects after the first paint. Until then, the page would just load the next user.
  await page.evaluate(() => new Promise<void>((done) => requestIdleCallback(() => done())));
  await signIn(page, "psychologist");
  await releaseResponse();
  await expect(stoppedMessage(page)).toBeVisible();

  const arrived = page.waitForEvent("requestfinished", (request) =>
    /SchoolHub/.test(request.url()),
  );
  const shown = menu(page).waitFor({ state: "attached", timeout: 1000 });
  await releaseScreen();
  await arrived;
  await expect(shown).rejects.toThrow();
});

test("an ended session leads to the sign-in page, and with a filled form only after the user agrees", async ({
  openAs,
}) => {
  const triggers: Record<string, (page: Page) => Promise<unknown>> = {
    "a request": (page) => page.getByRole("link", { name: "Oceny", exact: true }).click(),
    "a return to the tab": (page) =>
      page.evaluate(() => document.dispatchEvent(new Event("visibilitychange"))),
    "the button in a form's error": async (page) => {
      await startTicket(page, "Żarówka");
      await press(page, "Zapisz wpis");
      await expect(page.getByText("Sesja wygasła.")).toBeVisible();
      await press(page, "Zaloguj się");
    },
  };
  for (const [name, trigger] of Object.entries(triggers)) {
    const page = await openAs("teacher", "/app/tickets");
    await waitUntilLive(page);
    await page.context().clearCookies();
    await trigger(page);
    await expect(page, name).toHaveURL("/logowanie");
  }
});
