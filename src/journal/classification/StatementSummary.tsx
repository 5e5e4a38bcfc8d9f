import { Icon } from "../../core/kit/Icon";
import {
  type ClassificationStatement,
  classificationStatusLabels,
} from "./classificationStatement";
import "./StatementSummary.css";

interface StatementSummaryProps {
  statement: ClassificationStatement;
  isStaff: boolean;
  onRefresh: () => void;
}

export function StatementSummary({ statement, isStaff, onRefresh }: StatementSummaryProps) {
  const { title, className, year, status, entries, roster, subjects } = statement;
  const confirmed = entries.filter((entry) => entry.confirmed).length;
  const all = roster.length * subjects.length;
  return (
    <header className="card statement-summary">
      {isStaff && <ProgressRing share={all ? confirmed / all : 0} />}
      <div className={status.toLowerCase()}>
        <h2 translate="no">{title}</h2>
        <p>
          <span translate="no">{`${className} · ${year} · `}</span>
          <span className="statement-status">{classificationStatusLabels[status]}</span>
        </p>
        {isStaff && (
          <p>{`${confirmed} potwierdzonych z ${all} wpisów · ${roster.length} uczniów`}</p>
        )}
      </div>
      <button type="button" className="button" onClick={onRefresh}>
        <Icon name="RefreshCw" size={18} />
        <span>Odśwież dane</span>
      </button>
    </header>
  );
}

/**
 * Shows how much is confirmed. What is left takes at least 7% of the ring, so that it stays
 * visible.
 */
function ProgressRing({ share }: { share: number }) {
  const done = Math.min(share * 100, 93);
  return (
    <span className="progress-ring" aria-hidden="true">
      <svg viewBox="0 0 44 44" role="presentation">
        <circle cx="22" cy="22" r="19" />
        {share < 1 && (
          <circle
            className="rest"
            cx="22"
            cy="22"
            r="19"
            pathLength="100"
            strokeDasharray={`${100 - done} 100`}
          />
        )}
      </svg>
      <Icon name="GraduationCap" size={26} />
    </span>
  );
}
