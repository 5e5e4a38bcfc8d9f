import { addDays, warsawNow } from "../../../src/core/time/dates";
import { isActive } from "../../../src/journal/tasks/schoolTasks";
import { deliver } from "../../notify";
import type { Store } from "../../store/openStore";
import { reminderOf } from "./taskNotices";
import { tasksIn } from "./taskStore";

/** Nobody is woken by it. */
const HOUR = "08:00";

/**
 * Reminds of each task once, on the morning before its due date; a new date is reminded of anew.
 * Answers whom it has told.
 */
export function remindOfTasks(store: Store, schoolId: string, moment = new Date()): string[] {
  const now = warsawNow(moment);
  const tomorrow = addDays(now.slice(0, 10), 1);
  if (now.slice(11) < HOUR) return [];
  const reminders = store.collection<{ taskId: string }>("taskReminders");
  return tasksIn(store)
    .list(schoolId)
    .filter(({ data }) => isActive(data) && data.due === tomorrow)
    .flatMap((task) => {
      const { assigneeId, due } = task.data;
      const id = `${task.id}:${due}:${assigneeId}`;
      if (reminders.find(schoolId, id)) return [];
      reminders.add(schoolId, assigneeId, { taskId: task.id }, id);
      return deliver(store, schoolId, reminderOf(task));
    });
}
