import { shortDay } from "../../../src/core/time/dates";
import type { SchoolTaskState } from "../../../src/journal/tasks/schoolTasks";
import type { AddressedNotice } from "../../communication/notify";
import type { TaskDocument } from "./taskStore";

const linkAndCategory = ({ id }: TaskDocument) =>
  ({ link: `/app/operations?open=${id}`, category: "school" }) as const;

const titleWithDay = ({ data }: TaskDocument) => `${data.title} · ${shortDay(data.due)}`;

export const noticeOfNewTask = (task: TaskDocument): AddressedNotice => ({
  to: [task.data.assigneeId],
  title: "Nowe zadanie organizacyjne",
  body: titleWithDay(task),
  ...linkAndCategory(task),
});

/** Only a new assignee or a new due date causes notices, not a corrected text. */
export function noticesOfChangedTask(task: TaskDocument, before: TaskDocument): AddressedNotice[] {
  const { assigneeId, due, title } = task.data;
  if (assigneeId !== before.data.assigneeId) {
    const noticeToFormerAssignee: AddressedNotice = {
      to: [before.data.assigneeId],
      title: "Zadanie przejmuje ktoś inny",
      body: title,
      link: "/app/operations",
      category: "school",
    };
    return [noticeOfNewTask(task), noticeToFormerAssignee];
  }
  if (due === before.data.due) return [];
  return [
    {
      to: [assigneeId],
      title: "Nowy termin zadania organizacyjnego",
      body: titleWithDay(task),
      ...linkAndCategory(task),
    },
  ];
}

const stepTitles: Record<SchoolTaskState, string> = {
  OPEN: "Zadanie organizacyjne wraca do zrobienia",
  IN_PROGRESS: "Zadanie organizacyjne w realizacji",
  DONE: "Zadanie organizacyjne wykonane",
  CANCELLED: "Zadanie organizacyjne anulowane",
};

/** The user who assigned the task and the one who does it are notified of each other's steps. */
export const noticeOfStep = (task: TaskDocument): AddressedNotice => ({
  to: [task.ownerId, task.data.assigneeId],
  title: stepTitles[task.data.state],
  body: task.data.title,
  ...linkAndCategory(task),
});

export const reminderOf = (task: TaskDocument): AddressedNotice => ({
  to: [task.data.assigneeId],
  title: "Jutro termin zadania organizacyjnego",
  body: task.data.title,
  ...linkAndCategory(task),
  reminder: true,
});
