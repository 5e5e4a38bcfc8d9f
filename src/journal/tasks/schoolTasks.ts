import { hasSameValues } from "../../core/forms/hasSameValues";
import { warsawToday } from "../../core/time/dates";

export const schoolTaskStates = ["OPEN", "IN_PROGRESS", "DONE", "CANCELLED"] as const;

export type SchoolTaskState = (typeof schoolTaskStates)[number];

export const schoolTaskStateLabels: Record<SchoolTaskState, string> = {
  OPEN: "Do zrobienia",
  IN_PROGRESS: "W realizacji",
  DONE: "Wykonane",
  CANCELLED: "Anulowane",
};

export const schoolTaskPriorities = ["NORMAL", "HIGH"] as const;

export interface SchoolTask {
  id: string;
  title: string;
  /** What to do, and the expected result. */
  description: string;
  assigneeId: string;
  assigneeName: string;
  due: string;
  priority: (typeof schoolTaskPriorities)[number];
  state: SchoolTaskState;
  version: number;
}

export type ListedTask = Omit<SchoolTask, "description" | "assigneeId" | "version">;

/** A change of a task's status, with a note by the user who made it. */
export interface SchoolTaskUpdate {
  version: number;
  state: SchoolTaskState;
  actorName: string;
  note: string;
}

export interface TaskAssignee {
  id: string;
  name: string;
}

export const taskFilters = ["active", "all", ...schoolTaskStates] as const;

export type TaskFilter = (typeof taskFilters)[number];

export interface SchoolTaskList {
  counts: { open: number; inProgress: number; overdue: number; done: number };
  items: ListedTask[];
  canManage: boolean;
  page: number;
  pages: number;
  /** Today's date at the school, which decides whether a task is overdue. */
  today: string;
  staff: TaskAssignee[];
}

export interface SchoolTaskDetail {
  task: SchoolTask;
  canManage: boolean;
  updates: SchoolTaskUpdate[];
}

/**
 * Whether a listed task is the one that a form has sent. It compares the person too, since several
 * people may get the same task.
 */
export const isSentTask = (
  sent: { assigneeId?: string },
  task: ListedTask,
  staff: readonly TaskAssignee[],
): boolean =>
  hasSameValues(sent, task, ["title", "due", "priority"]) &&
  staff.some(({ id, name }) => id === sent.assigneeId && name === task.assigneeName);

/** Whether the saved task already has the changes that a form has sent. */
export const hasSentChanges = (sent: object, task: SchoolTask): boolean =>
  hasSameValues(sent, task, ["title", "description", "assigneeId", "due", "priority"]);

type Progress = Pick<SchoolTask, "state">;

export const isActive = ({ state }: Progress) => state === "OPEN" || state === "IN_PROGRESS";

export const isOverdue = (task: Progress & Pick<SchoolTask, "due">, today: string) =>
  isActive(task) && task.due < today;

/**
 * The statuses that the user can set next. Managers can choose any other status; the person who
 * does the task can only start or finish it.
 */
export const nextTaskStates = (task: Progress, canManage: boolean): SchoolTaskState[] =>
  schoolTaskStates.filter(
    (next) =>
      next !== task.state &&
      (canManage || (isActive(task) && (next === "IN_PROGRESS" || next === "DONE"))),
  );

/** The earliest due date that the form accepts: today, or the old date of an overdue task. */
export function earliestDue(existing?: Pick<SchoolTask, "due">, today = warsawToday()): string {
  return existing && existing.due < today ? existing.due : today;
}
