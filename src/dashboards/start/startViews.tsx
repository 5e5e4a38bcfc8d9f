import { type LazyScreen, lazyScreen } from "../../core/loading/lazyScreen";
import type { Role } from "../../core/school/roles";

const directorDashboard = lazyScreen(
  async () => (await import("../director/DirectorDashboard")).DirectorDashboard,
);
const schoolHub = lazyScreen(async () => (await import("./SchoolHub")).SchoolHub);

/** What each role sees first. Its module, charts included, is fetched for that role alone. */
const startViews: Partial<Record<Role, LazyScreen>> = {
  STUDENT: lazyScreen(async () => (await import("./PupilStart")).PupilStart),
  INSTRUCTOR: lazyScreen(
    async () => (await import("../instructor/InstructorDashboard")).InstructorDashboard,
  ),
  PARENT: lazyScreen(async () => (await import("../parent/ParentDashboard")).ParentDashboard),
  TEACHER: lazyScreen(async () => (await import("../teacher/TeacherDashboard")).TeacherDashboard),
  SCHOOL_ADMIN: directorDashboard,
  DIRECTOR: directorDashboard,
  VICE_DIRECTOR: directorDashboard,
  COUNSELOR: schoolHub,
  PSYCHOLOGIST: schoolHub,
  PEDAGOGUE: schoolHub,
  IT_ADMIN: schoolHub,
  SUPER_ADMIN: schoolHub,
  CORVANTA_ADMIN: schoolHub,
};

export const startViewOf = (role: Role): LazyScreen | undefined => startViews[role];
