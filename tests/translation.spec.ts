import { test as base, expect } from "@playwright/test";
import { buildPage } from "./buildPage";

// `translatedPage.tsx` adds these functions to the page. `findDifference` compares an updated page
// with a newly rendered one. `isRestored` tells whether switching back restores the Polish HTML.
declare function findDifference(seed: number, steps: number): Promise<string | undefined>;
declare function translateHtml(html: string): [english: string, isRestored: boolean];

const test = base.extend<object, { script: string }>({
  script: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of fixtures from it.
    async ({}, use) => {
      await use(await buildPage("tests/translatedPage.tsx"));
    },
    { scope: "worker" },
  ],
  page: async ({ page, script }, use) => {
    await page.addScriptTag({ content: script });
    await use(page);
  },
});

test("the product's texts are translated, and users' texts are not", async ({ page }) => {
  const cases = [
    ['<p title="Oceny">Oceny <b>Jan</b></p>', '<p title="Grades">Grades <b>Jan</b></p>'],
    [
      '<p translate="no" title="Oceny">Oceny <b translate="yes">Oceny</b></p>',
      '<p translate="no" title="Oceny">Oceny <b translate="yes">Grades</b></p>',
    ],
    [
      '<textarea placeholder="Szukaj">Oceny</textarea>',
      '<textarea placeholder="Search">Oceny</textarea>',
    ],
    ['<div contenteditable=""><p>Oceny</p></div>', '<div contenteditable=""><p>Oceny</p></div>'],
    ["<code>Oceny</code>", "<code>Oceny</code>"],
    ["<svg><text>Oceny</text></svg>", "<svg><text>Grades</text></svg>"],
    ["<option>Oceny</option>", '<option value="Oceny">Grades</option>'],
    ['<option value="1">Oceny</option>', '<option value="1">Grades</option>'],
  ] as const;
  for (const [polish, english] of cases) {
    expect(await page.evaluate((html) => translateHtml(html), polish)).toEqual([english, true]);
  }
});

test("a translated page that React has updated looks like a newly rendered one", async ({
  page,
}) => {
  for (let seed = 1; seed <= 40; seed++) {
    expect(await page.evaluate((seed) => findDifference(seed, 40), seed)).toBeUndefined();
  }
});
