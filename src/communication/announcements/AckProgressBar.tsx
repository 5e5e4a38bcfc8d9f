import { ProgressBar } from "../../core/kit/ProgressBar";
import "./AckProgressBar.css";

interface AckProgressBarProps {
  acknowledged: number;
  expected: number;
}

/** How many of the recipients have confirmed an announcement. */
export function AckProgressBar({ acknowledged, expected }: AckProgressBarProps) {
  const percent = expected ? Math.round((100 * acknowledged) / expected) : 0;
  return (
    <div className="ack-bar">
      <ProgressBar
        label="Potwierdzenia przeczytania"
        value={acknowledged}
        max={Math.max(expected, 1)}
      />
      <span>{`Potwierdziło ${acknowledged} z ${expected} (${percent}%)`}</span>
    </div>
  );
}
