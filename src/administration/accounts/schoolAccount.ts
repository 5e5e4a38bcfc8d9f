import { type Role, roleLabels } from "../../core/school/roles";

/** An account as those who look after the school's accounts see it. */
export interface SchoolAccount {
  id: string;
  name: string;
  email: string;
  role: Role;
  classIds: string[];
  active: boolean;
  /** A pupil's only. */
  birthYear: number | null;
  /** A parent's only. */
  childIds: string[];
}

/** What a pupil needs to sign in; the PIN is shown this once. */
export interface PupilLoginCard {
  pin: string;
  /** The picture of a code that holds `url`. */
  qr: string;
  url: string;
}

/** Operators and governing bodies: no school's own people decide on their accounts. */
const outsideSchool = ["SUPER_ADMIN", "CORVANTA_ADMIN", "DISTRICT_ADMIN"] as const;

export type SchoolRole = Exclude<Role, (typeof outsideSchool)[number]>;

export const isSchoolRole = (role: Role): role is SchoolRole =>
  !outsideSchool.some((one) => one === role);

/** The roles that a school gives to its own people, in the order of their labels. */
export const schoolRoles = (Object.keys(roleLabels) as Role[]).filter(isSchoolRole);

/** The limits of an account's fields, for the form and the service behind it. */
export const accountLimits = { name: 2, password: 12, firstBirthYear: 1990 };
