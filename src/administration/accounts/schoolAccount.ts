import { type Role, roleLabels } from "../../core/school/roles";

/** An account as the people who manage the school's accounts see it. */
export interface SchoolAccount {
  id: string;
  name: string;
  email: string;
  role: Role;
  classIds: string[];
  active: boolean;
  /** Only for pupils. */
  birthYear: number | null;
  /** Only for parents. */
  childIds?: string[];
}

/** What a pupil needs to sign in. The server returns the PIN only this once. */
export interface PupilLoginCard {
  pin: string;
  /** An image of the QR code for `url`. */
  qr: string;
  url: string;
}

/** Platform operators and school authorities: a school can't manage their accounts. */
const outsideSchool = ["SUPER_ADMIN", "CORVANTA_ADMIN", "DISTRICT_ADMIN"] as const;

type SchoolRole = Exclude<Role, (typeof outsideSchool)[number]>;

export const isSchoolRole = (role: Role): role is SchoolRole =>
  !outsideSchool.some((one) => one === role);

/** The roles that a school can give to its own people, in the order of `roleLabels`. */
export const schoolRoles = (Object.keys(roleLabels) as Role[]).filter(isSchoolRole);

/** The limits of an account's fields, for the form and the server. */
export const accountLimits = { minNameLength: 2, minPasswordLength: 12, firstBirthYear: 1990 };
