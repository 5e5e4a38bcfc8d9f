import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";
import { parseSync } from "oxc-parser";
import { findTexts } from "./findTexts.ts";
import { type Pair, pairFiles, readPairs } from "./readPairs.ts";
import { sourceFiles } from "./sourceFiles.ts";
import { usedTexts } from "./textParts.ts";

interface FileTranslations {
  /** The translations that load with a file. */
  pairs: Pair[];
  /** Imported files that have more translations. */
  imports: string[];
}

/** The server's folder. Stands for all texts of the server's responses. */
const SERVER = "service";
/**
 * The server sends a mission's steps one by one, already in the current language, so the client
 * needs no translations for them.
 */
const missionSteps = /^service\/adventure\/missions\/.+\//;

/**
 * Finds out which translations each source file needs. A translation loads with every file that
 * contains its Polish text, whichever `english.ts` it is in. If no file in the folder of that
 * `english.ts` contains the text, the text comes from data, such as the server's responses. Its
 * translation then loads with every file in the folder.
 */
export function createEnglishIndex(): (file: string) => FileTranslations {
  const pairs = new Map(
    pairFiles()
      .flatMap(readPairs)
      .map((pair) => [pair.polish, pair]),
  );
  const cache = new Map<string, FileTranslations>();
  const textsOfFiles = new Map<string, ReadonlySet<string>>();
  return translationsOf;

  function translationsOf(file: string): FileTranslations {
    const known = cache.get(file);
    if (known) return known;
    const translations: FileTranslations = { pairs: pairsOf(file), imports: [] };
    cache.set(file, translations);
    if (/\.tsx?$/.test(file) && !file.endsWith("/english.ts")) {
      const nearest = nearestEnglishFile(dirname(file));
      const imported = [...importsOf(file), ...(nearest ? [nearest] : [])];
      const withTranslations = imported.flatMap((one) => {
        const { pairs, imports } = translationsOf(one);
        return pairs.length ? one : imports;
      });
      translations.imports = [...new Set(withTranslations)];
    }
    return translations;
  }

  function pairsOf(file: string): Pair[] {
    if (file === SERVER) return [...pairs.values()].filter((pair) => holdsServerTexts(pair.file));
    if (file.endsWith("/english.ts")) return textsOfData(file);
    return [...textsIn(file)].flatMap((text) => pairs.get(text) ?? []);
  }

  function textsOfData(file: string): Pair[] {
    const own = sourceFiles([dirname(file)], /(?<!\.test|\/english)\.tsx?$/).map(textsIn);
    return readPairs(file).filter(({ polish }) => !own.some((texts) => texts.has(polish)));
  }

  function textsIn(file: string): ReadonlySet<string> {
    const known = textsOfFiles.get(file);
    if (known) return known;
    const { texts } = findTexts(file, readFileSync(file, "utf8"));
    const found = new Set(texts.flatMap(({ text }) => usedTexts(text)));
    textsOfFiles.set(file, found);
    return found;
  }
}

const holdsServerTexts = (file: string) => file.startsWith(SERVER) && !missionSteps.test(file);

/** The nearest `english.ts`. */
function nearestEnglishFile(folder: string): string | undefined {
  const file = `${folder}/english.ts`;
  if (existsSync(file)) return file;
  return folder.includes("/") ? nearestEnglishFile(dirname(folder)) : undefined;
}

/** The source files that a file imports statically. */
function importsOf(file: string): string[] {
  const { module } = parseSync(file, readFileSync(file, "utf8"));
  const needed = [
    ...module.staticImports
      .filter(({ entries }) => !entries.length || entries.some(({ isType }) => !isType))
      .map(({ moduleRequest }) => moduleRequest.value),
    ...module.staticExports
      .flatMap(({ entries }) => entries)
      .flatMap(({ isType, moduleRequest }) =>
        isType || !moduleRequest ? [] : moduleRequest.value,
      ),
  ];
  return [...new Set(needed)].flatMap((name) => resolveImport(file, name) ?? []);
}

/** The path of the source file that an import refers to. */
export function resolveImport(from: string, name: string): string | undefined {
  if (!name.startsWith(".")) return undefined;
  const path = join(dirname(from), name);
  return [path, `${path}.ts`, `${path}.tsx`].find(
    (file) => /\.tsx?$/.test(file) && existsSync(file),
  );
}
