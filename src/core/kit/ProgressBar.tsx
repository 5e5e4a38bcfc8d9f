import "./ProgressBar.css";

interface ProgressBarProps {
  value: number;
  max: number;
  /** The accessible name; leave it out if the figures beside the bar say everything. */
  label?: string;
  className?: string;
}

/** How much of a whole is done; `--fill` sets the colour. */
export function ProgressBar({ value, max, label, className = "" }: ProgressBarProps) {
  const share = max > 0 ? Math.min(1, Math.max(0, value / max)) : 0;
  const figures = { "aria-valuemin": 0, "aria-valuemax": max, "aria-valuenow": Math.round(value) };
  return (
    <div
      className={`progress-bar ${className}`.trim()}
      {...(label
        ? { role: "progressbar", "aria-label": label, ...figures }
        : { "aria-hidden": true })}
    >
      <span style={{ width: `${share * 100}%` }} />
    </div>
  );
}
