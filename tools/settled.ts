import type { Browser, Page, Request } from "@playwright/test";

/** How long a turn of the page takes at least, in milliseconds. */
const TURN = 30;
/** So many turns without a change: longer than a screen waits for whoever pauses typing. */
const QUIET = 9;
/** A busy machine's turns take longer, so that it is given more time. */
const PATIENCE = 1000;

interface Requests {
  open: Set<Request>;
  /** How often one has begun or ended. */
  steps: number;
}

const requestsOf = new WeakMap<Page, Requests>();

/** Lets `settled` know what the pages of a browser wait for; to be called before any of them opens. */
export function followRequests(browser: Browser): void {
  browser.on("context", (context) =>
    context.on("page", (page) => {
      const requests: Requests = { open: new Set(), steps: 0 };
      requestsOf.set(page, requests);
      const end = (request: Request) => {
        if (requests.open.delete(request)) requests.steps++;
      };
      page.on("request", (request) => {
        requests.open.add(request);
        requests.steps++;
      });
      page.on("requestfinished", end);
      page.on("requestfailed", end);
      // The live stream begins to answer, and never ends.
      page.on("response", (response) => {
        if (response.url().endsWith("/live")) end(response.request());
      });
    }),
  );
}

/**
 * Waits until the screen and all that loads beside it have their data, fonts and figures, and have
 * stopped changing. Each turn goes through the page and back: where one of the two is held up, so is
 * the count.
 */
export async function settled(page: Page): Promise<void> {
  const requests = requestsOf.get(page);
  if (!requests) throw new Error("The browser's requests are not followed.");
  await page.locator(":root:not([data-picture]) #root > *").first().waitFor();
  const watch = await page.evaluateHandle(watchChanges);
  let reason = "";
  for (let turn = 0, quiet = 0; quiet < QUIET; turn++) {
    if (turn > PATIENCE) throw new Error(`${page.url()} does not stand still: ${reason}`);
    const { steps } = requests;
    const change = await watch.evaluate((watch, length) => watch.turn(length), TURN);
    const [request] = requests.open;
    const held = request?.url() ?? change;
    quiet = held || steps !== requests.steps ? 0 : quiet + 1;
    reason = held || reason;
  }
  await watch.evaluate((watch) => watch.end());
}

/** Runs in the page, without the helper that keeps the names of arrow functions. */
function watchChanges() {
  const unready = ".loading, [aria-busy=true], .companion-canvas[data-ready]:not([data-frames])";
  let change = "";
  const observer = new MutationObserver((changes) => {
    for (const { target } of changes) {
      // A figure in three dimensions notes every picture that it draws.
      const isFigure = target instanceof Element && target.matches("[data-frames]");
      if (!isFigure) change = `${target.nodeName} ${(target as Element).className}`;
    }
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true });
  return {
    /** Answers what has changed since the last turn, or is still awaited. */
    async turn(length: number): Promise<string> {
      await new Promise((resolve) => setTimeout(resolve, length));
      const awaited = document.querySelector(unready)?.outerHTML.slice(0, 200);
      const last = change || awaited || (document.fonts.status === "loading" ? "fonts" : "");
      change = "";
      return last;
    },
    end() {
      observer.disconnect();
    },
  };
}
