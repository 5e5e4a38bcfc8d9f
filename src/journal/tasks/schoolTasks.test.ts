/*
 * Checks the rules for statuses and due dates with tables of cases. Dates are passed in as fixed
 * strings, so the results do not depend on the day of the run.
 */
import { expect, it } from "vitest";
import { earliestDue, isOverdue, nextTaskStates, type SchoolTaskState } from "./schoolTasks";

// Each row holds the current status, the choices of the assignee and those of a manager. The order
// counts too, since toEqual compares arrays by position and the choices follow schoolTaskStates.
it.each<[SchoolTaskState, SchoolTaskState[], SchoolTaskState[]]>([
  ["OPEN", ["IN_PROGRESS", "DONE"], ["IN_PROGRESS", "DONE", "CANCELLED"]],
  ["IN_PROGRESS", ["DONE"], ["OPEN", "DONE", "CANCELLED"]],
  ["DONE", [], ["OPEN", "IN_PROGRESS", "CANCELLED"]],
  ["CANCELLED", [], ["OPEN", "IN_PROGRESS", "DONE"]],
])(
  "offers the next steps after %s, and every other status to managers",
  (state, forAssignee, forManager) => {
    expect(nextTaskStates({ state }, false)).toEqual(forAssignee);
    expect(nextTaskStates({ state }, true)).toEqual(forManager);
  },
);

// Today is 2026-10-05 in each case, so the third row shows that a task is not late on its due day.
it.each<[SchoolTaskState, string, boolean]>([
  ["OPEN", "2026-10-04", true],
  ["IN_PROGRESS", "2026-10-04", true],
  ["OPEN", "2026-10-05", false],
  ["DONE", "2026-10-04", false],
  ["CANCELLED", "2026-10-04", false],
])("decides whether a task is overdue: %s, due on %s: %s", (state, due, late) => {
  expect(isOverdue({ state, due }, "2026-10-05")).toBe(late);
});

it.each([
  ["a new task", undefined, "2026-10-05"],
  ["a task that is due later", "2026-10-09", "2026-10-05"],
  ["an overdue task, which may keep its due date", "2026-10-01", "2026-10-01"],
])("finds the earliest allowed due date for %s", (_what, due, earliest) => {
  expect(earliestDue(due ? { due } : undefined, "2026-10-05")).toBe(earliest);
});
