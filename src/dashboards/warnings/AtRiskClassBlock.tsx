import { useState } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { filterState } from "../../core/lists/keptFilters";
import { atRiskReasonText } from "./atRiskReasonText";
import type { AtRiskClass, AtRiskLevel, AtRiskPupil } from "./atRiskReport";
import "./AtRiskClassBlock.css";

interface AtRiskClassBlockProps {
  entry: AtRiskClass;
  limit: number;
  /** Whether to show the class's name. */
  named: boolean;
  expanded: boolean;
  onToggle: () => void;
}

export function AtRiskClassBlock(props: AtRiskClassBlockProps) {
  const { entry, limit, named, expanded, onToggle } = props;
  const { classId, className, students, atRisk, truncated } = entry;
  const shown = expanded ? atRisk : atRisk.slice(0, limit);

  return (
    <div className={named ? "at-risk-class named" : "at-risk-class"}>
      {named && (
        <h3>
          {`Klasa ${className}`}
          <small>{`${atRisk.length} z ${students} uczniów`}</small>
        </h3>
      )}
      <div>
        <ul>
          {shown.map((pupil) => (
            <PupilRow key={pupil.studentId} classId={classId} pupil={pupil} />
          ))}
        </ul>
        {atRisk.length > limit && (
          <button type="button" className="button text" aria-expanded={expanded} onClick={onToggle}>
            {expanded ? "Pokaż mniej" : `Pokaż wszystkich (${atRisk.length})`}
          </button>
        )}
        {truncated && (
          <p className="at-risk-truncated">
            <Icon name="Info" size={16} />
            Klasa ma bardzo dużo wpisów; uwzględniono najnowszy dostępny zakres danych.
          </p>
        )}
      </div>
    </div>
  );
}

const levels: Record<AtRiskLevel, { label: string; icon: string; cssClass: string }> = {
  HIGH: { label: "Pilne wsparcie", icon: "AlertCircle", cssClass: "level-high" },
  MEDIUM: { label: "Wymaga uwagi", icon: "Info", cssClass: "level-medium" },
};

function PupilRow({ classId, pupil }: { classId: string; pupil: AtRiskPupil }) {
  const { studentId, name, level, reasons } = pupil;
  // For the link to the gradebook: the first reason about an average is the most urgent one.
  const [subject = ""] = reasons.flatMap((reason) =>
    reason.code === "AVERAGE_FAIL" || reason.code === "AVERAGE_FALLING" ? reason.subject : [],
  );
  const { label, icon, cssClass } = levels[level] ?? levels.MEDIUM;
  const [open, setOpen] = useState(false);
  return (
    <li className={`at-risk-pupil ${cssClass}${open ? " open" : ""}`}>
      <b translate="no">{name}</b>
      <span className={`at-risk-level ${cssClass}`}>
        <Icon name={icon} size={14} />
        {label}
      </span>
      {/* Only visible in a narrow panel, where a row hides its details until it is opened. */}
      <button
        type="button"
        className="at-risk-open"
        aria-label={`Szczegóły: ${name}`}
        aria-expanded={open}
        onClick={() => setOpen(!open)}
      >
        <Icon name="ChevronDown" size={18} />
      </button>
      <ul>
        {reasons.map((reason, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two subjects may give the same reason.
          <li key={index}>{atRiskReasonText(reason)}</li>
        ))}
      </ul>
      <div className="at-risk-actions">
        <Link to="/app/gradebook" state={filterState({ classId, subject })}>
          Dziennik ocen
        </Link>
        <Link to="/app/attendance" state={filterState({ studentId })}>
          Frekwencja
        </Link>
        <Link to="/app/messages">Napisz do rodzica</Link>
      </div>
    </li>
  );
}
