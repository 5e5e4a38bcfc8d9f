import "./ShareBar.css";

interface ShareBarProps {
  good: number;
  wait: number;
  bad: number;
  /** What can't be judged yet. */
  open?: number;
}

/** One bar for a whole, divided by share. The figures stand beside it as text. */
export function ShareBar(counts: ShareBarProps) {
  const parts = (["good", "wait", "bad", "open"] as const).flatMap((look) => {
    const count = counts[look] ?? 0;
    return count > 0 ? { look, count } : [];
  });
  return (
    <div className="share-bar" aria-hidden="true">
      {parts.map(({ look, count }) => (
        <i key={look} className={look} style={{ flexGrow: count }} />
      ))}
    </div>
  );
}
