import { spawn } from "node:child_process";
import { chromium } from "@playwright/test";
import buildClient from "./buildClient";
import { installedBrowser } from "./chromium";

class Failure extends Error {
  constructor(
    output: string,
    readonly tests: number,
  ) {
    super(output);
  }
}

let passed = 0;
let failed = 0;

await Promise.all([
  check("format and lint", "biome check ."),
  check("types", "tsc -p ."),
  check("types of the oldest Safari", "tsc -p tsconfig.safari.json"),
  check("unit tests", "vitest run --reporter=dot --no-color"),
  check("texts", "tsx tools/checkTexts.ts"),
  step("build", buildClient).then((built) => (built ? browserTests() : undefined)),
]);

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;

async function browserTests() {
  // Install and try the browser first: without one, every test would fail with the same error.
  if (await step("browser", tryBrowser)) {
    await check("browser tests", "playwright test");
  }
}

async function tryBrowser(): Promise<void> {
  const browser = await chromium.launch(installedBrowser());
  await browser.close();
}

/** Runs a command. Prints its output only if it fails, but always lists flaky tests. */
function check(name: string, command: string) {
  return step(name, async () => {
    const { code, output } = await run(command);
    passed += lastCount(output, "passed") + lastCount(output, "flaky");
    const [flaky] = output.match(/^ *\d+ flaky\n( {4}.+\n)+/m) ?? [];
    if (flaky) console.log(`Passed only at the second try:\n${flaky}`);
    if (code !== 0) throw new Failure(output, lastCount(output, "failed") || 1);
  });
}

/** Runs one part of the tests and reports the result. Returns whether it succeeded. */
async function step(name: string, work: () => Promise<void>): Promise<boolean> {
  const start = performance.now();
  const report = (mark: string) =>
    console.log(`${mark} ${name} (${((performance.now() - start) / 1000).toFixed(1)} s)`);
  try {
    await work();
    report("✓");
    return true;
  } catch (error) {
    failed += error instanceof Failure ? error.tests : 1;
    report("✗");
    console.log(error instanceof Error ? error.message : error);
    return false;
  }
}

function run(command: string): Promise<{ code: number | null; output: string }> {
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, stdio: ["ignore", "pipe", "pipe"] });
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding("utf8").on("data", (text) => {
        output += text;
      });
    }
    child.once("close", (code) => resolve({ code, output }));
  });
}

/** Test runners end with lines such as "12 passed". */
function lastCount(output: string, word: string): number {
  const counts = [...output.matchAll(new RegExp(`(\\d+) ${word}`, "g"))];
  return Number(counts.at(-1)?.[1] ?? 0);
}
