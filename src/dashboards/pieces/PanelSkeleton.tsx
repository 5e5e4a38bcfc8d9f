import "./PanelSkeleton.css";

interface PanelSkeletonProps {
  label: string;
  /** How many blocks stand beside each other in each row, and how high they are. */
  rows: readonly (readonly [count: number, height: number])[];
}

/** Holds the place of a dashboard's panels until its first answer is there. */
export function PanelSkeleton({ label, rows }: PanelSkeletonProps) {
  return (
    <div className="panel-skeleton" role="status" aria-label={label}>
      {rows.map(([count, height], row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place.
        <div key={row}>
          {Array.from({ length: count }, (_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: and so is a block.
            <span key={place} style={{ height }} />
          ))}
        </div>
      ))}
    </div>
  );
}
