import { type LazyScreen, lazyScreen } from "../core/loading/lazyScreen";

/** The screens under `/app` by their address. One line here is all that a new screen needs. */
export const screens: Record<string, LazyScreen> = {
  "attendance-session": lazyScreen(
    async () => (await import("../journal/attendance/AttendanceSessionPage")).AttendanceSessionPage,
  ),
  gradebook: lazyScreen(
    async () => (await import("../journal/grades/GradebookPage")).GradebookPage,
  ),
  review: lazyScreen(
    async () => (await import("../journal/assessment/GradingWorkshopPage")).GradingWorkshopPage,
  ),
};
