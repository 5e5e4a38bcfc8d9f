import { prefetch } from "../../core/api/prefetch";
import { type LazyScreen, lazyScreen } from "../../core/loading/lazyScreen";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";

interface StartView {
  screen: LazyScreen;
  /** What the screen asks the school for as it opens. */
  asks: readonly string[];
}

const schoolHub: StartView = {
  screen: lazyScreen(async () => (await import("./SchoolHub")).SchoolHub),
  asks: ["/school/overview"],
};
const directorDashboard: StartView = {
  screen: lazyScreen(async () => (await import("../director/DirectorDashboard")).DirectorDashboard),
  asks: ["/dashboard/director"],
};

/** What each role sees first. Its module, charts included, is fetched for that role alone. */
const startViews: Record<Role, StartView> = {
  STUDENT: {
    screen: lazyScreen(async () => (await import("./PupilStart")).PupilStart),
    asks: ["/school/home", "/school/overview", "/dashboard/student"],
  },
  INSTRUCTOR: {
    screen: lazyScreen(
      async () => (await import("../instructor/InstructorDashboard")).InstructorDashboard,
    ),
    asks: ["/dashboard/instructor"],
  },
  PARENT: {
    screen: lazyScreen(async () => (await import("../parent/ParentDashboard")).ParentDashboard),
    asks: ["/dashboard/parent"],
  },
  TEACHER: {
    screen: lazyScreen(async () => (await import("../teacher/TeacherDashboard")).TeacherDashboard),
    asks: ["/dashboard/teacher"],
  },
  SCHOOL_ADMIN: directorDashboard,
  DIRECTOR: directorDashboard,
  VICE_DIRECTOR: directorDashboard,
  DISTRICT_ADMIN: {
    screen: lazyScreen(
      async () =>
        (await import("../../administration/networks/SchoolNetworksPage")).SchoolNetworksPage,
    ),
    asks: ["/organizations"],
  },
  COUNSELOR: schoolHub,
  PSYCHOLOGIST: schoolHub,
  PEDAGOGUE: schoolHub,
  IT_ADMIN: schoolHub,
  SUPER_ADMIN: schoolHub,
  CORVANTA_ADMIN: schoolHub,
};

export const startViewOf = (role: Role): LazyScreen => startViews[role].screen;

/**
 * Fetches what the user sees first, where the path leads there, and asks for its answers meanwhile;
 * `frame` stands around it, and may come later. What fails is tried again when it is drawn.
 */
export async function loadStartView(
  path: string,
  { role }: Bootstrap["user"],
  frame?: Promise<unknown>,
): Promise<void> {
  const view = startViews[role];
  if (!/^\/app\/?$/.test(path)) return;
  // The questions go first: they take longer.
  const loaded = Promise.resolve().then(view.screen.load);
  const shown = Promise.all([loaded, frame]);
  for (const question of view.asks) void prefetch(question, shown);
  await loaded.catch(() => {});
}
