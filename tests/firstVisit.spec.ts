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
