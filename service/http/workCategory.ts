import { recordKindKeys } from "../../src/journal/records/recordKindKeys";

/**
 * What a write counts as in the log of the school's work, by its address. What is missing here is
 * no work: signing in, reading, marking as read, one's own settings.
 */
const addresses: readonly (readonly [RegExp, string])[] = [
  [/^\/ai\b/, "ai"],
  [/^\/attendance\//, "attendance"],
  [/^\/assessment\/(exam|rubric)/, "assessment"],
  [/^\/assessment\/library\//, "library"],
  [/^\/assessment\/bank\//, "questionbank"],
  [/^\/boards/, "boards"],
  [/^\/classification/, "classification"],
  [/^\/clubs/, "club"],
  [/^\/consultations/, "consultation"],
  [/^\/(exams|paper)\b/, "exam"],
  [/^\/learning\//, "missions"],
  [/^\/messages(\/broadcast)?$/, "message"],
  [/^\/planner\/series$/, "lessons"],
  [/^\/practice\b/, "practice"],
  [/^\/proposed-grades/, "grades"],
  [/^\/quiz\//, "quiz"],
  [/^\/school-tasks/, "tasks"],
  [/^\/school-years/, "classification"],
  [/^\/trips\//, "trip"],
];

/** `path` is relative to the API. */
export function workCategory(path: string): string | undefined {
  const kind = path.match(/^\/records\/(\w+)/)?.[1];
  if (kind) return recordKindKeys.find((key) => key === kind);
  return addresses.find(([pattern]) => pattern.test(path))?.[1];
}

/** The same for the collections in which the service keeps what is no school record. */
const collections: Record<string, string> = {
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

export const storedWorkCategory = (source: string): string | undefined =>
  collections[source] ?? recordKindKeys.find((key) => key === source);
