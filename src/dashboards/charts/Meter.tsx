import type { Tone } from "../../core/kit/IconChip";
import "../../core/kit/tones.css";
import "./charts.css";

interface MeterProps {
  value: number;
  max?: number;
  tone?: Tone;
  label: string;
}

export function Meter({ value, max = 100, tone = "blue", label }: MeterProps) {
  const percent = max ? Math.min(100, Math.max(0, (value * 100) / max)) : 0;
  return (
    <div
      className={`meter tone-${tone}`}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
    >
      <span style={{ width: `${percent}%` }} />
    </div>
  );
}
