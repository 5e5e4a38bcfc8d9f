import { formatChartNumber } from "./formatChartNumber";

export interface ChartSeries {
  /** The legend's label, and what tells the series of one chart apart. */
  name: string;
  /** As a rule one of the chart colours, such as `var(--chart-1)`. */
  color: string;
  /** One for each label, in their order. */
  values: readonly number[];
}

/** What a chart of several series is drawn from. */
export interface SeriesChartProps {
  labels: readonly string[];
  series: readonly ChartSeries[];
  height?: number;
  unit?: string;
}

/** What a chart says to those who don't see it; `uiText` gives its words in the language shown. */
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
