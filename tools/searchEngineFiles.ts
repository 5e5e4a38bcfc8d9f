/*
 * Writes `robots.txt` and `sitemap.xml` into the build's output. The paths come from the site's
 * own modules, which are loaded during the build, so a page added to `sitePaths` gets into the
 * sitemap without a change here.
 */
import { type Plugin, runnerImport } from "vite";
import { publicOrigin } from "../service/publicOrigin.ts";

/** Search engines must not visit these. */
const excludedPaths = [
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

/**
 * Creates the files that tell search engines which pages exist in each language, and which to
 * ignore.
 */
export function searchEngineFiles(): Plugin {
  return {
    name: "search-engine-files",
    apply: "build",
    async generateBundle() {
      const [{ sitePaths }, { localePath }] = await Promise.all([
        load<typeof import("../src/site/sitePaths")>("./src/site/sitePaths.ts"),
        load<typeof import("../src/core/locale/locale")>("./src/core/locale/locale.ts"),
      ]);
      // Lists all Polish addresses first, then the same pages in English, so ten paths give twenty
      // addresses.
      const addresses = (["pl", "en"] as const).flatMap((locale) =>
        sitePaths.map((path) => publicOrigin + localePath(path, locale)),
      );
      const files = {
        "robots.txt": [
          "User-agent: *",
          "Allow: /",
          ...excludedPaths.map((path) => `Disallow: ${path}`),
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
        // `fileName` keeps the exact name, where `name` would let the bundler add a hash.
        this.emitFile({ type: "asset", fileName, source: `${lines.join("\n")}\n` });
      }
    },
  };
}

/**
 * Runs a TypeScript module of the project and returns its exports. Without `configFile: false`,
 * Vite would also load the project's configuration for it.
 */
const load = async <Module>(file: string) =>
  (await runnerImport<Module>(file, { configFile: false })).module;
