import type { ReactNode, SVGProps } from "react";
import { axisTicks } from "./chartAxis";
import { formatChartNumber } from "./formatChartNumber";
import "./charts.css";

const WIDTH = 520;
const TOP = 12;
const BOTTOM = 26;
export const LEFT = 40;
const LETTER = 6.6;
/** More labels than these take turns in two lines, so that each of a big school's classes is read. */
const IN_A_LINE = 16;
/** The width that each of those needs; a chart with too many for its place scrolls. */
const CROWDED = 12;

interface ChartPlotProps {
  /** What the drawing says to those who don't see it. */
  description: string;
  height: number;
  /** The value at the top of the axis. */
  top: number;
  unit?: string;
  /** The margin beside the plot. */
  right: number;
  labels: readonly string[];
  /** Where the middle of a label stands. */
  labelAt: (index: number) => number;
  /** Draws the values; `at` tells how far down a value stands. */
  children: (at: (value: number) => number) => ReactNode;
}

/** The common frame of the charts: grid, axis and labels. It is stretched to the width of its place. */
export function ChartPlot(props: ChartPlotProps) {
  const { description, height, top, unit = "", right, labels, labelAt, children } = props;
  const plotHeight = height - TOP - BOTTOM;
  const at = (value: number) => TOP + plotHeight - (value / top) * plotHeight;

  const ticks = axisTicks(top).map((tick) => ({ tick, text: formatChartNumber(tick) + unit }));
  // On a narrow screen the margin shrinks, and the letters don't.
  const widest = Math.max(...ticks.map(({ text }) => text.length));

  const isCrowded = labels.length > IN_A_LINE;
  const lineOf = (index: number) => (isCrowded ? height - (index % 2 ? 1 : 13) : height - 6);

  return (
    <div
      className={isCrowded ? "chart-plot crowded" : "chart-plot"}
      style={{ paddingInlineStart: `max(0px, ${widest * LETTER + 3}px - 6%)` }}
    >
      <div style={{ minWidth: isCrowded ? labels.length * CROWDED : undefined }}>
        <svg
          viewBox={`0 0 ${WIDTH} ${height}`}
          preserveAspectRatio="none"
          style={{ height }}
          role="img"
          aria-label={description}
        >
          {ticks.map(({ tick, text }) => (
            <g key={tick}>
              <line className="grid" x1={LEFT} x2={WIDTH - right} y1={at(tick)} y2={at(tick)} />
              <PlotText className="tick" x={32} y={at(tick) + 4}>
                {text}
              </PlotText>
            </g>
          ))}
          {children(at)}
          {labels.map((label, index) => (
            // Two classes or two days may share a name.
            // biome-ignore lint/suspicious/noArrayIndexKey: a label is known by its place.
            <PlotText key={index} x={labelAt(index)} y={lineOf(index)}>
              {label}
            </PlotText>
          ))}
        </svg>
      </div>
    </div>
  );
}

/** Keeps the shape of its letters around `x`: Safari measures a text too late to find its middle. */
function PlotText(props: SVGProps<SVGTextElement>) {
  return <text style={{ transformOrigin: props.x }} {...props} />;
}
