import { isNativeApp } from "../../core/phone/platform";
import type { Role } from "../../core/school/roles";

/** Pupils see no advertising, and whoever runs schools or the platform has none to see. */
const rolesWithoutSponsors: readonly Role[] = [
  "STUDENT",
  "SUPER_ADMIN",
  "CORVANTA_ADMIN",
  "DISTRICT_ADMIN",
];

export const mayMeetSponsors = (role: Role): boolean => !rolesWithoutSponsors.includes(role);

/** The phone app carries no advertising at all. */
export const showsSponsors = (role: Role): boolean => !isNativeApp && mayMeetSponsors(role);
