import type { Rolldown } from "vite";

/** What every address draws with: the framework, the router and all that these show by themselves. */
export const clientModule = "/src/Client.tsx";

/** Files smaller than this many bytes join others. */
const CRUMBS = 2000;

/** How modules share files: few, since each costs a first visit a request. */
export const codeSplitting: Rolldown.CodeSplittingOptions = {
  groups: [
    { name: "start", tags: ["$initial"], priority: 3 },
    {
      name: (id, graph) => (isOfClient(id, graph) ? "client" : null),
      debugName: "client",
      priority: 2,
    },
    {
      name: "english",
      test: /\?english$/,
      entriesAware: true,
      entriesAwareMergeThreshold: CRUMBS,
      priority: 1,
    },
    // Screens fetch no more than they need, but for crumbs.
    {
      name: "shared",
      test: /\/src\//,
      entriesAware: true,
      entriesAwareMergeThreshold: CRUMBS,
    },
  ],
};

const known = new Map<string, boolean>();

/** Whether the module comes with the client, and not only with some of its screens. */
function isOfClient(id: string, graph: Rolldown.ChunkingContext): boolean {
  if (!known.has(id)) {
    const importers = graph.getModuleInfo(id)?.importers ?? [];
    known.set(id, id.endsWith(clientModule) || importers.some((one) => isOfClient(one, graph)));
  }
  return known.get(id) ?? false;
}
