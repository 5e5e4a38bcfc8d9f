/*
 * Takes a screenshot of each SVG drawing in a browser and saves it in the widths and formats that
 * its use needs. All drawings share one page, so they are loaded one after another, while the
 * files of a single drawing are made at the same time.
 */
import { readFileSync } from "node:fs";
import type { Browser } from "@playwright/test";
import { type Qualities, savePicture } from "./savePicture";

/** The qualities of the two formats. If they were lower, the skies would show bands of colour. */
const webp = 91;
const avif = 68;

/** Drawings whose pictures are saved in `art/photos`. */
const photos = ["classroom", "family", "lesson", "office", "pupil", "room", "school"];

/**
 * From the drawing's name to the picture's: `scenes/teacher.svg` becomes
 * `public/art/marketing/avatar-teacher.webp`.
 */
const portraits = {
  teacher: "avatar-teacher",
  student: "avatar-student-photo",
  parent: "avatar-parent",
  director: "avatar-director",
};

/** Makes pictures of the drawings in `scenes`, and returns which files changed. */
export async function saveDrawings(browser: Browser): Promise<string[]> {
  const page = await browser.newPage({
    viewport: { width: 1916, height: 1024 },
    deviceScaleFactor: 2,
  });

  async function save(drawing: string, widths: Record<string, number>, qualities: Qualities) {
    const svg = readFileSync(new URL(`scenes/${drawing}.svg`, import.meta.url), "utf8");
    // Without these styles, the body's default margin would shift and narrow the drawing.
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
    // Places that the drawing leaves empty stay transparent instead of turning white.
    const source = await page.locator("svg").screenshot({ omitBackground: true });
    const files = Object.entries(widths).map(([name, width]) =>
      savePicture(source, name, width, qualities),
    );
    return (await Promise.all(files)).flat();
  }

  const changed: string[] = [];
  // Wait for each drawing, since the next `setContent` replaces it in the shared page.
  for (const name of photos) {
    const widths = widthsOf(`art/photos/${name}`, [600, 960, 1344]);
    changed.push(...(await save(name, widths, { avif, webp })));
  }
  const hero = widthsOf("campaign-20261017/hero", [960, 1916]);
  changed.push(...(await save("hero", hero, { webp })));
  const learning = widthsOf("campaign-20261018/learning", [640, 960, 1536]);
  changed.push(...(await save("learning", learning, { webp })));

  for (const [who, name] of Object.entries(portraits))
    changed.push(...(await save(who, { [`art/marketing/${name}`]: 480 }, { webp })));

  await page.close();
  return changed;
}

/**
 * `widthsOf("a", [600, 960])` gives `{ "a-600": 600, "a-960": 960 }`.
 */
const widthsOf = (name: string, widths: number[]) =>
  Object.fromEntries(widths.map((width) => [`${name}-${width}`, width]));
