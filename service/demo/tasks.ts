/*
 * Turns each task text into a stored task and, unless it is long overdue, a notice about it. All
 * dates are counted in school days from one `now`, so tasks keep their distance from the day of
 * the demo. The task is stored first because the notice is built from the stored task and refers
 * to its id.
 */
import { addDays } from "../../src/core/time/dates";
import { noticeOfNewTask, noticeOfStep } from "../journal/tasks/taskNotices";
import { tasksIn } from "../journal/tasks/taskStore";
import type { Store } from "../store/openStore";
import { addDemoNotice } from "./addDemoNotice";
import { timestampOf } from "./demoContext";
import { demoSchoolId, staffIdOf } from "./ids";
import { schoolDayFrom, schoolDaysBefore } from "./schoolDays";
import { demoId } from "./seeded";
import { taskTexts } from "./texts/tasks";

/** Adds the head's organisational tasks, with their recent notifications. */
export function addTasks(store: Store, now: string): void {
  const today = now.slice(0, 10);
  for (const { title, text, assignee, due, isUrgent, steps = [] } of taskTexts) {
    // Version 1 is the task as created, so the first step is version 2. Three steps give versions
    // 2, 3 and 4, and the task itself is stored with version 4.
    const updates = steps.map(([state, actor, note], index) => ({
      version: index + 2,
      state,
      actorName: store.people.user(staffIdOf(actor))?.name ?? "",
      note,
    }));
    const task = tasksIn(store).addDemo(demoSchoolId, {
      id: demoId(`task:${title}`),
      ownerId: staffIdOf("director"),
      version: steps.length + 1,
      createdAt: timestampOf(`${schoolDay(today, Math.min(due - 8, -2))} 13:20`),
      data: {
        title,
        description: text.join("\n\n"),
        assigneeId: staffIdOf(assignee),
        due: schoolDay(today, due),
        priority: isUrgent ? "HIGH" : "NORMAL",
        state: updates.at(-1)?.state ?? "OPEN",
        updates,
      },
    });

    // Older tasks need no notifications, since users have archived them.
    if (due < -5) continue;
    const actor = steps.at(-1)?.[1] ?? "director";
    const notice = steps.length ? noticeOfStep(task) : noticeOfNewTask(task);
    // Whoever made the last change, or the director for a new task, is not notified of their own
    // action.
    const to = notice.to.filter((userId) => userId !== staffIdOf(actor));
    const createdAt = timestampOf(`${schoolDay(today, -2)} 13:20`);
    addDemoNotice(store, { ...notice, to }, { about: task.id, createdAt, isRead: due < 10 });
  }
}

/** The day that is `count` school days after another, or before it if `count` is negative. */
function schoolDay(from: string, count: number): string {
  if (count < 0) return schoolDaysBefore(from, -count).at(-1) ?? from;
  // Each call moves one school day ahead and lowers the count by one. A count of 0 returns `from`
  // unchanged, without checking that it is a school day.
  return count === 0 ? from : schoolDay(schoolDayFrom(addDays(from, 1)), count - 1);
}
