import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import { type Figure, figures } from "./bench/figures";
import { startLargeSchool } from "./bench/largeSchool";
import type { Bench } from "./bench/measures";
import { serveEmptyPage } from "./bench/serveEmptyPage";
import buildClient from "./buildClient";
import { installedBrowser } from "./chromium";
import { type LocalSchool, startSchool } from "./localSchool";
import { followRequests } from "./settled";

const ROUNDS = 25;
/** On a busy machine, stop measuring a figure after this many milliseconds. */
const TIME_LIMIT = 40_000;

// `npm run bench -- WORD…` measures only the figures whose names contain all these words.
// The first three arguments are `node`, `run.mjs` and `bench`.
const { positionals: words } = parseArgs({ args: process.argv.slice(3), allowPositionals: true });
const wanted = figures.filter(({ name }) => words.every((word) => name.includes(word)));

const [emptyPage, browser] = await Promise.all([
  serveEmptyPage(),
  chromium.launch(installedBrowser()),
  buildClient(),
]);
followRequests(browser);
const school = await startSchool();
let largeSchool: Promise<LocalSchool> | undefined;
const bench: Bench = {
  browser,
  school,
  largeSchool: () => (largeSchool ??= startLargeSchool()),
  emptyPage: emptyPage.address,
};
try {
  console.log(
    `Measured on a processor slowed down four times: the shortest of up to ${ROUNDS} times, or the median of as many comparisons.\n`,
  );
  for (const figure of wanted) {
    console.log(await measureFigure(figure, bench));
  }
} finally {
  await browser.close();
  emptyPage.stop();
  school.stop();
  (await largeSchool)?.stop();
}

/**
 * Measures a figure, alternating with the one that it is compared with, and checks whether it meets
 * its goal.
 */
async function measureFigure(
  { name, measure, comparedWith, goal }: Figure,
  bench: Bench,
): Promise<string> {
  const measureOnce = await measure(bench);
  const measureOther = await comparedWith?.(bench);
  const times: number[] = [];
  const others: number[] = [];
  const end = performance.now() + TIME_LIMIT;
  for (let round = 0; round < ROUNDS && (round < 3 || performance.now() < end); round++) {
    times.push(await measureOnce());
    if (measureOther) others.push(await measureOther());
  }
  // Open pages would slow down the next measurement.
  await Promise.all(bench.browser.contexts().map((context) => context.close()));
  const time = Math.min(...times);
  // The machine's speed changes over time, but seldom between two neighbouring measurements.
  const result = comparedWith
    ? median(times.map((one, round) => one / (others[round] ?? 0)))
    : time;
  const [shown, unit] = comparedWith ? [result.toFixed(2), "times"] : [result.toFixed(0), "ms"];
  const both = comparedWith
    ? ` (at best ${time.toFixed(0)} and ${Math.min(...others).toFixed(0)} ms)`
    : "";
  return `${result > goal ? "✗" : "✓"} ${name}: ${shown}, goal ${goal} ${unit}${both}`;
}

function median(numbers: number[]): number {
  return numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? 0;
}
