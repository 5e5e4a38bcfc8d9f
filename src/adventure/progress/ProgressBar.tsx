/*
 * Draws a bar whose filled part is the share of `value` in `max`, with the same numbers exposed to
 * screen readers.
 */
import "./ProgressBar.css";

interface ProgressBarProps {
  label: string;
  value: number;
  max: number;
}

/** How far a pupil has come; `--fill` colours it. */
export function ProgressBar({ label, value, max }: ProgressBarProps) {
  // 3 of 4 gives 0.75, so 75%; 5 of 4 stays at 1. A `max` of 0 gives an empty bar instead of a
  // division by zero.
  const share = max > 0 ? Math.min(1, value / max) : 0;
  return (
    <div
      className="progress-bar"
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
    >
      <span style={{ width: `${share * 100}%` }} />
    </div>
  );
}
