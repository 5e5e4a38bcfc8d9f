import type { Rolldown } from "vite";

export type BuiltFile = Rolldown.OutputChunk | Rolldown.OutputAsset;

/**
 * The files that a page loads for some modules: their chunks, all that these import, and styles.
 * Each module is given as the end of its path.
 */
export function filesOf(bundle: Rolldown.OutputBundle, modules: readonly string[]): BuiltFile[] {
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
    const own = [file.facadeModuleId, ...file.moduleIds];
    if (modules.some((name) => own.some((id) => id?.endsWith(name)))) add(file.fileName);
  }
  return [...names].flatMap((name) => bundle[name] ?? []);
}
