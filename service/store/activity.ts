import { warsawToday } from "../../src/core/time/dates";
import type { SchoolDatabase } from "./openDatabase";
import type { StoredKind } from "./records";

/** The categories in which work is counted. */
export type WorkCategory =
  | StoredKind
  | "ai"
  | "assessment"
  | "boards"
  | "classification"
  | "club"
  | "consultation"
  | "exam"
  | "library"
  | "message"
  | "missions"
  | "practice"
  | "quiz"
  | "tasks"
  | "trip";

/** How much a user did in one category on one day. */
export interface Activity {
  userId: string;
  day: string;
  category: string;
  actions: number;
}

type ActivityRow = Activity & { schoolId: string; demo: number };

/** Counts how often each user did something, by day and category. It never stores the content. */
export function activityStore(database: SchoolDatabase) {
  const add = database.prepare<ActivityRow>(`
    INSERT INTO activity (schoolId, day, userId, category, demo, actions)
    VALUES (@schoolId, @day, @userId, @category, @demo, @actions)
    ON CONFLICT DO UPDATE SET actions = actions + @actions`);
  const since = database.prepare<[string, string], Activity>(`
    SELECT userId, day, category, SUM(actions) AS actions FROM activity
    WHERE schoolId = ? AND day >= ? GROUP BY day, userId, category`);
  const sinceBy = database.prepare<[string, string, string], Activity>(`
    SELECT userId, day, category, SUM(actions) AS actions FROM activity
    WHERE schoolId = ? AND day >= ? AND userId IN (SELECT value FROM json_each(?))
    GROUP BY day, userId, category`);
  const deleteDemo = database.prepare<[string]>(
    "DELETE FROM activity WHERE schoolId = ? AND demo = 1",
  );
  // Records written for a whole class at the same moment count as one action.
  const demoWork = database.prepare<[string, string], Omit<ActivityRow, "demo" | "schoolId">>(`
    SELECT ownerId AS userId, substr(createdAt, 1, 10) AS day, kind AS category,
      COUNT(DISTINCT createdAt) AS actions
    FROM records WHERE schoolId = ? AND demo = 1 GROUP BY 1, 2, 3
    UNION ALL
    SELECT ownerId, substr(createdAt, 1, 10), collection, COUNT(DISTINCT createdAt)
    FROM documents WHERE schoolId = ? AND demo = 1 AND ownerId <> '' GROUP BY 1, 2, 3`);

  const addDemo = (schoolId: string, work: Activity) => add.run({ ...work, schoolId, demo: 1 });

  return {
    add: (schoolId: string, userId: string, category: string) =>
      add.run({ schoolId, userId, day: warsawToday(), category, demo: 0, actions: 1 }),
    addDemo,
    /** Returns the activity of all users since this day, inclusive. */
    since: (schoolId: string, day: string): Activity[] => since.all(schoolId, day),
    /** Returns the activity of these users since this day, inclusive. */
    sinceBy: (schoolId: string, day: string, userIds: ReadonlySet<string>): Activity[] =>
      sinceBy.all(schoolId, day, JSON.stringify([...userIds])),
    /** Replaces the demo school's generated activity with counts of its generated data. */
    replaceDemo(
      schoolId: string,
      categoryOf: (kindOrCollection: string) => WorkCategory | undefined,
    ): void {
      deleteDemo.run(schoolId);
      for (const work of demoWork.all(schoolId, schoolId)) {
        const category = categoryOf(work.category);
        if (category) addDemo(schoolId, { ...work, category });
      }
    },
  };
}
