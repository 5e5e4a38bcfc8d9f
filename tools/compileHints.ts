import type { Plugin } from "vite";
import { filesOf } from "./bundleFiles.ts";
import { clientModule, firstScreens } from "./codeSplitting.ts";

/**
 * Tells the browser that what a first visit fetches is run at once: it then compiles these files while
 * they arrive, beside the page's own work, and not function by function as each is first called.
 */
export function compileHints(): Plugin {
  return {
    name: "compile-hints",
    apply: "build",
    enforce: "post",
    generateBundle: {
      order: "post",
      handler(_options, bundle) {
        for (const file of filesOf(bundle, ["/index.html", clientModule, ...firstScreens])) {
          // The browser reads it in the first line alone.
          if (file.type === "chunk") file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}
