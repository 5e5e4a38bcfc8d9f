import type { LazyScreen } from "../../core/loading/lazyScreen";
import type { Role } from "../../core/school/roles";

/** What each role sees first. Its module, charts included, is fetched for that role alone. */
const startViews: Partial<Record<Role, LazyScreen>> = {};

export const startViewOf = (role: Role): LazyScreen | undefined => startViews[role];
