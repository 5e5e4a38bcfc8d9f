import { createBilingualSearchScorer } from "../../core/search/createBilingualSearchScorer";
import { foldQuery } from "../../core/search/searchText";
import type { CatalogueGroup, ModuleCatalogueEntry } from "../catalogue/buildModuleCatalogue";

interface ModuleFilters {
  query: string;
  group: CatalogueGroup | "all";
  /** If set, only these modules match. */
  pins?: readonly string[];
}

/** The matching modules. Their order never changes, so that users find them in the same place. */
export const findModules = (
  modules: readonly ModuleCatalogueEntry[],
  { query, group, pins }: ModuleFilters,
  uiText: (polish: string) => string,
): ModuleCatalogueEntry[] =>
  modules.filter(
    ({ id, title, description, group: moduleGroup }) =>
      (group === "all" || group === moduleGroup) &&
      (!pins || pins.includes(id)) &&
      createBilingualSearchScorer(uiText, title, description, id)(foldQuery(query)) > 0,
  );
