import { ownEntry } from "../../src/core/text/ownEntry";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import type { WorkCategory } from "../store/activity";

/** Collections whose demo data the activity statistics count, each with its category there. */
const categories: Record<string, WorkCategory> = {
  boards: "boards",
  broadcasts: "message",
  classificationEntries: "classification",
  clubEnrollments: "club",
  clubMeetings: "club",
  clubs: "club",
  consultations: "consultation",
  examAttempts: "exam",
  exams: "exam",
  exercises: "practice",
  missionDeeds: "missions",
  quizAttempts: "quiz",
  schoolTasks: "tasks",
  sheetResults: "exam",
  threads: "message",
  tripDecisions: "trip",
};

/** `source` is the name of a collection, or a record kind. */
export const workCategoryOf = (source: string): WorkCategory | undefined =>
  ownEntry(categories, source) ?? recordKindKeys.find((key) => key === source);
