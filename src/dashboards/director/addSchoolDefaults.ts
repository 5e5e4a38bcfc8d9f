import { withDefaults } from "../../core/api/withDefaults";
import type { DirectorDashboardData } from "./directorDashboard";

const byUserGroup = { students: [0], staff: [0], parents: [0] };

/**
 * Adds defaults for missing keys that the panels need. The only entry of a default list has the
 * defaults for every entry in the response. Other missing figures stay undefined, and
 * `directorFormats` shows them as a dash.
 */
export const addSchoolDefaults = (response: DirectorDashboardData): DirectorDashboardData =>
  withDefaults<DirectorDashboardData>(
    {
      today: "",
      generatedAt: "",
      ranges: { month: { from: "", to: "" } },
      school: { name: "", address: "", email: "", phone: "", year: "", isTest: false },
      counts: {},
      activity: { weekChangePct: null, monthChangePct: null },
      attendance: {
        week: { total: 0, rate: null },
        month: { total: 0, rate: null },
        weekChangePp: null,
        monthChangePp: null,
        absenceChangePct: null,
      },
      grades: { month: { avg: null } },
      report: {
        created: {
          materials: {},
          assignments: {},
          grades: {},
          missions: {},
          quizzes: {},
          exams: {},
          submissions: {},
          messages: {},
        },
        practice: {},
        aiRequests: {},
      },
      usage: { days: [{}], actions: byUserGroup, users: byUserGroup },
      classes: [
        {
          name: "",
          students: 0,
          grades: { avg: null },
          practice: { independentPct: null },
          activity: {},
        },
      ],
      attention: [{ className: "", values: {} }],
      teachers: [{ name: "", homeroom: [""], activityPct: 0, activeDays: 0, schoolDays: 0 }],
      safety: { dazirodur: { progressPct: null } },
      topClasses: [{ name: "" }],
      modules: [{ key: "", label: "", count: 0 }],
    },
    response,
  );
