import type { Plugin } from "vite";
import { filesOf } from "./bundleFiles.ts";
import { clientModule, firstScreens } from "./codeSplitting.ts";

/**
 * Tells the browser that the files of a first visit run at once. It then compiles them in the
 * background while they load, instead of each function at its first call.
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
          // The browser looks for this comment only in the first line.
          if (file.type === "chunk") file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}
