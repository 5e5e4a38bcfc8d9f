import { type HtmlTagDescriptor, type Plugin, runnerImport } from "vite";
import { filesOf } from "../bundleFiles.ts";
import { settingsInCode } from "../clientSettings.ts";
import { keepShortWords } from "../keepShortWords.ts";
import { gatherStyles } from "./gatherStyles.ts";

/** Each is rendered by the module with the same name. */
const pictures = ["sign-in", "home"];

/**
 * Adds to the page, in both languages, what most first visits start with: the sign-in form and the
 * top of the home page. They are visible and accept input before the client has loaded.
 * `public/first.js` shows them.
 */
export function firstPictures(): Plugin {
  return {
    name: "first-pictures",
    apply: "build",
    async transformIndexHtml(_page, { bundle = {} }) {
      const files = filesOf(bundle, ["/index.html"]);
      const hasStyle = (style: string) =>
        files.some((file) => file.type === "chunk" && file.moduleIds.includes(style));
      return (await Promise.all(pictures.map((name) => templatesOf(name, hasStyle)))).flat();
    },
  };
}

async function templatesOf(name: string, hasStyle: (style: string) => boolean) {
  const { module } = await runnerImport<typeof import("./home")>(
    `./tools/firstPicture/${name}.tsx`,
    {
      configFile: false,
      define: settingsInCode,
      plugins: [gatherStyles(), { ...keepShortWords(), apply: undefined }],
    },
  );
  const style = [...module.styles].map(([file, text]) => (hasStyle(file) ? "" : text)).join("");
  return [
    template(`${name}-pl`, module.draw("pl")),
    template(`${name}-en`, module.draw("en")),
    ...(style ? [template(`${name}-style`, `<style>${style}</style>`)] : []),
  ];
}

const template = (id: string, children: string): HtmlTagDescriptor => ({
  tag: "template",
  attrs: { id },
  children,
  injectTo: "body",
});
