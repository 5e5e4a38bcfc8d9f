import { withDefaults } from "../../core/api/withDefaults";
import type {
  DevelopmentProject,
  DevelopmentReport,
  DevelopmentSkill,
  DevelopmentTasks,
} from "./developmentReport";

const report: DevelopmentReport = {
  student: { name: "", classes: [""] },
  period: { from: "", to: "", weekStarts: [""] },
  grades: {
    overall: { average: null, count: 0 },
    subjects: [
      {
        subject: "",
        average: null,
        count: 0,
        weekly: [{ week: "", average: null }],
        trend: { delta: null },
      },
    ],
  },
  attendance: { presentPercent: null, counted: 0 },
  insights: {
    strengths: [{ id: "", label: "", detail: "" }],
    focus: [{ id: "", label: "", detail: "" }],
  },
  workTime: {
    estimatedMinutes: 0,
    missionMinutes: 0,
    exercises: 0,
    perExerciseMinutes: 0,
    weekly: [0],
  },
  badges: { earned: 0, items: [{ id: "", icon: "", title: "", hint: "", earned: false }] },
};

const tasks: DevelopmentTasks = {
  submitted: 0,
  total: 0,
  onTime: 0,
  late: 0,
  missing: 0,
  open: 0,
  recent: [{ id: "", title: "", subject: "", due: "", state: "OPEN", score: null, points: 0 }],
};

const skill: DevelopmentSkill = {
  id: "",
  name: "",
  completed: 0,
  independent: 0,
  sessions: 0,
  independentPercent: null,
};

const project: DevelopmentProject = { id: "", title: "", role: "", updates: 0, due: "" };

/**
 * Adds defaults for missing keys that the panels need. The only entry of a default list has the
 * defaults for every entry in the response. Parts that the user may not see stay undefined.
 */
export const addReportDefaults = (response: DevelopmentReport): DevelopmentReport => ({
  ...withDefaults(report, response),
  tasks: response.tasks && withDefaults(tasks, response.tasks),
  practice:
    response.practice && withDefaults({ independent: 0, skills: [skill] }, response.practice),
  projects: response.projects && withDefaults([project], response.projects),
});
