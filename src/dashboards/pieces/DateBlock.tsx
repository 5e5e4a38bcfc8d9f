import type { Tone } from "../../core/kit/IconChip";
import { formatDay } from "../../core/time/dates";
import "../../core/kit/tones.css";
import "./DateBlock.css";

interface DateBlockProps {
  day: string;
  tone?: Tone;
  /** Shows "05" instead of "5". */
  padded?: boolean;
}

/** A date that looks like a page of a tear-off calendar. */
export function DateBlock({ day, tone = "blue", padded }: DateBlockProps) {
  return (
    <time className={`date-block tone-${tone}`} dateTime={day}>
      <b>{padded ? day.slice(8, 10) : Number(day.slice(8, 10))}</b>
      {formatDay(day, { month: "short" })}
    </time>
  );
}
