import type { Bootstrap } from "../../core/school/bootstrap";
import { buildModuleCatalogue, type ModuleCatalogueEntry } from "./buildModuleCatalogue";

/** The signed-in user's modules. */
export const modulesOfUser = ({ user, permissions }: Bootstrap): ModuleCatalogueEntry[] =>
  buildModuleCatalogue(user.role, permissions);
