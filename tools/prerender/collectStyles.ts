import { readFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import type { Plugin } from "vite";

// The dot at the end is needed, since the bundler treats names that end in `.css` as styles.
const collected = /^\0collected:(.*)\.$/;

/** Collects imported styles in `styles`, since there is no page that could load them. */
export const collectStyles = (): Plugin => ({
  name: "collect-styles",
  enforce: "pre",
  resolveId: (source, importer = "") =>
    source.endsWith(".css") ? `\0collected:${resolve(dirname(importer), source)}.` : undefined,
  load(id) {
    const [, file] = collected.exec(id) ?? [];
    if (!file) return;
    const text = readFileSync(file, "utf8")
      .replace(/\/\*.*?\*\//gs, "")
      .replace(/\s+/g, " ");
    return `import { styles } from "/tools/prerender/styles.ts";
      styles.set(${JSON.stringify(file)}, ${JSON.stringify(text)});`;
  },
});
