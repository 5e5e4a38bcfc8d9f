import type { Plugin } from "vite";

/** A text of the public site; what a receipt says is saved to a file, where plain blanks are meant. */
const prose = /\/src\/site\/(?!contact\/\w+\.ts$)(?!.*english\.ts)[\w/]+\.tsx?$/;
const shortWords = /(?<=[\s("„>][aiouwz]) (?=[\p{L}\d„])/giu;

/**
 * Polish leaves no word of one letter at the end of a line. In code a no-break space is a space like
 * any other, so the whole module may be rewritten.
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
