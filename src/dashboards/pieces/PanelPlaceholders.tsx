import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { RetryButton } from "../../core/kit/RetryButton";
import type { Loaded } from "../../core/loading/useLoad";
import "./PanelPlaceholders.css";

interface PanelPlaceholdersProps {
  from: Pick<Loaded<unknown>, "loading" | "error" | "reload">;
  label?: string;
  /** The number of placeholders in each row, and their height in pixels. */
  rows: readonly (readonly [count: number, height: number])[];
}

/**
 * Shows placeholders for a dashboard's panels until the first response, or the error if it failed.
 */
export function PanelPlaceholders({ from, label = "Wczytuję…", rows }: PanelPlaceholdersProps) {
  if (!from.loading) {
    return (
      <div className="failed-panels">
        <ErrorNotice error={from.error || "Nie udało się wczytać pulpitu."} />
        <RetryButton onRetry={from.reload} />
      </div>
    );
  }
  return (
    <div className="panel-skeleton" role="status" aria-label={label}>
      {rows.map(([count, height], row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows have no other key.
        <div key={row}>
          {Array.from({ length: count }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no other key.
            <span key={index} style={{ height }} />
          ))}
        </div>
      ))}
    </div>
  );
}
