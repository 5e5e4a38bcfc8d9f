import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import { type Figure, figures } from "./bench/figures";
import { startLargeSchool } from "./bench/largeSchool";
import type { Bench } from "./bench/measures";
import { serveEmptyPage } from "./bench/serveEmptyPage";
import buildClient from "./buildClient";
import { chromiumPath } from "./chromium";
import { type LocalSchool, startSchool } from "./localSchool";
import { followRequests } from "./settled";

const ROUNDS = 25;
/** On a busy machine, stop measuring a figure after this many milliseconds. */
const PATIENCE = 40_000;

const { positionals: words } = parseArgs({ args: process.argv.slice(3), allowPositionals: true });
const wanted = figures.filter(({ name }) => words.every((word) => name.includes(word)));

const [emptyPage, browser] = await Promise.all([
  serveEmptyPage(),
  chromium.launch({ executablePath: chromiumPath() }),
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
    `Pages on a processor slowed four times, the shortest of up to ${ROUNDS} times, or the middle one of as many comparisons:\n`,
  );
  for (const figure of wanted) {
    console.log(await judge(figure, bench));
  }
} finally {
  await browser.close();
  emptyPage.stop();
  school.stop();
  (await largeSchool)?.stop();
}

/**
 * Measures a figure, alternating with the one that it is compared with, and checks it against its
 * goal.
 */
async function judge({ name, measure, against, goal }: Figure, bench: Bench): Promise<string> {
  const take = await measure(bench);
  const takeOther = await against?.(bench);
  const times: number[] = [];
  const others: number[] = [];
  const end = performance.now() + PATIENCE;
  for (let round = 0; round < ROUNDS && (round < 3 || performance.now() < end); round++) {
    times.push(await take());
    if (takeOther) others.push(await takeOther());
  }
  // Open pages would slow down the next measurement.
  await Promise.all(bench.browser.contexts().map((context) => context.close()));
  const time = Math.min(...times);
  // The machine's speed changes over time, but seldom between two neighbouring measurements.
  const figure = against ? middle(times.map((one, round) => one / (others[round] ?? 0))) : time;
  const [shown, unit] = against ? [figure.toFixed(2), "times"] : [figure.toFixed(0), "ms"];
  const both = against
    ? ` (at best ${time.toFixed(0)} and ${Math.min(...others).toFixed(0)} ms)`
    : "";
  return `${figure > goal ? "✗" : "✓"} ${name}: ${shown}, goal ${goal} ${unit}${both}`;
}

function middle(numbers: number[]): number {
  return numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? 0;
}
