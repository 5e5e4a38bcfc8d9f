/*
 * Shows the four task counts as a row of figures, in the order of the table below.
 */
import { Icon } from "../../core/kit/Icon";
import type { SchoolTaskList } from "./schoolTasks";

/**
 * `as const` keeps each key a literal type, so the compiler checks that `counts` has it.
 */
const figures = [
  { key: "open", icon: "ClipboardList", label: "Do zrobienia" },
  { key: "inProgress", icon: "CircleDashed", label: "W realizacji" },
  { key: "overdue", icon: "ClockAlert", label: "Po terminie" },
  { key: "done", icon: "CheckCheck", label: "Wykonane" },
] as const;

export function TaskFigures({ counts }: Pick<SchoolTaskList, "counts">) {
  // The overdue figure is marked only above zero: 2 gets "late", 0 gets no class.
  return (
    <ul className="task-figures" aria-label="Stan zadań organizacyjnych">
      {figures.map(({ key, icon, label }) => (
        <li key={key} className={key === "overdue" && counts.overdue ? "late" : undefined}>
          <Icon name={icon} />
          <b>{counts[key]}</b>
          <span>{label}</span>
        </li>
      ))}
    </ul>
  );
}
