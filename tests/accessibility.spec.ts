/*
 * Opens each listed screen in a real browser, at a wide and a narrow size, and scans it with axe
 * in the light and then the dark theme. A test also fails if the page scrolls sideways or reports
 * an error on the way. Tests are generated from the `screens` table when the module loads, one for
 * each combination of screen, person and width.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import type { AxeResults, RunOptions } from "axe-core";
import type { Person } from "../tools/localSchool";
import { press } from "../tools/press";
import { settled } from "../tools/settled";
import { showTheme } from "../tools/showTheme";
import { expect, test } from "./school";

interface Screen {
  address: string;
  /** Whose screen it is, one scan for each; nobody's when absent. */
  as?: Person[];
  /** What to press first, one after another: dialogs are scanned like screens. */
  press?: string[];
}

/** Every screen of the product has its line here. */
const screens: Screen[] = [
  { address: "/logowanie" },
  { address: "/logowanie?school=DEMO&student=1" },
  { address: "/odzyskaj" },
  { address: "/odzyskaj?token=1" },
  { address: "/odzyskaj?token=1&purpose=magic" },
  { address: "/nieznana-strona" },
  { address: "/app", as: ["student", "parent", "teacher", "director", "district_admin"] },
  { address: "/app/nieznany-widok", as: ["teacher"] },
  { address: "/app/attendance-session", as: ["teacher"] },
  { address: "/app/review", as: ["teacher"], press: ["Zaproponuj kryteria"] },
  { address: "/app/review", as: ["teacher"], press: ["Do sprawdzenia", "Sprawdź"] },
  { address: "/app/review", as: ["parent"] },
  { address: "/app/grades", as: ["teacher", "parent"] },
  { address: "/app/lessons", as: ["teacher"], press: ["Dodaj lekcję"] },
  { address: "/app/materials", as: ["teacher"], press: ["Dodaj materiał", "Dodaj pytanie"] },
  { address: "/app/assignments", as: ["teacher"], press: ["Komórka jak miasto", "Historia"] },
  { address: "/app/consents", as: ["parent"], press: ["Wizerunek"] },
  { address: "/app/tickets", as: ["director"], press: ["Projektor", "Archiwizuj"] },
];

/**
 * Read once as source text, to be run inside each page. The path is relative to the directory in
 * which the tests are started.
 */
const axe = readFileSync("node_modules/axe-core/axe.min.js", "utf8");

// Without `as`, the list holds a single `undefined`, so the inner loop still runs once, with
// nobody signed in.
for (const { address, as = [undefined], press: names = [] } of screens) {
  for (const person of as) {
    // Playwright needs distinct titles within a file, so the presses are part of the name:
    // "/app/consents, as parent, Wizerunek, 390 px".
    const title = [address, person && `as ${person}`, ...names].filter(Boolean).join(", ");
    for (const width of [1440, 390]) {
      test(`${title}, ${width} px`, async ({ page, signIn }) => {
        // Collected from before the first navigation, so that errors during sign-in and loading
        // count as well.
        const errors: string[] = [];
        page.on("pageerror", (error) => errors.push(error.message));
        page.on("console", (line) => {
          if (line.type() === "error") errors.push(`${line.text()} ${line.location().url}`);
        });

        await page.setViewportSize({ width, height: 900 });
        if (person) await signIn(page, person);
        await page.goto(address);
        await settled(page);
        // Waits after each press, because the next name may only appear in what the last one
        // opened.
        for (const name of names) {
          await press(page, name);
          await settled(page);
        }

        // Runs only after the last navigation: a newly loaded document would lose the global `axe`
        // that `scan` calls.
        await page.evaluate(axe);
        expect(await scan(page, {})).toEqual([]);
        await showTheme(page, "dark");
        // Only colours differ between the themes.
        expect(await scan(page, { runOnly: ["color-contrast"] })).toEqual([]);

        // The browser limits scrolling to the width of the content, so the position stays 0 if
        // everything fits. An instant scroll keeps `scrollX` from being read halfway through an
        // animation.
        const sideways = await page.evaluate(() => {
          scrollTo({ left: 1000, behavior: "instant" });
          return scrollX;
        });
        expect(sideways, "the page scrolls sideways").toBe(0);
        expect(errors).toEqual([]);
      });
    }
  }
}

/** What a person who relies on assistive technology would seriously stumble over. */
async function scan(page: Page, options: RunOptions): Promise<string[]> {
  // The callback runs in the browser and cannot see variables of the test, so the options are
  // passed as an argument.
  const { violations } = (await page.evaluate(
    (options) => (window as unknown as { axe: typeof import("axe-core") }).axe.run(options),
    options,
  )) as AxeResults;
  // Gives one text for each offending element, so that a failed comparison with `[]` shows its
  // HTML. Violations of lower impact are ignored.
  return violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .flatMap(({ help, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
    );
}
