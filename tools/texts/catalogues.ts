import { resolve } from "node:path";
import type { Plugin } from "vite";
import { makeCatalogues } from "./makeCatalogues.ts";
import { pairFiles, readPairs } from "./readPairs.ts";

const name = "virtual:catalogues";
const id = `\0${name}`;

/** Offers the two catalogues, made from the pairs in every `english.ts`, as a module of the client. */
export function catalogues(): Plugin {
  return {
    name: "catalogues",
    configureServer(server) {
      // A table that did not exist yet is watched by nobody.
      server.watcher.on("add", (file) => {
        if (file.endsWith("/english.ts")) void server.restart();
      });
    },
    resolveId: (source) => (source === name ? id : undefined),
    load(source) {
      if (source !== id) return;
      const files = pairFiles();
      for (const file of files) this.addWatchFile(resolve(file));
      const { polish, english } = makeCatalogues(files.flatMap(readPairs));
      return `export const polishCatalogue = ${literal(polish)};
export const englishCatalogue = ${literal(english)};`;
    },
  };
}

/** Browsers read a large table faster as JSON than as code. */
const literal = (table: object) => `JSON.parse(${JSON.stringify(JSON.stringify(table))})`;
