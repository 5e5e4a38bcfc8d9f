import { gzipSync } from "node:zlib";
import type { Plugin, Rolldown } from "vite";

/** What the first visit to an address may download of script and style, in gzipped kilobytes. */
export const sizeBudgets = [
  { address: "/logowanie", kilobytes: 140, screens: ["src/sign-in/LoginPage.tsx"] },
  { address: "/app", kilobytes: 230, screens: ["src/frame/Application.tsx"] },
];

/** Fails the build when an address has outgrown its budget, and names what weighs most. */
export function keepSizeBudgets(): Plugin {
  return {
    name: "size-budgets",
    apply: "build",
    enforce: "post",
    generateBundle(_options, bundle) {
      for (const { address, kilobytes, screens } of sizeBudgets) {
        const files = filesOf(bundle, screens);
        const size = files.reduce((sum, file) => sum + gzipped(file), 0);
        if (size > kilobytes * 1000) {
          this.error(
            [
              `${address} downloads ${kilo(size)} of script and style; its budget is ${kilobytes} KB.`,
              ...files.map((file) => `  ${file.fileName}: ${kilo(gzipped(file))}`),
              "The heaviest sources in these files, before compression:",
              ...heaviest(files).map(([source, length]) => `  ${source}: ${kilo(length)}`),
            ].join("\n"),
          );
        }
      }
    },
  };
}

type File = Rolldown.OutputChunk | Rolldown.OutputAsset;

/** The files that the page fetches for the screens: their chunks, all that those import, and styles. */
function filesOf(bundle: Rolldown.OutputBundle, screens: string[]): File[] {
  const names = new Set<string>();
  const add = (name: string) => {
    const file = bundle[name];
    if (!file || names.has(name)) return;
    names.add(name);
    if (file.type !== "chunk") return;
    for (const other of [...file.imports, ...(file.viteMetadata?.importedCss ?? [])]) add(other);
  };
  for (const file of Object.values(bundle)) {
    if (file.type !== "chunk") continue;
    const isScreen = screens.some((screen) => file.facadeModuleId?.endsWith(`/${screen}`));
    if (file.isEntry || isScreen) add(file.fileName);
  }
  return [...names].flatMap((name) => bundle[name] ?? []);
}

const gzipped = (file: File) => gzipSync(file.type === "chunk" ? file.code : file.source).length;

const kilo = (bytes: number) => `${(bytes / 1000).toFixed(1)} KB`;

/** The packages and source folders that take the most room. */
function heaviest(files: File[]): [string, number][] {
  const lengths = new Map<string, number>();
  for (const file of files) {
    for (const [id, { renderedLength }] of Object.entries(
      file.type === "chunk" ? file.modules : {},
    )) {
      const source =
        /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(id)?.[1] ??
        id.replace(/^.*\/src\//, "src/").replace(/\/[^/]*$/, "");
      lengths.set(source, (lengths.get(source) ?? 0) + renderedLength);
    }
  }
  return [...lengths].sort(([, a], [, b]) => b - a).slice(0, 12);
}
