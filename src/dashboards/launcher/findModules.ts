import { scoreSearchMatch } from "../../core/search/scoreSearchMatch";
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
): ModuleCatalogueEntry[] =>
  modules.filter(
    (entry) =>
      (group === "all" || group === entry.group) &&
      (!pins || pins.includes(entry.id)) &&
      scoreSearchMatch(query, entry.title, entry.description, entry.id) > 0,
  );
