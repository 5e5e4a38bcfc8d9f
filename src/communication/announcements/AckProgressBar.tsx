import "./AckProgressBar.css";

interface AckProgressBarProps {
  acknowledged: number;
  expected: number;
}

/** How many of those asked have confirmed. */
export function AckProgressBar({ acknowledged, expected }: AckProgressBarProps) {
  const percent = expected ? Math.round((100 * acknowledged) / expected) : 0;
  return (
    <div className="ack-bar">
      <progress
        max={Math.max(expected, 1)}
        value={acknowledged}
        aria-label="Potwierdzenia przeczytania"
      />
      <span>{`Potwierdziło ${acknowledged} z ${expected} (${percent}%)`}</span>
    </div>
  );
}
