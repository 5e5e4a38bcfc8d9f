import type { ChartSeries } from "./chartSeries";

interface ChartLegendProps {
  items: readonly Pick<ChartSeries, "name" | "color">[];
}

export function ChartLegend({ items }: ChartLegendProps) {
  return (
    <ul className="chart-legend">
      {items.map(({ name, color }) => (
        <li key={name}>
          <span style={{ background: color }} />
          {name}
        </li>
      ))}
    </ul>
  );
}
