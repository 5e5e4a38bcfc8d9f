import { resolve } from "node:path";
import type { Plugin } from "vite";
import { makeCatalogues } from "./makeCatalogues.ts";
import { pairFiles, readPairs } from "./readPairs.ts";

const isLibrary = (file: string) => file.startsWith("src/templates/library/");

/** The English of the template library comes with the library, not with that of all screens. */
const parts = new Map([
  ["virtual:catalogues", (file: string) => !isLibrary(file)],
  ["virtual:catalogues/templates", isLibrary],
]);

/** Offers the two catalogues, made from the pairs in every `english.ts`, as modules of the client. */
export function catalogues(): Plugin {
  return {
    name: "catalogues",
    configureServer(server) {
      // A table that did not exist yet is watched by nobody.
      server.watcher.on("add", (file) => {
        if (file.endsWith("/english.ts")) void server.restart();
      });
    },
    resolveId: (source) => (parts.has(source) ? `\0${source}` : undefined),
    load(source) {
      const belongs = parts.get(source.slice(1));
      if (!belongs) return;
      const files = pairFiles().filter(belongs);
      for (const file of files) this.addWatchFile(resolve(file));
      const { polish, english } = makeCatalogues(files.flatMap(readPairs));
      return `export const polishCatalogue = ${literal(polish)};
export const englishCatalogue = ${literal(english)};`;
    },
  };
}

/** Browsers read a large table faster as JSON than as code. */
const literal = (table: object) => `JSON.parse(${JSON.stringify(JSON.stringify(table))})`;
