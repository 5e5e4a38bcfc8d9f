import { test as base, expect, type Locator, type Page, type Route } from "@playwright/test";
import { demoSignIn, type LocalSchool, type Person, startSchool } from "../tools/localSchool";
import { followRequests } from "../tools/settled";
import { moveClock, timeAhead } from "../tools/testClock";

export { expect };

interface Options {
  /** Gives each test its own server. For tests that change data which other tests need. */
  ownSchool: boolean;
}

interface Fixtures {
  /** The running server behind the test's pages. */
  school: LocalSchool;
  /** Signs the person in without the sign-in page. Takes effect when the next address opens. */
  signIn: (page: Page, person: Person) => Promise<void>;
  /**
   * Opens an address in a separate browser context for this person, so that several people can meet
   * in a test.
   */
  openAs: (person: Person, path: string) => Promise<Page>;
}

export const test = base.extend<Options & Fixtures, { sharedSchool: LocalSchool }>({
  ownSchool: [false, { option: true }],

  browser: [
    async ({ browser }, use) => {
      // `settled` needs to know the pending requests of all pages.
      followRequests(browser);
      // Pages have the same fixed date as the tests.
      browser.on("context", (context) => context.addInitScript(moveClock, timeAhead));
      await use(browser);
    },
    { scope: "worker" },
  ],

  sharedSchool: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the required fixtures' names from it.
    async ({}, use) => {
      const school = await startSchool();
      await use(school);
      school.stop();
    },
    { scope: "worker" },
  ],

  school: async ({ sharedSchool, ownSchool }, use) => {
    const school = ownSchool ? await startSchool() : sharedSchool;
    await use(school);
    if (ownSchool) school.stop();
  },

  baseURL: ({ school }, use) => use(school.address),

  signIn: ({ school }, use) => use((page, person) => school.signIn(page.context(), person)),

  openAs: async ({ browser, signIn }, use) => {
    const pages: Page[] = [];
    await use(async (person, path) => {
      const page = await browser.newPage();
      pages.push(page);
      await signIn(page, person);
      await page.goto(path);
      return page;
    });
    await Promise.all(pages.map((page) => page.context().close()));
  },
});

/** Signs the person in on the sign-in page, which must be open. */
export async function signInWithPassword(
  page: Page,
  person: Person,
  password = demoSignIn.password,
) {
  await page.getByLabel("Kod szkoły lub konta").fill(demoSignIn.schoolCode);
  await page.getByLabel("E-mail", { exact: true }).fill(demoSignIn.email(person));
  await page.getByLabel("Hasło", { exact: true }).fill(password);
  await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
}

export const phoneSize = { width: 390, height: 844 };

/**
 * Presses the button with exactly this name; the last one if there are several, since that is on
 * top.
 */
export const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).last().click();

/** A dialog also contains the empty status elements of the page's own messages. */
export const shownStatus = (dialog: Locator) =>
  dialog.getByRole("status").filter({ hasText: /\S/ });

export const menu = (page: Page) => page.getByRole("navigation", { name: "Menu szkoły" });

/** Keeps the printed content in the page, so that a test can check it. No print dialog opens. */
export const disablePrintDialog = (page: Page) =>
  page.evaluate(() => {
    window.print = () => {};
  });

/** Does what the live stream does when school data changes. */
export const signalSchoolChange = (page: Page) =>
  page.evaluate(() => dispatchEvent(new Event("vs:school")));

/**
 * Resolves when the live stream is connected, so that the page learns of each change and of the end
 * of its session.
 */
export const waitUntilLive = (page: Page) => expect(page.getByText("Na bieżąco")).toBeVisible();

/** The user has no class yet, until the test removes this route. */
export const hideClasses = (page: Page) =>
  page.route("**/bootstrap", async (route) => {
    const bootstrap = await (await route.fetch()).json();
    await route.fulfill({ json: { ...bootstrap, classes: [] } });
  });

/** Makes the browser refuse to store anything for pages that open from now on. */
export const blockStorage = (page: Page) =>
  page.addInitScript(() => {
    for (const name of ["localStorage", "sessionStorage"]) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException("denied", "SecurityError");
        },
      });
    }
  });

/**
 * What a bad network does to requests:
 * - a status: the server responds with it, and with an unreadable body;
 * - `unreachable`: they fail at once and never reach the server;
 * - `lost request`: they hang until the disruption ends, and never reach the server;
 * - `lost response`: the server handles them, but the response is lost;
 * - `delayed request`: they reach the server only when the disruption ends;
 * - `delayed response`: the server handles them at once, but the response arrives only when the
 *   disruption ends.
 */
type Disruption =
  | number
  | "unreachable"
  | "lost request"
  | "lost response"
  | "delayed request"
  | "delayed response";

/**
 * Disrupts the page's requests to an API path, such as `/auth/login`, or to addresses that match a
 * regular expression. Returns the function that ends the disruption.
 */
export async function disruptRequests(page: Page, path: string | RegExp, disruption: Disruption) {
  const address = typeof path === "string" ? (url: URL) => url.pathname === `/api/v1${path}` : path;
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  const pending: Promise<void>[] = [];

  async function handle(route: Route) {
    if (typeof disruption === "number") {
      const body = "<h1>Error</h1>";
      return route.fulfill({ status: disruption, contentType: "text/html", body });
    }
    switch (disruption) {
      case "unreachable":
        return route.abort();
      case "lost request":
        await ended;
        return route.abort();
      case "lost response":
        await route.fetch();
        return route.abort();
      case "delayed request":
        await ended;
        return route.continue();
      case "delayed response": {
        const response = await route.fetch();
        await ended;
        return route.fulfill({ response });
      }
    }
  }
  let isOver = false;
  await page.route(address, (route) => {
    // The page may send further requests before the route is removed.
    const handled = isOver ? route.continue() : handle(route);
    pending.push(handled);
    return handled;
  });
  return async () => {
    isOver = true;
    end();
    // Wait for the pending requests first: removing the route lets the browser continue them, and
    // continuing twice is an error.
    await Promise.all(pending);
    await page.unroute(address);
  };
}
