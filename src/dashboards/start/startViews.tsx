import { prefetch } from "../../core/api/prefetch";
import { type LazyScreen, lazyScreen } from "../../core/loading/lazyScreen";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";

interface StartView {
  screen: LazyScreen;
  /** The API paths that the page requests when it opens. */
  prefetches: readonly string[];
}

const schoolHub: StartView = {
  screen: lazyScreen(async () => (await import("./SchoolHub")).SchoolHub),
  prefetches: ["/school/overview"],
};
const directorDashboard: StartView = {
  screen: lazyScreen(async () => (await import("../director/DirectorDashboard")).DirectorDashboard),
  prefetches: ["/dashboard/director"],
};

/**
 * The start pages of single roles; all others have `schoolHub`. Each module, including charts, is
 * only fetched for its role.
 */
const startViews: Partial<Record<Role, StartView>> = {
  STUDENT: {
    screen: lazyScreen(async () => (await import("./PupilStart")).PupilStart),
    prefetches: ["/school/home", "/school/overview", "/dashboard/student"],
  },
  INSTRUCTOR: {
    screen: lazyScreen(
      async () => (await import("../instructor/InstructorDashboard")).InstructorDashboard,
    ),
    prefetches: ["/dashboard/instructor"],
  },
  PARENT: {
    screen: lazyScreen(async () => (await import("../parent/ParentDashboard")).ParentDashboard),
    prefetches: ["/dashboard/parent"],
  },
  TEACHER: {
    screen: lazyScreen(async () => (await import("../teacher/TeacherDashboard")).TeacherDashboard),
    prefetches: ["/dashboard/teacher"],
  },
  SCHOOL_ADMIN: directorDashboard,
  DIRECTOR: directorDashboard,
  VICE_DIRECTOR: directorDashboard,
  DISTRICT_ADMIN: {
    screen: lazyScreen(
      async () =>
        (await import("../../administration/networks/SchoolNetworksPage")).SchoolNetworksPage,
    ),
    prefetches: ["/organizations"],
  },
};

const startViewOf = (role: Role) => startViews[role] ?? schoolHub;

export const startScreenOf = (role: Role): LazyScreen => startViewOf(role).screen;

/**
 * If the path is the start page, fetches its module and prefetches its data at the same time.
 * `frame` resolves when the layout around it has loaded; the prefetched data expires only after
 * that. Whatever fails is requested again when the page renders.
 */
export async function loadStartView(
  path: string,
  { role }: Bootstrap["user"],
  frame?: Promise<unknown>,
): Promise<void> {
  const view = startViewOf(role);
  if (!/^\/app\/?$/.test(path)) return;
  // Starts after the requests below, since those take longer.
  const loaded = Promise.resolve().then(view.screen.load);
  const ready = Promise.all([loaded, frame]);
  for (const dataPath of view.prefetches) void prefetch(dataPath, ready);
  await loaded.catch(() => {});
}
