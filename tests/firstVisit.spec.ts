import { gzipSync } from "node:zlib";
import type { Page, Response } from "@playwright/test";
import type { Person } from "../tools/localSchool";
import { clientPage, settled } from "../tools/settled";
import { sizeBudgets } from "../tools/sizeBudgets";
import { disruptRequests, expect, phoneSize, test } from "./school";

/** What the client renders. */
const clientContent = `${clientPage} #root > *`;

/** The script that every address needs. */
const clientScript = /\/client-[^/]*\.js$/;

/** Opens an address and returns the size of its scripts and styles, in gzipped bytes. */
async function download(page: Page, address: string): Promise<number> {
  const sizes = new Map<string, Promise<number>>();
  const recordSize = (response: Response) => {
    if (!["script", "stylesheet"].includes(response.request().resourceType())) return;
    const size = response.body().then((body) => gzipSync(body).length);
    sizes.set(new URL(response.url()).pathname, size);
  };
  page.on("response", recordSize);
  await page.goto(address);
  await settled(page);
  page.off("response", recordSize);
  return (await Promise.all(sizes.values())).reduce((sum, size) => sum + size, 0);
}

/**
 * How many kilobytes an address may load, and how many more in English. For `/app`, this includes
 * what loads after the first screen, such as the assistant. The build's own check leaves that out.
 */
const budgets: { address: string; person?: Person; kilobytes: number; english: number }[] = [
  ...sizeBudgets.filter(({ address }) => !address.startsWith("/app")),
  ...(["student", "teacher", "parent", "director", "instructor", "it_admin"] as const).map(
    (person) => ({ address: "/app", person, kilobytes: 270, english: 50 }),
  ),
];

// The build measures the files that it expects; this measures what the browser really loads.
for (const { address, person, kilobytes, english } of budgets) {
  const visitor = person ?? "visitor";
  test(`${address} stays within its size budgets in both languages for a ${visitor}`, async ({
    page,
    signIn,
  }) => {
    if (person) await signIn(page, person);
    const polish = await download(page, address);
    expect(polish).toBeLessThanOrEqual(kilobytes * 1000);
    const more = (await download(page, `/en${address}`)) - polish;
    expect(more).toBeGreaterThan(0);
    expect(more).toBeLessThanOrEqual(english * 1000);
  });
}

for (const address of ["/logowanie", "/odzyskaj", "/app/gradebook", "/en/app/lessons"]) {
  test(`${address} loads its screen in parallel with the client's shared script`, async ({
    page,
    signIn,
  }) => {
    const requested = new Set<string>();
    page.on("request", (request) => {
      if (request.resourceType() === "script") requested.add(request.url());
    });
    if (address.includes("/app")) await signIn(page, "teacher");
    // Without the school's data, the assistant and voice commands don't load, only the screen.
    await disruptRequests(page, "/bootstrap", "delayed request");
    await page.goto(address);
    await page.locator(clientContent).first().waitFor();
    const needed = [...requested];

    requested.clear();
    const release = await disruptRequests(page, clientScript, "delayed request");
    await page.reload({ waitUntil: "commit" });
    await expect.poll(() => needed.filter((url) => !requested.has(url))).toEqual([]);
    await release();
  });
}

for (const file of ["client", "index"]) {
  test(`a first visit retries if loading the file "${file}" fails`, async ({ page }) => {
    await page.route(new RegExp(`/${file}-[^/]*\\.js$`), (route) => route.abort(), { times: 1 });
    await page.goto("/logowanie", { waitUntil: "commit" });
    await expect(page.locator(clientContent).first()).toBeVisible();
  });
}

/** Returns how each part at the top of the home page looks, with its position and size. */
const topParts = (page: Page) =>
  page.locator(".vx-header, .vx-home-hero").evaluateAll(async (blocks) => {
    await document.fonts.ready;
    return blocks
      .flatMap((block) => [block, ...block.querySelectorAll("*")])
      .map((part) => {
        const { color, background, font, opacity } = getComputedStyle(part);
        const { x, y, width, height } = part.getBoundingClientRect();
        const look = [part.tagName, part.textContent, color, background, font, opacity].join();
        return { look, box: [x, y, width, height] };
      });
  });

for (const [address, theme, size, buttonName] of [
  ["/", "light", phoneSize, "Otwórz menu"],
  ["/", "dark", { width: 1440, height: 900 }, "Szukaj w serwisie"],
  ["/en", "dark", phoneSize, "Open menu"],
  ["/en", "light", { width: 1440, height: 900 }, "Search the site"],
] as const) {
  test(`the top of ${address}, ${theme} and ${size.width} px wide, works before the client has loaded`, async ({
    page,
  }) => {
    await page.setViewportSize(size);
    await page.addInitScript((name) => localStorage.setItem("vs-theme", name), theme);
    /** Opens the address and holds the client back, so that only the prerendered top is there. */
    const openEarly = async () => {
      const releaseClient = await disruptRequests(page, clientScript, "delayed request");
      await page.goto(address, { waitUntil: "commit" });
      await expect(page.locator("[data-picture] .vx-home-hero")).toBeVisible();
      return releaseClient;
    };

    let releaseClient = await openEarly();
    const before = await topParts(page);
    await releaseClient();
    await settled(page);
    const after = await topParts(page);
    expect(after.map(({ look }) => look)).toEqual(before.map(({ look }) => look));
    const moves = after.flatMap(({ box }, part) =>
      box.map((value, index) => Math.abs(value - (before[part]?.box[index] ?? 0))),
    );
    expect(Math.max(...moves), "nothing moves").toBeLessThan(1);

    releaseClient = await openEarly();
    await page.getByRole("button", { name: buttonName }).click();
    await expect(
      page.locator("[data-picture] [aria-busy=true]"),
      "the pressed button shows that it is busy",
    ).toBeVisible();
    await releaseClient();
    await expect(page.locator("#vx-navigation.is-open, dialog[open]")).toBeVisible();

    releaseClient = await openEarly();
    await page.locator(".vx-home-hero .button.primary").click();
    await expect(page).toHaveURL(/\/kontakt$/);
    await releaseClient();
  });
}

test("the splash screen is visible until the first screen renders, and its card only after a delay", async ({
  page,
}) => {
  const releaseClient = await disruptRequests(page, clientScript, "delayed request");
  await page.goto("/app", { waitUntil: "commit" });
  const splash = page.locator("#vs-boot");
  const card = splash.locator(".boot-card");
  await expect(card).toBeVisible();
  expect(await splash.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize() });
  for (const reducedMotion of ["reduce", "no-preference"] as const) {
    await page.emulateMedia({ reducedMotion });
    // Inserting the element again restarts its animation.
    const atFirst = await splash.evaluate((element) => {
      element.previousElementSibling?.after(element);
      return [element, ...element.children].map((part) => getComputedStyle(part).display);
    });
    expect(atFirst, reducedMotion).toEqual(["flex", "none"]);
    await expect(card).toBeVisible();
  }
  await releaseClient();
  await expect(splash).toBeHidden();
});
