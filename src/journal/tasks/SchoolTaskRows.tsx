/*
 * Lists tasks as links that open the chosen one through the `open` parameter of the operations
 * page, or shows a hint that depends on whether the user can manage tasks. Lateness is judged by
 * the `today` that came with the list, not by the browser's clock.
 */
import { Link } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { isOverdue, type SchoolTaskList, schoolTaskStateLabels } from "./schoolTasks";

interface SchoolTaskRowsProps {
  list: SchoolTaskList;
  /** The maximum number of rows. */
  maxRows?: number;
}

export function SchoolTaskRows({ list, maxRows }: SchoolTaskRowsProps) {
  const { items, today, canManage } = list;
  // Checks the whole list before maxRows cuts it. Without maxRows, slice(0, undefined) keeps every
  // row.
  if (!items.length) {
    return (
      <EmptyState
        title="W tym widoku nie ma zadań"
        text={
          canManage
            ? "Przydziel pierwszą sprawę pracownikowi szkoły."
            : "Dyrekcja może przydzielić Ci tutaj zadanie organizacyjne."
        }
      />
    );
  }
  return (
    <ul className="task-list">
      {items.slice(0, maxRows).map((task) => {
        const { id, title, assigneeName, state, priority, due } = task;
        // "late" replaces the status class instead of joining it. With today at 2026-10-05, an
        // OPEN task due on 2026-10-04 gets "late", but a DONE one with the same date gets "done",
        // since only active tasks can be overdue. The row still names the status in its text.
        const className = isOverdue(task, today) ? "late" : state.toLowerCase();
        return (
          <li key={id} className={`task ${className}`}>
            <Link to={`/app/operations?${new URLSearchParams({ open: id })}`}>
              <span className="task-tile">
                <Icon name={state === "DONE" ? "CheckCheck" : "ClipboardList"} size={20} />
              </span>
              <b translate="no">{title}</b>
              <small>
                <span translate="no">{assigneeName}</span>
                {" · "}
                <span>{schoolTaskStateLabels[state]}</span>
              </small>
              <span className="task-due">
                {priority === "HIGH" && <em>Wysoki priorytet</em>}
                <span>{due}</span>
              </span>
              <Icon name="ChevronRight" size={18} />
            </Link>
          </li>
        );
      })}
    </ul>
  );
}
