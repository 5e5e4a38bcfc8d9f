import type { StaffMember } from "./bootstrap";
import { teachingStaffRoles } from "./roles";

/** The teachers who are assigned to a class and may therefore teach it. */
export const teachersOf = (classId: string, staff: readonly StaffMember[]): StaffMember[] =>
  staff.filter(
    ({ role, classIds }) => teachingStaffRoles.includes(role) && classIds.includes(classId),
  );
