import { isNativeApp } from "../../core/phone/platform";
import type { Role } from "../../core/school/roles";

/** Pupils see no advertising, and there is none for people who run schools or the platform. */
const rolesWithoutSponsors: readonly Role[] = [
  "STUDENT",
  "SUPER_ADMIN",
  "CORVANTA_ADMIN",
  "DISTRICT_ADMIN",
];

export const maySeeSponsors = (role: Role): boolean => !rolesWithoutSponsors.includes(role);

/** The phone app shows no advertising. */
export const showsSponsors = (role: Role): boolean => !isNativeApp && maySeeSponsors(role);
