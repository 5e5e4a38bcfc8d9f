import { useUiText } from "../../core/translation/useUiText";
import { ChartLegend } from "../charts/ChartLegend";
import "./WeeklyProgressChart.css";

interface WeeklySeries {
  name: string;
  color: string;
  /** Percentages, one for each label; null if unknown. */
  values: readonly (number | null)[];
}

interface WeeklyProgressChartProps {
  labels: readonly string[];
  series: readonly WeeklySeries[];
}

const [WIDTH, HEIGHT] = [420, 230];
const [LEFT, RIGHT, TOP, BOTTOM] = [44, 6, 12, 30];
const PLOT_WIDTH = WIDTH - LEFT - RIGHT;
const PLOT_HEIGHT = HEIGHT - TOP - BOTTOM;
const GAP = 4;
/** In percent. Bars for smaller values are this high, so that they are visible. */
const MIN_BAR_HEIGHT = 2;

const yOf = (percent: number) => TOP + PLOT_HEIGHT * (1 - percent / 100);

/** Shows percentages side by side for each week. The axis always goes from 0 to 100%. */
export function WeeklyProgressChart({ labels, series }: WeeklyProgressChartProps) {
  const weekWidth = PLOT_WIDTH / Math.max(1, labels.length);
  const gaps = GAP * (series.length - 1);
  const barWidth = Math.min(18, (weekWidth * 0.66 - gaps) / series.length);
  const margin = (weekWidth - series.length * barWidth - gaps) / 2;

  // The description contains names and numbers, so its words are translated before they are joined.
  const uiText = useUiText();
  const weeks = labels.map(uiText);
  const named = series.map((one) => ({ ...one, name: uiText(one.name) }));

  return (
    <figure className="weekly-progress">
      <ChartLegend items={series} />
      <div translate="no">
        <svg
          viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
          role="img"
          aria-label={describe(weeks, named, uiText("brak danych"))}
        >
          {[0, 25, 50, 75, 100].map((tick) => (
            <g key={tick}>
              <line x1={LEFT} x2={WIDTH - RIGHT} y1={yOf(tick)} y2={yOf(tick)} />
              <text className="tick" x={LEFT - 8} y={yOf(tick) + 4}>{`${tick}%`}</text>
            </g>
          ))}
          {series.map(({ name, color, values }, index) => (
            <g key={name} fill={color}>
              {labels.map((label, week) => {
                const x = LEFT + weekWidth * week + margin + index * (barWidth + GAP);
                const value = values[week] ?? null;
                const top = value === null ? yOf(0) - 3 : yOf(Math.max(MIN_BAR_HEIGHT, value));
                return (
                  <rect
                    key={label}
                    x={x}
                    y={top}
                    width={barWidth}
                    height={yOf(0) - top}
                    rx={value === null ? 1.5 : 4}
                  />
                );
              })}
            </g>
          ))}
          {weeks.map((label, week) => (
            <text key={label} x={LEFT + weekWidth * (week + 0.5)} y={HEIGHT - 8}>
              {label}
            </text>
          ))}
        </svg>
      </div>
    </figure>
  );
}

const describe = (
  labels: readonly string[],
  series: readonly WeeklySeries[],
  noData: string,
): string =>
  series
    .map(({ name, values }) => {
      const weeks = labels.map((label, week) => {
        const value = values[week] ?? null;
        return `${label} ${value === null ? noData : `${value}%`}`;
      });
      return `${name}: ${weeks.join(", ")}`;
    })
    .join("; ");
