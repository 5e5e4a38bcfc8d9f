import { Icon } from "../../core/kit/Icon";
import type { SchoolTaskList } from "./schoolTasks";

export function TaskFigures({ counts }: Pick<SchoolTaskList, "counts">) {
  return (
    <ul className="task-figures" aria-label="Stan zadań organizacyjnych">
      <li>
        <Icon name="ClipboardList" />
        <b>{counts.open}</b>
        <span>Do zrobienia</span>
      </li>
      <li>
        <Icon name="CircleDashed" />
        <b>{counts.inProgress}</b>
        <span>W realizacji</span>
      </li>
      <li className={counts.overdue ? "late" : undefined}>
        <Icon name="ClockAlert" />
        <b>{counts.overdue}</b>
        <span>Po terminie</span>
      </li>
      <li>
        <Icon name="CheckCheck" />
        <b>{counts.done}</b>
        <span>Wykonane</span>
      </li>
    </ul>
  );
}
