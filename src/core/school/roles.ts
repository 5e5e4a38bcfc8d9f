/** Each account has exactly one role. */
export const allRoles = [
  "SUPER_ADMIN",
  "CORVANTA_ADMIN",
  "DISTRICT_ADMIN",
  "SCHOOL_ADMIN",
  "DIRECTOR",
  "VICE_DIRECTOR",
  "TEACHER",
  "INSTRUCTOR",
  "COUNSELOR",
  "PSYCHOLOGIST",
  "PEDAGOGUE",
  "IT_ADMIN",
  "PARENT",
  "STUDENT",
] as const;

export type Role = (typeof allRoles)[number];

/** Role selections list the roles in this order. */
export const roleLabels: Record<Role, string> = {
  STUDENT: "Uczeń",
  PARENT: "Rodzic",
  TEACHER: "Nauczyciel",
  INSTRUCTOR: "Prowadzący zajęcia",
  DIRECTOR: "Dyrektor",
  VICE_DIRECTOR: "Wicedyrektor",
  SCHOOL_ADMIN: "Administrator szkoły",
  CORVANTA_ADMIN: "Corvanta Admin",
  SUPER_ADMIN: "Administrator platformy",
  PEDAGOGUE: "Pedagog",
  COUNSELOR: "Doradca",
  PSYCHOLOGIST: "Psycholog",
  IT_ADMIN: "Administrator IT",
  DISTRICT_ADMIN: "Organ prowadzący",
};

/** Parents and pupils, who see only their own family's data. */
export const isFamily = (role: Role): role is "PARENT" | "STUDENT" =>
  role === "PARENT" || role === "STUDENT";

export const leadershipRoles: readonly Role[] = ["SCHOOL_ADMIN", "DIRECTOR", "VICE_DIRECTOR"];
export const teachingStaffRoles: readonly Role[] = [...leadershipRoles, "TEACHER"];
export const specialistRoles: readonly Role[] = ["COUNSELOR", "PSYCHOLOGIST", "PEDAGOGUE"];
export const platformAdminRoles: readonly Role[] = ["SUPER_ADMIN", "CORVANTA_ADMIN"];
export const allStaffRoles: readonly Role[] = [
  ...teachingStaffRoles,
  ...specialistRoles,
  "IT_ADMIN",
  "INSTRUCTOR",
];
