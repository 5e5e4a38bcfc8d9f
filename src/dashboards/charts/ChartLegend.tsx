/*
 * Lists each name beside a swatch of its colour, with the figure in bold if there is one. Names
 * are the React keys, so they must be unique within a legend.
 */
import type { ChartSeries } from "./chartSeries";
import "./charts.css";

interface ChartLegendProps {
  /** `figure` is the value, for charts without an axis. */
  items: readonly (Pick<ChartSeries, "name" | "color"> & { figure?: string })[];
}

export function ChartLegend({ items }: ChartLegendProps) {
  return (
    <ul className="chart-legend">
      {items.map(({ name, color, figure }) => (
        <li key={name}>
          <span style={{ background: color }} />
          {name}
          {figure && <b>{figure}</b>}
        </li>
      ))}
    </ul>
  );
}
