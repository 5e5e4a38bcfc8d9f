import { readFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import type { Plugin } from "vite";

// Without the ending, which would have the bundler take it for a style again.
const gathered = /^\0gathered:(.*)\.$/;

/** Leaves the styles that modules import to `styles`, since no page is there to take them. */
export const gatherStyles = (): Plugin => ({
  name: "gather-styles",
  enforce: "pre",
  resolveId: (source, importer = "") =>
    source.endsWith(".css") ? `\0gathered:${resolve(dirname(importer), source)}.` : undefined,
  load(id) {
    const [, file] = gathered.exec(id) ?? [];
    if (!file) return;
    const text = readFileSync(file, "utf8")
      .replace(/\/\*.*?\*\//gs, "")
      .replace(/\s+/g, " ");
    return `import { styles } from "/tools/firstPicture/styles.ts";
      styles.set(${JSON.stringify(file)}, ${JSON.stringify(text)});`;
  },
});
