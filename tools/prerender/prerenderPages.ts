import { type HtmlTagDescriptor, type Plugin, runnerImport } from "vite";
import { addNoBreakSpaces } from "../addNoBreakSpaces.ts";
import { filesOf } from "../bundleFiles.ts";
import { settingsInCode } from "../clientSettings.ts";
import { collectStyles } from "./collectStyles.ts";

/** Each page is rendered by the module with the same name. */
const pages = ["sign-in", "home"];

/**
 * Adds the HTML of the sign-in form and of the top of the home page to `index.html`, in both
 * languages. `public/first.js` shows it, so that the user can read and type before the client has
 * loaded.
 */
export function prerenderPages(): Plugin {
  return {
    name: "prerender-pages",
    apply: "build",
    async transformIndexHtml(_page, { bundle = {} }) {
      const files = filesOf(bundle, ["/index.html"]);
      const isInPage = (style: string) =>
        files.some((file) => file.type === "chunk" && file.moduleIds.includes(style));
      return (await Promise.all(pages.map((name) => templatesOf(name, isInPage)))).flat();
    },
  };
}

/** Returns a page's HTML in both languages, and its styles that `index.html` does not load. */
async function templatesOf(name: string, isInPage: (style: string) => boolean) {
  const { module } = await runnerImport<typeof import("./home")>(`./tools/prerender/${name}.tsx`, {
    configFile: false,
    define: settingsInCode,
    plugins: [collectStyles(), { ...addNoBreakSpaces(), apply: undefined }],
  });
  const style = [...module.styles].map(([file, text]) => (isInPage(file) ? "" : text)).join("");
  return [
    template(`${name}-pl`, module.render("pl")),
    template(`${name}-en`, module.render("en")),
    ...(style ? [template(`${name}-style`, `<style>${style}</style>`)] : []),
  ];
}

const template = (id: string, children: string): HtmlTagDescriptor => ({
  tag: "template",
  attrs: { id },
  children,
  injectTo: "body",
});
