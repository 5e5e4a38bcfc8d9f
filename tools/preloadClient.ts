import type { HtmlTagDescriptor, Plugin } from "vite";
import { filesOf } from "./bundleFiles.ts";
import { clientModule } from "./codeSplitting.ts";

/**
 * Adds links to the page for the files that every address needs, so that they start to load before
 * the first script imports them. That script also runs without waiting for the rest of the page.
 */
export function preloadClient(): Plugin {
  return {
    name: "preload-client",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler: (page, { bundle = {} }) => ({
        html: page.replace('<script type="module"', '<script type="module" async'),
        tags: filesOf(bundle, [clientModule])
          .map(({ fileName }) => `/${fileName}`)
          .filter((address) => !page.includes(address))
          .map(linkTo),
      }),
    },
  };
}

function linkTo(href: string): HtmlTagDescriptor {
  const rel = href.endsWith(".css") ? "stylesheet" : "modulepreload";
  return { tag: "link", attrs: { rel, crossorigin: true, href }, injectTo: "head" };
}
