import { formatChartNumber } from "./formatChartNumber";

export interface ChartSeries {
  /** The label in the legend. It must be unique within a chart. */
  name: string;
  /** Usually one of the chart colours, such as `var(--chart-1)`. */
  color: string;
  /** One value for each label, in the same order. */
  values: readonly number[];
}

/** The props of charts with several series. */
export interface SeriesChartProps {
  labels: readonly string[];
  series: readonly ChartSeries[];
  height?: number;
  unit?: string;
}

/** The chart's text for screen readers. `uiText` translates its words. */
export const describeSeries = (
  series: readonly ChartSeries[],
  labels: readonly string[],
  unit: string,
  uiText: (polish: string) => string,
): string =>
  series
    .map(({ name, values }) => {
      const points = labels.map(
        (label, index) => `${uiText(label)} ${formatChartNumber(values[index])}${unit}`,
      );
      return `${uiText(name)}: ${points.join(", ")}`;
    })
    .join("; ");
