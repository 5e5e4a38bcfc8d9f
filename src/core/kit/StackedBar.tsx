import "./StackedBar.css";

interface StackedBarProps {
  /** Shown in green. */
  good: number;
  /** Shown in orange. */
  warn: number;
  /** Shown in pink. */
  bad: number;
  /** Entries without a result yet, shown in grey. */
  open?: number;
}

/** A bar whose coloured parts show each count's share. The page also shows the counts as text. */
export function StackedBar(counts: StackedBarProps) {
  const parts = (["good", "warn", "bad", "open"] as const).flatMap((look) => {
    const count = counts[look] ?? 0;
    return count > 0 ? { look, count } : [];
  });
  return (
    <div className="stacked-bar" aria-hidden="true">
      {parts.map(({ look, count }) => (
        <i key={look} className={look} style={{ flexGrow: count }} />
      ))}
    </div>
  );
}
