import type { Browser, BrowserContextOptions, Page } from "@playwright/test";
import type { LocalSchool, Person } from "../localSchool";
import { settled } from "../settled";

/** What all measurements share. */
export interface Bench {
  browser: Browser;
  school: LocalSchool;
  /**
   * A school ten times as large. It takes a while to create, so it starts only when a measurement
   * needs it.
   */
  largeSchool: () => Promise<LocalSchool>;
  /** The address of a page that starts the framework and renders nothing. */
  emptyPage: string;
}

/** Prepares the measurement. Returns a function that measures once, in milliseconds. */
export type Measure = (bench: Bench) => Promise<() => Promise<number>>;

/** Slows the processor down by this factor, like a school's old laptop. */
const CPU_SLOWDOWN = 4;
/** The start of the console message with which a page reports its time. */
const SHOWN = "Shown after ";

interface Visit {
  as?: Person;
  onPhone?: boolean;
  /** With a slow mobile connection. */
  onSlowNetwork?: boolean;
}

/** The time from a first visit until an element that matches the selector is painted. */
export function timeToPaint(address: string, selector: string, visit: Visit = {}): Measure {
  const { as, onPhone, onSlowNetwork } = visit;
  return async (bench) => async () => {
    const page = await slowPage(bench, as, onPhone ? phone : undefined);
    if (onSlowNetwork) {
      const devTools = await page.context().newCDPSession(page);
      await devTools.send("Network.emulateNetworkConditions", slowNetwork);
    }
    await page.addInitScript(watchFor, selector);
    // The page reports the time by itself, since asking it repeatedly would slow it down.
    const report = page.waitForEvent("console", (message) => message.text().startsWith(SHOWN));
    await page.goto(address === "empty" ? bench.emptyPage : address, { waitUntil: "commit" });
    const shown = Number((await report).text().slice(SHOWN.length));
    await page.context().close();
    return shown;
  };
}

interface TypingTest {
  address: string;
  as: Person;
  /** The name of a control to press first. */
  press?: string;
  /** Fakes the page's data before it opens. */
  serve?: (page: Page) => Promise<void>;
  field: string;
  /** The text in the field, and the text that replaces it. */
  from: string;
  to: string;
  /** The element that must show the typed text, if that may happen in a later frame. */
  shownIn?: string;
}

/** The time from typing in a field until the result is painted. */
export function timeToType({
  address,
  as,
  press,
  serve,
  field,
  from,
  to,
  shownIn,
}: TypingTest): Measure {
  return async (bench) => {
    const page = await slowPage(bench, as);
    await serve?.(page);
    await page.goto(address);
    await settled(page);
    if (press) await page.getByRole("button", { name: press }).click();
    const input = page.locator(field).first();
    return async () => {
      await page.bringToFront();
      const times: number[] = [];
      for (let round = 0; round < 5; round++) {
        await input.evaluate(typeText, { text: from, shownIn });
        times.push(await input.evaluate(typeText, { text: to, shownIn }));
      }
      return Math.min(...times);
    };
  };
}

/** The time from choosing the second of two buttons until the result is painted. */
export function timeToChoose(
  address: string,
  as: Person,
  names: readonly [string, string],
): Measure {
  return async (bench) => {
    const page = await slowPage(bench, as);
    await page.goto(address);
    await settled(page);
    const [first, second] = names.map((name) => page.getByRole("button", { name, exact: true }));
    return async () => {
      await page.bringToFront();
      await first?.evaluate(pressButton);
      await settled(page);
      return second?.evaluate(pressButton) ?? Infinity;
    };
  };
}

/** The longest time between two frames while a user scrolls down a screen on a phone. */
export function longestScrollFrame(address: string, as: Person): Measure {
  return async (bench) => {
    const page = await slowPage(bench, as, phone);
    await page.goto(address);
    await settled(page);
    const devTools = await page.context().newCDPSession(page);
    return async () => {
      await page.bringToFront();
      const longest = page.evaluate(longestFrame, 1500);
      const gesture = { x: 190, y: 600, speed: 900, gestureSourceType: "touch" } as const;
      await devTools.send("Input.synthesizeScrollGesture", { ...gesture, yDistance: -700 });
      await devTools.send("Input.synthesizeScrollGesture", { ...gesture, yDistance: 700 });
      return longest;
    };
  };
}

/** In milliseconds and bytes per second. */
const slowNetwork = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 90_000,
};

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  reducedMotion: "no-preference",
};

async function slowPage(
  { browser, school }: Bench,
  person?: Person,
  device?: BrowserContextOptions,
): Promise<Page> {
  const context = await browser.newContext({
    baseURL: school.address,
    viewport: { width: 1440, height: 900 },
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    reducedMotion: "reduce",
    ...device,
  });
  if (person) await school.signIn(context, person);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  return page;
}

/** Runs in the page, before its own scripts. */
function watchFor(selector: string): void {
  new MutationObserver((_changes, observer) => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      // This task runs right after the frame is painted.
      void scheduler.postTask(() => console.debug(`Shown after ${performance.now()}`), {
        priority: "user-blocking",
      });
    });
  }).observe(document, { subtree: true, childList: true });
}

/** Runs in the page. */
function typeText(field: Element, { text, shownIn }: { text: string; shownIn?: string }) {
  return new Promise<number>((done) => {
    requestAnimationFrame(() => {
      const start = performance.now();
      // React overrides the element's `value` property, so use the original setter.
      const valueProperty = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value");
      valueProperty?.set?.call(field, text);
      field.dispatchEvent(new Event("input", { bubbles: true }));
      // The message arrives right after the frame is painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        const isShown = !shownIn || document.querySelector(shownIn)?.textContent.includes(text);
        if (isShown) done(performance.now() - start);
        else requestAnimationFrame(() => port2.postMessage(undefined));
      };
      port2.postMessage(undefined);
    });
  });
}

/** Runs in the page. */
function pressButton(button: HTMLElement) {
  return new Promise<number>((done) => {
    requestAnimationFrame(() => {
      const start = performance.now();
      button.click();
      // The message arrives right after the frame is painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now() - start);
      port2.postMessage(undefined);
    });
  });
}

/** Runs in the page, for this many milliseconds. */
async function longestFrame(duration: number): Promise<number> {
  const start = await new Promise(requestAnimationFrame);
  let [last, longest] = [start, 0];
  while (last - start < duration) {
    const now = await new Promise(requestAnimationFrame);
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}
