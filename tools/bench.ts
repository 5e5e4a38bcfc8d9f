import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import { type Figure, figures } from "./bench/figures";
import type { Bench } from "./bench/measures";
import { serveEmptyPage } from "./bench/serveEmptyPage";
import buildClient from "./buildClient";
import { chromiumPath } from "./chromium";
import { startSchool } from "./localSchool";

const ROUNDS = 12;
/** A busy machine is given up on after this long, for each figure. */
const PATIENCE = 20_000;

const { positionals: words } = parseArgs({ args: process.argv.slice(3), allowPositionals: true });
const wanted = figures.filter(({ name }) => words.every((word) => name.includes(word)));

const [emptyPage, browser] = await Promise.all([
  serveEmptyPage(),
  chromium.launch({ executablePath: chromiumPath() }),
  buildClient(),
]);
const school = await startSchool();
try {
  console.log(`On a processor slowed four times, the shortest of up to ${ROUNDS} times:\n`);
  for (const figure of wanted) {
    console.log(await judge(figure, { browser, school, emptyPage: emptyPage.address }));
  }
} finally {
  await browser.close();
  emptyPage.stop();
  school.stop();
}

/** Measures a figure, in turns with what it is compared with, and holds it against its goal. */
async function judge({ name, measure, against, goal }: Figure, bench: Bench): Promise<string> {
  const takes = [await measure(bench), await against?.(bench)];
  const shortest = [Infinity, Infinity];
  const end = performance.now() + PATIENCE;
  for (let round = 0; round < ROUNDS && (round < 3 || performance.now() < end); round++) {
    for (const [place, take] of takes.entries()) {
      if (take) shortest[place] = Math.min(shortest[place] ?? 0, await take());
    }
  }
  // Pages left open would take their share of the next figure's time.
  await Promise.all(bench.browser.contexts().map((context) => context.close()));
  const [time = 0, other = 0] = shortest;
  const figure = against ? time / other : time;
  const [shown, unit] = against ? [figure.toFixed(2), "times"] : [figure.toFixed(0), "ms"];
  const both = against ? ` (${time.toFixed(0)} ms and ${other.toFixed(0)} ms)` : "";
  return `${figure > goal ? "✗" : "✓"} ${name}: ${shown}, goal ${goal} ${unit}${both}`;
}
