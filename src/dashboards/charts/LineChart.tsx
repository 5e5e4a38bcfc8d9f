import { useId } from "react";
import { useUiText } from "../../core/translation/useUiText";
import { ChartLegend } from "./ChartLegend";
import { ChartPlot, PLOT_LEFT } from "./ChartPlot";
import { axisTopOf } from "./chartAxis";
import { describeSeries, type SeriesChartProps } from "./chartSeries";

const PLOT_WIDTH = 468;

/**
 * Shows how values change from one label to the next. The area below the first series is tinted.
 */
export function LineChart({ labels, series, height = 190, unit = "" }: SeriesChartProps) {
  const uiText = useUiText();
  const id = useId();
  const x = (index: number) =>
    PLOT_LEFT + (labels.length < 2 ? PLOT_WIDTH / 2 : (index * PLOT_WIDTH) / (labels.length - 1));
  const [first] = series;

  return (
    <figure className="chart">
      <ChartLegend items={series} />
      <ChartPlot
        description={describeSeries(series, labels, unit, uiText)}
        height={height}
        top={axisTopOf(series.flatMap(({ values }) => values))}
        right={12}
        labels={labels}
        labelAt={x}
      >
        {(yOf) => {
          const path = (values: readonly number[]) =>
            values.map((value, index) => `${x(index)},${yOf(value)}`).join(" ");
          return (
            <>
              {first && first.values.length > 1 && (
                <>
                  <linearGradient id={id} x1="0" y1="0" x2="0" y2="1">
                    <stop stopColor={first.color} stopOpacity="0.22" />
                    <stop offset="1" stopColor={first.color} stopOpacity="0" />
                  </linearGradient>
                  <polygon
                    fill={`url(#${id})`}
                    points={`${x(0)},${yOf(0)} ${path(first.values)} ${x(first.values.length - 1)},${yOf(0)}`}
                  />
                </>
              )}
              {series.map(({ name, color, values }) => (
                <g key={name} className="line" stroke={color}>
                  <polyline points={path(values)} />
                  {values.map((value, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: points have no other key.
                    <circle key={index} cx={x(index)} cy={yOf(value)} r={3.6} />
                  ))}
                </g>
              ))}
            </>
          );
        }}
      </ChartPlot>
    </figure>
  );
}
