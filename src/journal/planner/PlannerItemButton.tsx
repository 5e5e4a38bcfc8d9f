import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import {
  isPaperTest,
  type PlannerAssignment,
  type PlannerDialog,
  type PlannerEvent,
} from "./plannerWeek";

interface PlannerItemButtonProps {
  item: PlannerEvent | PlannerAssignment;
  onOpen: (dialog: PlannerDialog) => void;
}

/** An event, or an assignment on its due date. */
export function PlannerItemButton({ item, onOpen }: PlannerItemButtonProps) {
  const { classes } = useSchool().b;
  const { kind, classId, data } = item;
  const isEvent = kind === "events";
  const className = isEvent && isPaperTest(data) ? "plan-item test" : "plan-item";
  return (
    <button type="button" className={className} onClick={() => onOpen({ shows: "item", item })}>
      <span className="plan-time">
        <Icon name={isEvent ? "CalendarDays" : "ClipboardList"} size={14} />
        {isEvent ? `${data.start} · ${data.type}` : "Termin zadania"}
      </span>
      <b translate="no">{data.title}</b>
      <small>
        <span translate="no">{classes.find(({ id }) => id === classId)?.name}</span>
        {!isEvent && ` · ${data.points} pkt`}
      </small>
    </button>
  );
}
