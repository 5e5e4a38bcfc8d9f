import { withDefaults } from "../../core/api/withDefaults";
import type { InstructorDashboardData } from "./instructorDashboard";

/** In each list, the one entry has the defaults for all entries. */
const defaults: InstructorDashboardData = {
  today: "",
  clubs: [
    {
      id: "",
      title: "",
      kind: "",
      weekday: 0,
      start: "",
      end: "",
      enrolled: 0,
      waitlist: 0,
      requests: 0,
      attendanceRate: null,
    },
  ],
  sessions: [
    {
      clubId: "",
      day: "",
      start: "",
      end: "",
      title: "",
      cancelled: false,
      participants: 0,
    },
  ],
  toMark: [{ clubId: "", day: "", title: "" }],
  notifications: [{ id: "", title: "", body: "" }],
};

/** Adds defaults for missing keys that the page needs. */
export const addInstructorDefaults = (response: InstructorDashboardData) =>
  withDefaults(defaults, response);
