import type { ProviderCompanyData } from "../src/business/seller";
import type { Person } from "../tools/localSchool";
import { clientPage, settled } from "../tools/settled";
import { disruptRequests, expect, phoneSize, test } from "./school";

declare global {
  var shifts: { value: number; moved: string[] }[];
}

/** Runs in the page. */
function recordShifts(): void {
  globalThis.shifts = [];
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & {
      value: number;
      sources: { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
    })[]) {
      shifts.push({
        value: entry.value,
        moved: entry.sources.map(({ node, previousRect, currentRect }) =>
          [
            node instanceof Element ? `${node.tagName}.${node.className}` : node?.textContent,
            `from ${previousRect.x}, ${previousRect.y} to ${currentRect.x}, ${currentRect.y}`,
          ].join(" "),
        ),
      });
    }
  }).observe({ type: "layout-shift", buffered: true });
}

/**
 * Runs in the page. Returns whether the device has a fallback font: one whose text takes the same
 * space as the product's font, which loads later.
 */
function hasFallbackFont(): Promise<boolean> {
  const sources = 'local("Arial"), local("Liberation Sans"), local("Roboto")';
  return new FontFace("Stand-in", sources).load().then(
    () => true,
    () => false,
  );
}

const seller: Partial<ProviderCompanyData> = {
  name: "Pracownia Szkolna sp. z o.o.",
  taxId: "5252248481",
  registry: "KRS 0000000000",
  street: "Kwiatowa 1",
  postalCode: "00-001",
  city: "Warszawa",
  email: "biuro@pracownia.example",
  phone: "+48 22 000 00 00",
};

interface Screen {
  address: string;
  /** Without it, the screen opens signed out. */
  as?: Person;
  /**
   * The API paths whose responses arrive late, one after another. The lower parts of the screen come
   * first, since that is the worst order.
   */
  late?: string[];
}

const screens: Screen[] = [
  { address: "/" },
  { address: "/funkcje" },
  { address: "/dla/rodzica" },
  { address: "/cennik" },
  { address: "/kontakt" },
  { address: "/opinie" },
  { address: "/logowanie" },
  {
    address: "/app",
    as: "teacher",
    late: ["/sponsors", "/dashboard/teacher", "/at-risk", "/assessment/library/overview"],
  },
  { address: "/app", as: "parent", late: ["/sponsors", "/dashboard/parent"] },
  // With little data, the first panel is low, and the next ones are in the window.
  { address: "/app", as: "own_parent", late: ["/dashboard/parent"] },
  {
    address: "/app",
    as: "student",
    late: ["/dashboard/student", "/school/overview", "/school/home"],
  },
  { address: "/app/gradebook", as: "teacher", late: ["/proposed-grades", "/records/grades"] },
  { address: "/app/messages", as: "parent", late: ["/messages/threads"] },
  { address: "/app/announcements", as: "parent", late: ["/records/announcements"] },
  { address: "/app/kartki", as: "teacher", late: ["/paper/sheets"] },
];

for (const { address, as, late = [] } of screens) {
  const screen = as ? `${address} as ${as}` : address;
  for (const size of [phoneSize, { width: 1440, height: 900 }]) {
    test(`nothing on ${screen}, ${size.width} px wide, moves when fonts, images or data load late`, async ({
      page,
      signIn,
    }) => {
      if (as) await signIn(page, as);
      await page.setViewportSize(size);
      const hasFallback = await page.evaluate(hasFallbackFont);
      await page.addInitScript(recordShifts);
      const nextFrame = () =>
        page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));

      // Without a fallback font, text always moves when the product's fonts load, so don't hold
      // them back.
      const releaseFonts = hasFallback
        ? await disruptRequests(page, /\.woff2$/, "delayed request")
        : nextFrame;
      const releasePictures = await disruptRequests(
        page,
        /\.(svg|webp|avif)(\?|$)/,
        "delayed request",
      );
      await page.route("**/api/v1/public/commerce", (route) =>
        route.fulfill({ json: { company: seller } }),
      );
      const releaseResponses = await disruptRequests(
        page,
        /\/api\/v1\/public(?!\/commerce)/,
        "delayed request",
      );
      const releases = [releaseFonts, releasePictures, releaseResponses];
      for (const path of late) {
        const requested = page.waitForRequest((request) =>
          request.url().includes(`/api/v1${path}`),
        );
        const release = await disruptRequests(page, path, "delayed request");
        releases.push(() => requested.then(release));
      }
      await page.goto(address, { waitUntil: "commit" });
      await page.locator(`${clientPage} :is(h1, .workspace)`).first().waitFor();
      for (const release of releases) {
        await nextFrame();
        await release();
      }
      await settled(page);

      const end = await page.evaluate(() => document.documentElement.scrollHeight);
      for (let top = 0; top < end; top += size.height / 2) {
        await page.evaluate((top) => scrollTo({ top, behavior: "instant" }), top);
        await nextFrame();
      }
      await settled(page);

      const shifts = await page.evaluate(() => globalThis.shifts);
      const sum = shifts.reduce((all, { value }) => all + value, 0);
      // Behind the sign-in, a list may be shorter than its loading state. What follows it then enters
      // the window from below.
      expect(sum, JSON.stringify(shifts, undefined, 2)).toBeLessThan(as ? 0.05 : 0.02);
    });
  }
}
