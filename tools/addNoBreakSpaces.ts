import type { Plugin } from "vite";
import { oneLetterWords } from "../src/core/documents/keepWordsTogether.ts";

/**
 * The files with the public site's Polish texts. Excludes the receipts for contact requests: users
 * save them to a file, which needs ordinary spaces.
 */
const siteFiles = /\/src\/site\/(?!contact\/\w+\.ts$)(?!.*english\.ts)[\w/]+\.tsx?$/;
const shortWords = new RegExp(`(?<=[\\s("„>][${oneLetterWords}]) (?=[\\p{L}\\d„])`, "giu");

/**
 * Puts a no-break space between a word of one letter and the next word. JavaScript treats it like
 * any other space, so this can safely change the whole module.
 */
export const addNoBreakSpaces = (): Plugin => ({
  name: "add-no-break-spaces",
  apply: "build",
  enforce: "pre",
  transform: {
    filter: { id: siteFiles },
    handler: (code) => ({ code: code.replace(shortWords, "\u00a0"), map: null }),
  },
});
