import { type Plugin, runnerImport } from "vite";

/**
 * Lets the page bring the sign-in form along in both languages, so that it stands, and takes what is
 * typed, before the client has been fetched. `public/first.js` shows it.
 */
export function signInPicture(): Plugin {
  return {
    name: "sign-in-picture",
    apply: "build",
    async transformIndexHtml() {
      const { module } = await runnerImport<typeof import("./drawSignIn")>(
        "./tools/firstPicture/drawSignIn.tsx",
        { configFile: false, plugins: [withoutStyles] },
      );
      return (["pl", "en"] as const).map((locale) => ({
        tag: "template",
        attrs: { id: `sign-in-${locale}` },
        children: module.drawSignIn(locale),
        injectTo: "body",
      }));
    },
  };
}

/** The page has them already. */
const withoutStyles: Plugin = {
  name: "without-styles",
  enforce: "pre",
  resolveId: (source) => (source.endsWith(".css") ? "\0style" : undefined),
  load: (id) => (id === "\0style" ? "" : undefined),
};
