import type { Tone } from "../../core/kit/IconChip";
import { ProgressBar } from "../../core/kit/ProgressBar";
import "../../core/kit/tones.css";

interface MeterProps {
  value: number;
  max?: number;
  tone?: Tone;
  label: string;
}

/** A bar that shows a value as a percentage of the maximum. */
export function Meter({ value, max = 100, tone = "blue", label }: MeterProps) {
  const percent = max ? Math.min(100, Math.max(0, (value * 100) / max)) : 0;
  return <ProgressBar className={`meter tone-${tone}`} label={label} value={percent} max={100} />;
}
