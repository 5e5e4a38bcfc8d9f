import type { Bootstrap } from "../../core/school/bootstrap";
import { buildModuleCatalogue, type ModuleCatalogueEntry } from "./buildModuleCatalogue";

/** The modules of whoever is signed in. */
export const modulesOf = ({ user, permissions }: Bootstrap): ModuleCatalogueEntry[] =>
  buildModuleCatalogue(user.role, permissions);
