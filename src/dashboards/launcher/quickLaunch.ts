import { type Role, teachingStaffRoles } from "../../core/school/roles";
import type { ModuleCatalogueEntry } from "../catalogue/buildModuleCatalogue";

/** What stands at hand for those who have pinned nothing. */
function defaultsOf(role: Role): readonly string[] {
  if (role === "STUDENT") return ["practice", "quests", "studio", "assignments"];
  if (role === "PARENT") return ["gradebook", "assignments", "messages", "studio"];
  if (teachingStaffRoles.includes(role)) return ["lab", "planner", "review", "studio"];
  return ["studio", "messages", "profile", "subscription"];
}

/** The modules at hand, in the order of pinning; what the user can't open is left out. */
export function quickLaunch(
  role: Role,
  favorites: readonly string[],
  modules: readonly ModuleCatalogueEntry[],
): ModuleCatalogueEntry[] {
  return (favorites.length ? favorites : defaultsOf(role)).flatMap(
    (id) => modules.find((entry) => entry.id === id) ?? [],
  );
}
