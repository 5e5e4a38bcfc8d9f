import { IconChip, type Tone } from "../../core/kit/IconChip";
import { TrendArrow } from "../charts/TrendArrow";
import { ScreenLink } from "./ScreenLink";
import "./StatTile.css";

interface StatTileProps {
  icon: string;
  tone: Tone;
  label: string;
  value: number | string;
  suffix?: string;
  /** How much the value has changed; null if unknown. */
  delta?: number | null;
  deltaUnit?: string;
  /** A short text below the value, after the change if there is one. */
  deltaNote?: string;
  /** The direction of change that is good news. */
  good?: "up" | "down";
  /** The page with the data behind the value. */
  to?: string;
}

/** One number on a dashboard. Put related tiles into an element with the class `stat-tiles`. */
export function StatTile(props: StatTileProps) {
  const { icon, tone, label, value, suffix, delta, deltaUnit, deltaNote, good, to } = props;
  return (
    <ScreenLink className="stat-tile" to={to}>
      <IconChip name={icon} tone={tone} size={26} />
      <span className="stat-label">{label}</span>
      <span className="stat-value">
        <b>{value}</b>
        {suffix && <small className={suffix === "%" ? "sign" : undefined}>{suffix}</small>}
      </span>
      {(delta !== undefined || deltaNote) && (
        <span className="stat-change">
          <TrendArrow delta={delta} unit={deltaUnit} good={good} />
          {deltaNote && <span>{deltaNote}</span>}
        </span>
      )}
    </ScreenLink>
  );
}
