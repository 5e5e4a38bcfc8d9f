import { parseArgs } from "node:util";
import { type BrowserContextOptions, chromium } from "@playwright/test";
import { allRoles } from "../src/core/school/roles";
import buildClient from "./buildClient";
import { installedBrowser } from "./chromium";
import { type Person, startSchool } from "./localSchool";
import { pressByName } from "./pressByName";
import { followRequests, settled } from "./settled";
import { showTheme } from "./showTheme";

const people = [
  ...allRoles.map((role) => role.toLowerCase() as Person),
  // The owners of learning spaces.
  "own_teacher",
  "own_parent",
] as const;

const usage = `npm run look -- ADDRESS… [--as ROLE] [--en] [--full] [--press NAME]…

Takes screenshots of addresses: wide and narrow, light and dark.

  --as ROLE     signed in: ${people.join(", ")}
  --en          in English
  --full        the whole page, not only what fits the window
  --press NAME  presses the button, link or text of that name first; may be repeated

npm run look -- /app/grades /app/messages --as teacher --press "Dodaj ocenę"`;

const { values: options, positionals: paths } = parseArgs({
  // The command is `node tools/run.mjs look …`.
  args: process.argv.slice(3),
  allowPositionals: true,
  options: {
    as: { type: "string" },
    en: { type: "boolean" },
    full: { type: "boolean" },
    press: { type: "string", multiple: true },
  },
});
const person = people.find((name) => name === options.as?.toLowerCase());
if (!paths.length || (options.as && !person)) {
  console.error(usage);
  process.exit(1);
}

const [browser] = await Promise.all([chromium.launch(installedBrowser()), buildClient()]);
followRequests(browser);
const school = await startSchool();
try {
  const storageState = await signIn();
  const shots = paths.flatMap((path) =>
    [1440, 390].map((width) => takeScreenshots(path, width, storageState)),
  );
  console.log((await Promise.all(shots)).flat().join("\n"));
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
} finally {
  await browser.close();
  school.stop();
}

async function signIn() {
  const context = await browser.newContext();
  if (person) await school.signIn(context, person);
  return context.storageState();
}

async function takeScreenshots(
  path: string,
  width: number,
  storageState: BrowserContextOptions["storageState"],
): Promise<string[]> {
  const isPhone = width < 760;
  const page = await browser.newPage({
    baseURL: school.address,
    storageState,
    viewport: { width, height: isPhone ? 844 : 900 },
    isMobile: isPhone,
    hasTouch: isPhone,
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    // A screenshot of a whole page must include what otherwise appears only when the user scrolls
    // there.
    reducedMotion: options.full ? "reduce" : "no-preference",
  });
  page.setDefaultTimeout(15_000);
  page.on("pageerror", (error) => console.error(`${path}: ${error.message}`));

  await page.goto(options.en ? `/en${path}` : path);
  await settled(page);
  for (const name of options.press ?? []) {
    await pressByName(page, name);
    await settled(page);
  }
  if (options.full) {
    const lazyPictures = page.locator('img[loading="lazy"]');
    await lazyPictures.evaluateAll(async (pictures: HTMLImageElement[]) => {
      for (const picture of pictures) picture.loading = "eager";
      await Promise.allSettled(pictures.map((picture) => picture.decode()));
    });
  }

  const files: string[] = [];
  for (const theme of ["light", "dark"] as const) {
    await showTheme(page, theme);
    const nameParts = [path.replace(/\W+/g, "-"), options.as, options.en && "en", width, theme];
    const file = `.cache/look/${nameParts.filter(Boolean).join("-").replace(/^-+/, "")}.png`;
    await page.screenshot({ path: file, fullPage: options.full, animations: "disabled" });
    files.push(file);
  }
  return files;
}
