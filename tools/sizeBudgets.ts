/*
 * Measures what each start address downloads and stops the build when that exceeds the limit. The
 * size that counts is gzipped, while the report of what grew compares uncompressed lengths for
 * each package or folder with those of an earlier build. English files are checked separately,
 * against their own limit.
 */
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import type { Plugin } from "vite";
import { type BuiltFile, filesOf } from "./bundleFiles";
import { clientModule, startViews } from "./codeSplitting";
import { translationModule } from "./texts/englishParts";

/**
 * How many gzipped kilobytes of scripts and styles the first visit to an address may load, and how
 * many more in English.
 */
export const sizeBudgets = [
  { address: "/", kilobytes: 160, english: 35, screens: ["src/site/home/HomePage.tsx"] },
  { address: "/logowanie", kilobytes: 120, english: 30, screens: ["src/sign-in/LoginPage.tsx"] },
  ...startViews.map((view) => ({
    address: `/app with ${view}`,
    kilobytes: 190,
    english: 45,
    screens: ["src/frame/Application.tsx", view],
  })),
];

/** For each address, the sizes of packages and source folders before compression. */
type Contents = Record<string, Record<string, number>>;
/**
 * Written only after every check has passed, so a failed build leaves the earlier lengths in place
 * for comparison.
 */
const lastContentsFile = ".cache/client-contents.json";

/** Makes the build fail if an address exceeds its budget, and reports what grew. */
export function keepSizeBudgets(): Plugin {
  return {
    name: "size-budgets",
    enforce: "post",
    generateBundle(_options, bundle) {
      // Without this file, as in a first build, every source counts as grown from zero.
      const last: Contents = existsSync(lastContentsFile)
        ? JSON.parse(readFileSync(lastContentsFile, "utf8"))
        : {};
      const contents: Contents = {};

      const check = (address: string, files: BuiltFile[], kilobytes: number) => {
        const sources = lengthsOf(files);
        const size = files.reduce((sum, file) => sum + gzipped(file), 0);
        // A kilobyte is 1000 bytes here, as in `formatSize`: with a budget of 160, 160,000 bytes
        // still pass and 160,001 fail.
        if (size > kilobytes * 1000) {
          const growth = Object.entries(sources)
            .map(([source, length]) => ({ source, more: length - (last[address]?.[source] ?? 0) }))
            .filter(({ more }) => more > 0)
            .sort((a, b) => b.more - a.more);
          // Throws, so neither the remaining addresses are checked nor the file is written.
          this.error(
            [
              `${address} downloads ${formatSize(size)} of script and style; its budget is ${kilobytes} KB.`,
              "What grew since the last build within its budget, before compression:",
              ...growth.slice(0, 10).map(({ source, more }) => `  ${source}: +${formatSize(more)}`),
            ].join("\n"),
          );
        }
        contents[address] = sources;
      };

      for (const { address, kilobytes, english, screens } of sizeBudgets) {
        const files = filesOf(bundle, ["/index.html", clientModule, ...screens]);
        const englishFiles = filesOf(bundle, [clientModule, ...screens].map(translationModule));
        check(address, files, kilobytes);
        // Leaves out files that the address loads in any language, since they already count
        // towards its main budget.
        check(
          `The English of ${address}`,
          englishFiles.filter((file) => !files.includes(file)),
          english,
        );
      }
      writeFileSync(lastContentsFile, JSON.stringify(contents));
    },
  };
}

/**
 * Adds up the lengths by source. Assets such as style sheets have no modules, so they count
 * towards the size but are missing here.
 */
function lengthsOf(files: BuiltFile[]): Record<string, number> {
  const lengths: Record<string, number> = {};
  for (const file of files) {
    for (const [id, { renderedLength }] of Object.entries(
      file.type === "chunk" ? file.modules : {},
    )) {
      const source =
        /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(id)?.[1] ??
        id.replace(/^.*[/:]src\//, "src/").replace(/\/[^/]*$/, "");
      lengths[source] = (lengths[source] ?? 0) + renderedLength;
    }
  }
  return lengths;
}

/**
 * Compresses each file by itself, since the browser downloads them separately.
 */
const gzipped = (file: BuiltFile) =>
  gzipSync(file.type === "chunk" ? file.code : file.source).length;

const formatSize = (bytes: number) => `${(bytes / 1000).toFixed(1)} KB`;
