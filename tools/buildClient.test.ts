import { mkdtempSync, readdirSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, it } from "vitest";
import { publish } from "./buildClient";

function folder(files: Record<string, number>): string {
  const path = mkdtempSync(join(tmpdir(), "vovazezozer-build-"));
  for (const [name, daysAgo] of Object.entries(files)) {
    const time = Date.now() / 1000 - daysAgo * 86_400;
    writeFileSync(join(path, name), "");
    utimesSync(join(path, name), time, time);
  }
  return path;
}

it("open tabs keep their files after an update and a correction, however old the last build is", () => {
  const dist = folder({ "index.html": 9, "last.js": 9, "older.js": 11 });
  publish(folder({ "index.html": 0, "update.js": 0 }), dist);
  publish(folder({ "index.html": 0, "correction.js": 0 }), dist);
  expect(readdirSync(dist).sort()).toEqual(["correction.js", "index.html", "last.js", "update.js"]);

  const yesterday = Date.now() / 1000 - 1.1 * 86_400;
  utimesSync(join(dist, "last.js"), yesterday, yesterday);
  publish(folder({ "index.html": 0 }), dist);
  expect(readdirSync(dist).sort()).toEqual(["correction.js", "index.html", "update.js"]);
});
