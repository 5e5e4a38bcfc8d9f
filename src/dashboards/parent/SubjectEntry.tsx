import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { filterState } from "../../core/lists/keptFilters";
import { useUiText } from "../../core/translation/useUiText";
import type { ParentSubject } from "./parentDashboard";
import { subjectLook } from "./parentSubjectIcons";

const changeLooks = { up: "rising", down: "falling", same: "flat" };

interface SubjectEntryProps {
  entry: ParentSubject;
  /** The child's class, for the link to its gradebook. */
  classId: string;
}

export function SubjectEntry({ entry, classId }: SubjectEntryProps) {
  const { subject, trend, deltaLabel, deltaBasis, note, status, level, levelLabel, detail } = entry;
  const { icon, tone } = subjectLook(subject);
  const name = useUiText()(subject);
  return (
    <li className={`parent-subject ${status}`}>
      <IconChip name={icon} tone={tone} size={20} />
      <p className="subject-line">
        {entry.source === "grades" ? (
          <Link to="/app/gradebook" state={filterState({ classId, subject })}>
            {subject}
          </Link>
        ) : (
          <b>{subject}</b>
        )}
        <span className={`week-change ${changeLooks[trend] ?? "flat"}`} title={deltaBasis}>
          {trend === "up" && <Icon name="ArrowUp" size={13} />}
          {trend === "down" && <Icon name="ArrowDown" size={13} />}
          {deltaLabel}
        </span>
        <span className="subject-note">{note}</span>
      </p>
      <ProgressBar label={`${name}: ${levelLabel}`} value={level} max={100} />
      <p className="subject-detail muted">
        <b>{levelLabel}</b>
        {[detail, deltaBasis].filter(Boolean).map((text) => ` · ${text}`)}
      </p>
    </li>
  );
}
