import { Icon } from "../../core/kit/Icon";
import { BadgeFace } from "./BadgeFace";
import type { Badge } from "./badge";
import "./BadgeMedal.css";
import { badgeLine, badgeName, badgeShare } from "./badgeProgress";

const circumference = 2 * Math.PI * 31;

export function BadgeMedal({ badge, compact = false }: { badge: Badge; compact?: boolean }) {
  const { id, title, earned, target, hint } = badge;
  const share = badgeShare(badge);
  const line = badgeLine(badge);
  const classNames = ["medal", `m-${id}`, earned && "earned", compact && "compact"];

  return (
    <div
      className={classNames.filter(Boolean).join(" ")}
      role="img"
      aria-label={badgeName(badge)}
      title={hint || undefined}
    >
      <span className="medal-disc">
        <svg viewBox="0 0 72 72" fill="none" strokeWidth="5" aria-hidden="true">
          <circle className="medal-track" cx="36" cy="36" r="31" />
          {share > 0 && (
            <circle
              className="medal-ring"
              cx="36"
              cy="36"
              r="31"
              strokeDasharray={`${circumference * share} ${circumference}`}
              strokeLinecap="round"
              transform="rotate(-90 36 36)"
            />
          )}
        </svg>
        <BadgeFace badge={badge} size={compact ? 48 : 54} />
        {earned && (
          <span className="medal-check">
            <Icon name="Check" size={12} strokeWidth={3} />
          </span>
        )}
      </span>
      <b>{title}</b>
      {!compact && line && <small>{line}</small>}
      {!compact && !earned && target && hint ? <small className="medal-hint">{hint}</small> : null}
    </div>
  );
}
