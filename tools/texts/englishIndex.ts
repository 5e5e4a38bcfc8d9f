import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";
import { parseSync } from "oxc-parser";
import { findTexts } from "./findTexts.ts";
import { saidWith } from "./partsOf.ts";
import { type Pair, pairFiles, readPairs } from "./readPairs.ts";
import { sourceFiles } from "./sourceFiles.ts";

interface Part {
  /** The texts that come with a file. */
  pairs: Pair[];
  /** The files beneath it with which more texts come. */
  imports: string[];
}

/** What the school answers; no file of the client says it. */
const school = "service";
/** A mission's steps are asked for one by one, in the language of that moment; their hints stay at school. */
const missionSteps = /^service\/adventure\/missions\/.+\//;

/**
 * Tells which English goes with which source file. A pair comes with every file that says its
 * Polish, wherever the pair stands. One that no file under its `english.ts` says is there for what
 * those show of others, such as the school's data, so it comes with all of them.
 */
export function createEnglishIndex(): (file: string) => Part {
  const pairs = new Map(
    pairFiles()
      .flatMap(readPairs)
      .map((pair) => [pair.polish, pair]),
  );
  const parts = new Map<string, Part>();
  const said = new Map<string, ReadonlySet<string>>();
  return partOf;

  function partOf(file: string): Part {
    const known = parts.get(file);
    if (known) return known;
    const part: Part = { pairs: pairsOf(file), imports: [] };
    parts.set(file, part);
    if (/\.tsx?$/.test(file) && !file.endsWith("/english.ts")) {
      const beside = englishOf(dirname(file));
      const beneath = [...importsOf(file), ...(beside ? [beside] : [])];
      const speaking = beneath.flatMap((one) => {
        const { pairs, imports } = partOf(one);
        return pairs.length ? one : imports;
      });
      part.imports = [...new Set(speaking)];
    }
    return part;
  }

  function pairsOf(file: string): Pair[] {
    if (file === school) return [...pairs.values()].filter((pair) => isAnswer(pair.file));
    if (file.endsWith("/english.ts")) return saidElsewhere(file);
    return [...saidBy(file)].flatMap((text) => pairs.get(text) ?? []);
  }

  function saidElsewhere(file: string): Pair[] {
    const own = sourceFiles([dirname(file)], /(?<!\.test|\/english)\.tsx?$/).map(saidBy);
    return readPairs(file).filter(({ polish }) => !own.some((texts) => texts.has(polish)));
  }

  function saidBy(file: string): ReadonlySet<string> {
    const known = said.get(file);
    if (known) return known;
    const { texts } = findTexts(file, readFileSync(file, "utf8"));
    const found = new Set(texts.flatMap(({ text }) => saidWith(text)));
    said.set(file, found);
    return found;
  }
}

const isAnswer = (file: string) => file.startsWith(school) && !missionSteps.test(file);

/** The nearest `english.ts`. */
function englishOf(folder: string): string | undefined {
  const file = `${folder}/english.ts`;
  if (existsSync(file)) return file;
  return folder.includes("/") ? englishOf(dirname(folder)) : undefined;
}

/** The sources that a file needs before it runs. */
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
  return [...new Set(needed)].flatMap((name) => sourceAt(file, name) ?? []);
}

/** The source file that another one names in an import. */
export function sourceAt(from: string, name: string): string | undefined {
  if (!name.startsWith(".")) return undefined;
  const path = join(dirname(from), name);
  return [path, `${path}.ts`, `${path}.tsx`].find(
    (file) => /\.tsx?$/.test(file) && existsSync(file),
  );
}
