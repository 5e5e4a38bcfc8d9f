import type { ReactNode, SVGProps } from "react";
import { axisTicks } from "./chartAxis";
import { formatChartNumber } from "./formatChartNumber";
import "./charts.css";

const WIDTH = 520;
const TOP = 12;
const BOTTOM = 26;
/** The margin on the left, for the labels of the axis. */
export const PLOT_LEFT = 40;
const LETTER_WIDTH = 6.6;
/** More labels than this alternate between two lines, so that all of them are readable. */
const LABELS_PER_LINE = 16;
/** The minimum width of each label if there are two lines. If the chart is narrower, it scrolls. */
const MIN_LABEL_WIDTH = 12;

interface ChartPlotProps {
  /** The text for screen readers. */
  description: string;
  height: number;
  /** The value at the top of the axis. */
  top: number;
  unit?: string;
  /** The margin on the right of the plot. */
  right: number;
  labels: readonly string[];
  /** Returns the horizontal centre of a label. */
  labelAt: (index: number) => number;
  /** Draws the values. `yOf` returns the vertical position of a value. */
  children: (yOf: (value: number) => number) => ReactNode;
}

/**
 * The grid, axis and labels that all charts share. The drawing stretches to the available width.
 */
export function ChartPlot(props: ChartPlotProps) {
  const { description, height, top, unit = "", right, labels, labelAt, children } = props;
  const plotHeight = height - TOP - BOTTOM;
  const yOf = (value: number) => TOP + plotHeight - (value / top) * plotHeight;

  const ticks = axisTicks(top).map((tick) => ({ tick, text: formatChartNumber(tick) + unit }));
  // On a narrow screen the margin shrinks, but the text does not, so it needs extra room.
  const widest = Math.max(...ticks.map(({ text }) => text.length));

  const isCrowded = labels.length > LABELS_PER_LINE;
  const labelY = (index: number) => (isCrowded ? height - (index % 2 ? 1 : 13) : height - 6);

  return (
    <div
      className={isCrowded ? "chart-plot crowded" : "chart-plot"}
      style={{ paddingInlineStart: `max(0px, ${widest * LETTER_WIDTH + 3}px - 6%)` }}
    >
      <div style={{ minWidth: isCrowded ? labels.length * MIN_LABEL_WIDTH : undefined }}>
        <svg
          viewBox={`0 0 ${WIDTH} ${height}`}
          preserveAspectRatio="none"
          style={{ height }}
          role="img"
          aria-label={description}
        >
          {ticks.map(({ tick, text }) => (
            <g key={tick}>
              <line
                className="grid"
                x1={PLOT_LEFT}
                x2={WIDTH - right}
                y1={yOf(tick)}
                y2={yOf(tick)}
              />
              <PlotText className="tick" x={32} y={yOf(tick) + 4}>
                {text}
              </PlotText>
            </g>
          ))}
          {children(yOf)}
          {labels.map((label, index) => (
            // Two classes or two days may share a name.
            // biome-ignore lint/suspicious/noArrayIndexKey: labels have no other key.
            <PlotText key={index} x={labelAt(index)} y={labelY(index)}>
              {label}
            </PlotText>
          ))}
        </svg>
      </div>
    </div>
  );
}

/**
 * Keeps text from being stretched with the drawing. The origin is `x`, since Safari measures text
 * too late to find its centre.
 */
function PlotText(props: SVGProps<SVGTextElement>) {
  return <text style={{ transformOrigin: props.x }} {...props} />;
}
