/*
 * Draws one bar per item inside `ChartPlot`, which supplies the grid, the labels and the `yOf`
 * scale. The same values also form the description for screen readers. Negative values are drawn
 * with no height, though the description still states them.
 */
import { useUiText } from "../../core/translation/useUiText";
import { ChartPlot, PLOT_LEFT } from "./ChartPlot";
import { axisTopOf } from "./chartAxis";
import { formatChartNumber } from "./formatChartNumber";

/**
 * The 520 units of `ChartPlot` less `PLOT_LEFT` (40) and the right margin of 8 passed below. These
 * must change together.
 */
const PLOT_WIDTH = 472;

interface BarChartItem {
  label: string;
  value: number;
  /** By default the first chart colour. */
  color?: string;
}

interface BarChartProps {
  items: readonly BarChartItem[];
  height?: number;
  unit?: string;
  /** The top of the axis, if the values have a fixed scale, such as 6 for grades. */
  max?: number;
}

export function BarChart({ items, height = 190, unit = "", max }: BarChartProps) {
  const uiText = useUiText();
  // At least 1, so an empty chart doesn't divide by zero. Four items give slots of 118, with the
  // first centre at 99 and bars at the limit of 34.
  const slot = PLOT_WIDTH / Math.max(1, items.length);
  const barWidth = Math.min(34, slot * 0.56);
  const centre = (index: number) => PLOT_LEFT + slot * (index + 0.5);

  return (
    <ChartPlot
      description={items
        .map(({ label, value }) => `${uiText(label)}: ${formatChartNumber(value)}${unit}`)
        .join(", ")}
      height={height}
      top={max ?? axisTopOf(items.map(({ value }) => value))}
      unit={unit}
      right={8}
      labels={items.map(({ label }) => label)}
      labelAt={centre}
    >
      {(yOf) =>
        items.map(({ value, color = "var(--chart-1)" }, index) => (
          <rect
            // biome-ignore lint/suspicious/noArrayIndexKey: bars have no other key.
            key={index}
            x={centre(index) - barWidth / 2}
            y={yOf(Math.max(0, value))}
            width={barWidth}
            height={yOf(0) - yOf(Math.max(0, value))}
            rx={5}
            fill={color}
          />
        ))
      }
    </ChartPlot>
  );
}
