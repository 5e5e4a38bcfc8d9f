import type { Browser, Page, Request } from "@playwright/test";

/** `settled` checks the page in turns. This is the minimum length of one, in milliseconds. */
const TURN_LENGTH = 30;
/**
 * The page has settled after this many turns without a change. This is longer than most searches
 * wait after the last typed letter.
 */
const UNCHANGED_TURNS = 9;
/** The highest number of turns. It counts turns, not time, since a busy machine needs more time. */
const MAX_TURNS = 1000;

interface Requests {
  pending: Set<Request>;
  /** How often a request has started or ended. */
  steps: number;
}

/**
 * The page once it shows the client. Before that, it may show prerendered HTML, and then it has
 * `data-picture`.
 */
export const clientPage = ":root:not([data-picture])";

const requestsOf = new WeakMap<Page, Requests>();

/** Lets `settled` know the pending requests of a browser's pages. Call it before any page opens. */
export function followRequests(browser: Browser): void {
  browser.on("context", (context) =>
    context.on("page", (page) => {
      const requests: Requests = { pending: new Set(), steps: 0 };
      requestsOf.set(page, requests);
      const end = (request: Request) => {
        if (requests.pending.delete(request)) requests.steps++;
      };
      page.on("request", (request) => {
        requests.pending.add(request);
        requests.steps++;
      });
      page.on("requestfinished", end);
      page.on("requestfailed", end);
      // The live stream never ends, so it counts as finished once its response starts.
      page.on("response", (response) => {
        if (response.url().endsWith("/live")) end(response.request());
      });
    }),
  );
}

/**
 * Waits until the screen and everything beside it have loaded their data, fonts and 3D figures, and
 * have stopped changing. Each turn needs both the page and this process, so if either is slow, the
 * turns take longer, too.
 */
export async function settled(page: Page): Promise<void> {
  const requests = requestsOf.get(page);
  if (!requests) throw new Error("The browser's requests are not followed.");
  await page.locator(`${clientPage} #root > *`).first().waitFor();
  const watch = await page.evaluateHandle(watchChanges);
  let reason = "";
  for (let turn = 0, unchanged = 0; unchanged < UNCHANGED_TURNS; turn++) {
    if (turn > MAX_TURNS) throw new Error(`${page.url()} keeps changing: ${reason}`);
    const { steps } = requests;
    const change = await watch.evaluate((watch, length) => watch.turn(length), TURN_LENGTH);
    const [request] = requests.pending;
    const activity = request?.url() ?? change;
    unchanged = activity || steps !== requests.steps ? 0 : unchanged + 1;
    reason = activity || reason;
  }
  await watch.evaluate((watch) => watch.end());
}

/**
 * Runs in the page. Contains no arrow functions with names, since the compiler adds a helper for
 * them that the page does not have.
 */
function watchChanges() {
  const unready = ".loading, [aria-busy=true], .companion-canvas[data-ready]:not([data-frames])";
  let change = "";
  const observer = new MutationObserver((changes) => {
    for (const { target } of changes) {
      // A 3D figure changes this attribute with every frame.
      const isFigure = target instanceof Element && target.matches("[data-frames]");
      if (!isFigure) change = `${target.nodeName} ${(target as Element).className}`;
    }
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true });
  return {
    /** Returns what has changed since the last turn, or what is still loading. */
    async turn(length: number): Promise<string> {
      await new Promise((resolve) => setTimeout(resolve, length));
      const pending = document.querySelector(unready)?.outerHTML.slice(0, 200);
      const last = change || pending || (document.fonts.status === "loading" ? "fonts" : "");
      change = "";
      return last;
    },
    end() {
      observer.disconnect();
    },
  };
}
