import { type Role, teachingStaffRoles } from "../../core/school/roles";
import type { ModuleCatalogueEntry } from "../catalogue/buildModuleCatalogue";

/** The shortcuts of users who have not pinned anything. */
function quickLaunchDefaults(role: Role): readonly string[] {
  if (role === "STUDENT") return ["practice", "quests", "studio", "assignments"];
  if (role === "PARENT") return ["gradebook", "assignments", "messages", "studio"];
  if (teachingStaffRoles.includes(role)) return ["lab", "planner", "review", "studio"];
  return ["studio", "messages", "profile", "subscription"];
}

/** The shortcuts in the order of pinning, without modules that the user can't open. */
export function findShortcuts(
  role: Role,
  pins: readonly string[],
  modules: readonly ModuleCatalogueEntry[],
): ModuleCatalogueEntry[] {
  return (pins.length ? pins : quickLaunchDefaults(role)).flatMap(
    (id) => modules.find((entry) => entry.id === id) ?? [],
  );
}
