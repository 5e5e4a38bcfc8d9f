import type { Plugin } from "vite";
import { oneLetterWords } from "../src/core/documents/keepWordsTogether.ts";

/** A text of the public site; what a receipt says is saved to a file, where plain blanks are meant. */
const prose = /\/src\/site\/(?!contact\/\w+\.ts$)(?!.*english\.ts)[\w/]+\.tsx?$/;
const shortWords = new RegExp(`(?<=[\\s("„>][${oneLetterWords}]) (?=[\\p{L}\\d„])`, "giu");

/**
 * Ties words of one letter to the next word. In code a no-break space is a space like any other, so
 * the whole module may be rewritten.
 */
export const keepShortWords = (): Plugin => ({
  name: "keep-short-words",
  apply: "build",
  enforce: "pre",
  transform: {
    filter: { id: prose },
    handler: (code) => ({ code: code.replace(shortWords, "\u00a0"), map: null }),
  },
});
