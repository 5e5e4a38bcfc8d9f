import { gzipSync } from "node:zlib";
import { settled } from "../tools/settled";
import { sizeBudgets } from "../tools/sizeBudgets";
import { expect, test } from "./school";

// The build counts what its table of screens names; this counts what the browser really fetches.
for (const { address, kilobytes } of sizeBudgets) {
  test(`${address} keeps its budget of ${kilobytes} KB`, async ({ page, signIn }) => {
    const sizes = new Map<string, Promise<number>>();
    page.on("response", (response) => {
      if (!["script", "stylesheet"].includes(response.request().resourceType())) return;
      sizes.set(
        new URL(response.url()).pathname,
        response.body().then((body) => gzipSync(body).length),
      );
    });
    if (address.startsWith("/app")) await signIn(page, "teacher");
    await page.goto(address);
    await settled(page);

    let total = 0;
    for (const size of sizes.values()) total += await size;
    expect(total, [...sizes.keys()].join("\n")).toBeLessThanOrEqual(kilobytes * 1000);
  });
}

for (const address of ["/logowanie", "/odzyskaj", "/app/gradebook", "/en/app/lessons"]) {
  test(`${address} fetches its screen beside the framework`, async ({ page, signIn }) => {
    const asked = new Set<string>();
    page.on("request", (request) => {
      if (request.resourceType() === "script") asked.add(request.url());
    });
    if (address.includes("/app")) await signIn(page, "teacher");
    await page.goto(address);
    await settled(page);
    const needed = [...asked];

    asked.clear();
    let letGo = () => {};
    const framework = new Promise<void>((resolve) => {
      letGo = resolve;
    });
    await page.route(/\/client-[^/]*\.js$/, async (route) => {
      await framework;
      await route.continue();
    });
    await page.reload({ waitUntil: "commit" });
    await expect.poll(() => needed.filter((url) => !asked.has(url))).toEqual([]);
    letGo();
    await settled(page);
  });
}
