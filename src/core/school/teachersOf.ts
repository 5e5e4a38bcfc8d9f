import type { StaffMember } from "./bootstrap";
import { teachingStaffRoles } from "./roles";

/** Those who may teach a class: they have to be assigned to it. */
export const teachersOf = (classId: string, staff: readonly StaffMember[]): StaffMember[] =>
  staff.filter(
    ({ role, classIds }) => teachingStaffRoles.includes(role) && classIds.includes(classId),
  );
