import type { Browser, BrowserContextOptions } from "@playwright/test";
import { type PictureKind, pictureKinds } from "../../src/site/showcase/screenPictures";
import {
  type ShowcaseScreen,
  showcasePerspectives,
} from "../../src/site/showcase/showcasePerspectives";
import { type Person, startSchool } from "../localSchool";
import { settled } from "../settled";
import { prepareScreen } from "./prepareScreen";
import { savePicture } from "./savePicture";

const people: Record<ShowcaseScreen["who"], Person> = {
  nauczyciel: "teacher",
  uczen: "student",
  rodzic: "parent",
  dyrektor: "director",
  admin: "school_admin",
  platforma: "corvanta_admin",
};

const devices: Record<PictureKind, BrowserContextOptions> = {
  desktop: { viewport: { width: 1440, height: 900 }, deviceScaleFactor: 1600 / 1440 },
  mobile: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  },
};

/**
 * Hide the banner, since the text around the pictures already says that the school is an example.
 * Stop animations, since they look slightly different each time, even when paused.
 */
const stillStyles = `
  .test-banner { display: none !important }
  *, ::before, ::after { animation: none !important }
`;

const qualities = { avif: 58, webp: 74 };

/**
 * Takes pictures of the showcase's screens, of all or only the given ones. Returns which files
 * changed.
 */
export async function saveScreens(browser: Browser, only: string[]): Promise<string[]> {
  const all = showcasePerspectives.flatMap((perspective) => perspective.screens);
  const unknown = only.filter((name) => !all.some(({ id }) => id === name));
  if (unknown.length) throw new Error(`The showcase has no screen ${unknown.join(", ")}.`);
  const screens = only.length ? all.filter(({ id }) => only.includes(id)) : all;
  const files: Promise<string[]>[] = [];
  for (const screen of screens) {
    for (const kind of ["desktop", "mobile"] as const) {
      const picture = await takeScreen(browser, screen, kind);
      // The next picture is taken while this one is resized.
      for (const width of pictureKinds[kind].widths) {
        files.push(
          savePicture(picture, `art/screens/${screen.id}-${kind}-${width}`, width, qualities),
        );
      }
    }
  }
  return (await Promise.all(files)).flat();
}

async function takeScreen(
  browser: Browser,
  { id, who, route }: ShowcaseScreen,
  kind: PictureKind,
): Promise<Buffer> {
  // A new server for each, so that no picture depends on an earlier one.
  const school = await startSchool();
  const context = await browser.newContext({
    ...devices[kind],
    baseURL: school.address,
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    reducedMotion: "reduce",
  });
  try {
    await context.clock.setFixedTime(Date.now());
    // Add the styles before the first frame: an element that was animated once keeps slightly
    // different edges.
    await context.addInitScript((rules) => {
      const sheet = new CSSStyleSheet();
      sheet.replaceSync(rules);
      document.adoptedStyleSheets = [sheet];
    }, stillStyles);
    await school.signIn(context, people[who]);
    const page = await context.newPage();
    await page.goto(route);
    await settled(page);
    await prepareScreen[id]?.(page);

    // Remove what comes from the last action: the pointer, the caret and toasts.
    await page.mouse.move(0, 0);
    await page.evaluate(() => {
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    });
    await page.locator(".toast").waitFor({ state: "hidden" });
    await settled(page);
    return await page.screenshot({ animations: "disabled" });
  } finally {
    await context.close();
    school.stop();
  }
}
