import { foldQuery } from "../../core/search/searchText";
import { seenCandidate } from "../../core/search/seenCandidate";
import type { CatalogueGroup, ModuleCatalogueEntry } from "../catalogue/buildModuleCatalogue";

interface ModuleFilters {
  query: string;
  group: CatalogueGroup | "all";
  /** Given where only these are asked for. */
  pins?: readonly string[];
}

/** The modules that pass, in their own order: whoever comes back finds them where they were. */
export const findModules = (
  modules: readonly ModuleCatalogueEntry[],
  { query, group, pins }: ModuleFilters,
  uiText: (polish: string) => string,
): ModuleCatalogueEntry[] =>
  modules.filter(
    ({ id, title, description, group: own }) =>
      (group === "all" || group === own) &&
      (!pins || pins.includes(id)) &&
      seenCandidate(uiText, title, description, id)(foldQuery(query)) > 0,
  );
