import { hasScreen } from "../../core/addresses";
import type { Bootstrap } from "../../core/school/bootstrap";
import { buildModuleCatalogue, type ModuleCatalogueEntry } from "./buildModuleCatalogue";

/** The user's modules, without those that have no screen yet. */
export const openModules = ({ user, permissions }: Bootstrap): ModuleCatalogueEntry[] =>
  buildModuleCatalogue(user.role, permissions).filter(({ path }) => hasScreen(path));
