import { gzipSync } from "node:zlib";
import type { Page, Response } from "@playwright/test";
import { settled } from "../tools/settled";
import { sizeBudgets } from "../tools/sizeBudgets";
import { disturb, expect, test } from "./school";

const framework = /\/client-[^/]*\.js$/;

/** The gzipped bytes of script and style that the browser fetches for an address. */
async function download(page: Page, address: string): Promise<number> {
  const sizes = new Map<string, Promise<number>>();
  const note = (response: Response) => {
    if (!["script", "stylesheet"].includes(response.request().resourceType())) return;
    const size = response.body().then((body) => gzipSync(body).length);
    sizes.set(new URL(response.url()).pathname, size);
  };
  page.on("response", note);
  await page.goto(address);
  await settled(page);
  page.off("response", note);
  return (await Promise.all(sizes.values())).reduce((sum, size) => sum + size, 0);
}

// The build counts what its table of screens names; this counts what the browser really fetches.
for (const { address, kilobytes, english } of sizeBudgets) {
  test(`${address} keeps its budgets in both languages`, async ({ page, signIn }) => {
    if (address.startsWith("/app")) await signIn(page, "teacher");
    const polish = await download(page, address);
    expect(polish).toBeLessThanOrEqual(kilobytes * 1000);
    const more = (await download(page, `/en${address}`)) - polish;
    expect(more).toBeGreaterThan(0);
    expect(more).toBeLessThanOrEqual(english * 1000);
  });
}

for (const address of ["/logowanie", "/odzyskaj", "/app/gradebook", "/en/app/lessons"]) {
  test(`${address} fetches its screen beside the framework`, async ({ page, signIn }) => {
    const asked = new Set<string>();
    // What lives beside the screens comes after the first of them, which waits for the school.
    let isOpen = false;
    page.on("response", (response) => {
      if (response.url().endsWith("/bootstrap")) isOpen = true;
    });
    page.on("request", (request) => {
      if (request.resourceType() === "script" && !isOpen) asked.add(request.url());
    });
    if (address.includes("/app")) await signIn(page, "teacher");
    // What lives beside the screens comes after the school's record.
    await disturb(page, "/bootstrap", "held");
    await page.goto(address);
    await page.locator(":root:not([data-picture]) #root > *").first().waitFor();
    const needed = [...asked];

    asked.clear();
    isOpen = false;
    const letGo = await disturb(page, framework, "held");
    await page.reload({ waitUntil: "commit" });
    await expect.poll(() => needed.filter((url) => !asked.has(url))).toEqual([]);
    await letGo();
  });
}

for (const file of ["client", "index"]) {
  test(`a first visit that loses its file "${file}" on the way tries again`, async ({ page }) => {
    await page.route(new RegExp(`/${file}-[^/]*\\.js$`), (route) => route.abort(), { times: 1 });
    await page.goto("/logowanie", { waitUntil: "commit" });
    await expect(page.locator(":root:not([data-picture]) #root > *").first()).toBeVisible();
  });
}

test("the splash stands until something is drawn, its card for those alone who wait", async ({
  page,
}) => {
  const letClientCome = await disturb(page, framework, "held");
  await page.goto("/app", { waitUntil: "commit" });
  const splash = page.locator("#vs-boot");
  const card = splash.locator(".boot-card");
  await expect(card).toBeVisible();
  expect(await splash.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize() });
  for (const reducedMotion of ["reduce", "no-preference"] as const) {
    await page.emulateMedia({ reducedMotion });
    // Put into its place again, it begins anew.
    const atFirst = await splash.evaluate((element) => {
      element.previousElementSibling?.after(element);
      return [element, ...element.children].map((part) => getComputedStyle(part).display);
    });
    expect(atFirst, reducedMotion).toEqual(["flex", "none"]);
    await expect(card).toBeVisible();
  }
  await letClientCome();
  await expect(splash).toBeHidden();
});
