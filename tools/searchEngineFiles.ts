import { type Plugin, runnerImport } from "vite";
import { publicOrigin } from "../service/publicOrigin.ts";

/** Nothing here is for strangers. */
const closed = [
  "/app",
  "/en/app",
  "/en/odzyskaj",
  "/en/potwierdz",
  "/api/",
  "/tablica/",
  "/potwierdz",
  "/odzyskaj",
  "/start",
  "/en/start",
];

/** Tells search engines which pages there are, in both languages, and what to leave alone. */
export function searchEngineFiles(): Plugin {
  return {
    name: "search-engine-files",
    apply: "build",
    async generateBundle() {
      const [{ module: site }, { module: locales }] = await Promise.all([
        runnerImport<typeof import("../src/site/pageMeta")>("./src/site/pageMeta.ts", alone),
        runnerImport<typeof import("../src/core/locale/locale")>(
          "./src/core/locale/locale.ts",
          alone,
        ),
      ]);
      const paths = Object.keys(site.pageMeta);
      const addresses = (["pl", "en"] as const).flatMap((locale) =>
        paths.map((path) => publicOrigin + locales.localePath(path, locale)),
      );
      const files = {
        "robots.txt": [
          "User-agent: *",
          "Allow: /",
          ...closed.map((path) => `Disallow: ${path}`),
          `Sitemap: ${publicOrigin}/sitemap.xml`,
        ],
        "sitemap.xml": [
          '<?xml version="1.0" encoding="UTF-8"?>',
          '<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">',
          ...addresses.map((address) => `  <url><loc>${address}</loc></url>`),
          "</urlset>",
        ],
      };
      for (const [fileName, lines] of Object.entries(files)) {
        this.emitFile({ type: "asset", fileName, source: `${lines.join("\n")}\n` });
      }
    },
  };
}

const alone = { configFile: false } as const;
