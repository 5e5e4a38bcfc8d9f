import { readFileSync } from "node:fs";
import { minifySync, type Plugin } from "vite";

/** Minifies `public/first.js`: the first paint waits for it. */
export function minifyFirstScript(): Plugin {
  const fileName = "first.js";
  return {
    name: "minify-first-script",
    apply: "build",
    generateBundle() {
      const { code } = minifySync(fileName, readFileSync(`public/${fileName}`, "utf8"));
      this.emitFile({ type: "asset", fileName, source: code });
    },
  };
}
