import { isNativeApp } from "../../core/phone/platform";
import type { Role } from "../../core/school/roles";

/** Pupils, the platform's operators and school authorities see no advertising. */
const rolesWithoutSponsors: readonly Role[] = [
  "STUDENT",
  "SUPER_ADMIN",
  "CORVANTA_ADMIN",
  "DISTRICT_ADMIN",
];

export const maySeeSponsors = (role: Role): boolean => !rolesWithoutSponsors.includes(role);

/** The phone app shows no advertising. */
export const showsSponsors = (role: Role): boolean => !isNativeApp && maySeeSponsors(role);
