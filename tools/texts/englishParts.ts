/*
 * Rewrites dynamic imports so that a page's translations can load beside its code. The transform
 * wraps an `import()` whose target has translations and hands over a loader for the target's
 * virtual module. Loading that module generates code that imports further virtual modules and adds
 * the file's own texts. Both steps ask the same index, which the development server replaces when
 * a source file changes.
 */
import { relative } from "node:path";
import { parseSync } from "oxc-parser";
import type { Plugin } from "vite";
import { createEnglishIndex, resolveImport } from "./englishIndex.ts";
import { makeCatalogues } from "./makeCatalogues.ts";

/**
 * Each source file has a virtual module with its translations, which imports those of the file's
 * imports.
 */
export const translationModule = (file: string) => `virtual:${file}?english`;
/**
 * The \0 is optional because the name is tested both as written in an import and as the resolved
 * id.
 */
const translationModuleName = /^\0?virtual:(.*)\?english$/;

const translationFolder = "/src/core/translation";

/**
 * Loads translations together with the code that shows them: in English, each `import()` also loads
 * the translations of its files. Developers only add them to the nearest `english.ts`.
 */
export function englishParts(): Plugin {
  // The index caches what it has read, so it is replaced rather than updated.
  let translationsOf = createEnglishIndex();
  // A file without own translations still counts if its imports have some.
  const hasEnglish = (file: string) => {
    const { pairs, imports } = translationsOf(file);
    return pairs.length + imports.length > 0;
  };

  return {
    name: "english-parts",
    enforce: "post",
    configureServer({ watcher, environments, ws }) {
      const { moduleGraph } = environments.client;
      watcher.on("all", (_event, file) => {
        if (!/\.tsx?$/.test(file)) return;
        translationsOf = createEnglishIndex();
        for (const [id, module] of moduleGraph.idToModuleMap) {
          if (translationModuleName.test(id)) moduleGraph.invalidateModule(module);
        }
        // Other changes just invalidate the virtual modules, which are then generated anew at the
        // next request.
        if (file.endsWith("/english.ts")) ws.send({ type: "full-reload" });
      });
    },
    // By Rollup's convention, the \0 keeps other plugins from treating the id as a file.
    resolveId: (source) => (translationModuleName.test(source) ? `\0${source}` : undefined),
    load(id) {
      const [, file] = translationModuleName.exec(id) ?? [];
      if (!file) return;
      const { pairs, imports } = translationsOf(file);
      const lines = imports.map((one) => `import ${JSON.stringify(translationModule(one))};`);
      if (pairs.length) {
        const { polish, english } = makeCatalogues(pairs);
        lines.push(
          `import { addTexts } from "${translationFolder}/englishDocument.ts";`,
          `addTexts(${JSON.stringify(polish)}, ${JSON.stringify(english)});`,
        );
      }
      return lines.join("\n");
    },
    transform(code, id) {
      // The index works with forward slashes and paths relative to the root: with /app as the
      // working directory, /app/src/a.tsx becomes src/a.tsx.
      const file = relative(process.cwd(), id).replaceAll("\\", "/");
      if (!/^src\/(?!core\/translation\/).*(?<!\.test)\.tsx?$/.test(file)) return;

      // The positions below refer to `code` as earlier plugins left it, so slices come from there
      // and not from the file on disk.
      let newCode = code;
      const loaders: string[] = [];
      // Start with the last import, so that the positions of the others stay correct.
      for (const { start, end, moduleRequest } of findImports(id, code).reverse()) {
        // The range includes the quotes, so one character is cut off at each end.
        const name = code.slice(moduleRequest.start + 1, moduleRequest.end - 1);
        const target = resolveImport(file, name);
        if (!target || !hasEnglish(target)) continue;
        const loader = `__english${loaders.length}`;
        loaders.push(
          `function ${loader}() { return import(${JSON.stringify(translationModule(target))}); }`,
        );
        // For example, `import("./Page")` becomes `__withEnglish(import("./Page"), __english0)`.
        // The loader is passed as a function, so the translations are not requested until it is
        // called.
        newCode = `${newCode.slice(0, start)}__withEnglish(${newCode.slice(start, end)}, ${loader})${newCode.slice(end)}`;
      }
      if (!loaders.length) return;
      // Joined to the first line without a line break, so the lines of the code keep their
      // numbers. The loaders can stand at the end because function declarations are hoisted.
      const helper = `import { withEnglish as __withEnglish } from "${translationFolder}/showLanguage.ts";`;
      return { code: [helper + newCode, ...loaders].join("\n"), map: null };
    },
  };
}

/**
 * The quick search for "import(" saves parsing files that have no dynamic import.
 */
const findImports = (file: string, code: string) =>
  code.includes("import(") ? parseSync(file, code).module.dynamicImports : [];
