import { useUiText } from "../../core/translation/useUiText";
import { ChartLegend } from "./ChartLegend";
import { ChartPlot, PLOT_LEFT } from "./ChartPlot";
import { axisTopOf } from "./chartAxis";
import { describeSeries, type SeriesChartProps } from "./chartSeries";

const PLOT_WIDTH = 472;
const GAP = 2;

/** Shows several series side by side for each label. */
export function GroupedBarChart({ labels, series, height = 190, unit = "" }: SeriesChartProps) {
  const uiText = useUiText();
  const slot = PLOT_WIDTH / Math.max(1, labels.length);
  const count = Math.max(1, series.length);
  const barWidth = Math.min(14, (0.7 * slot) / count);
  const groupWidth = count * barWidth + GAP * (count - 1);

  return (
    <figure className="chart">
      <ChartLegend items={series} />
      <ChartPlot
        description={describeSeries(series, labels, unit, uiText)}
        height={height}
        top={axisTopOf(series.flatMap(({ values }) => values))}
        unit={unit}
        right={8}
        labels={labels}
        labelAt={(index) => PLOT_LEFT + slot * (index + 0.5)}
      >
        {(yOf) =>
          series.map(({ name, color, values }, seriesIndex) => (
            <g key={name} fill={color}>
              {labels.map((_label, index) => {
                const value = Math.max(0, values[index] ?? 0);
                return (
                  <rect
                    // biome-ignore lint/suspicious/noArrayIndexKey: bars have no other key.
                    key={index}
                    x={
                      PLOT_LEFT +
                      slot * index +
                      (slot - groupWidth) / 2 +
                      seriesIndex * (barWidth + GAP)
                    }
                    y={yOf(value)}
                    width={barWidth}
                    height={yOf(0) - yOf(value)}
                    rx={3}
                  />
                );
              })}
            </g>
          ))
        }
      </ChartPlot>
    </figure>
  );
}
