import { useUiText } from "../../core/translation/useUiText";
import { formatChartNumber } from "./formatChartNumber";
import "./charts.css";

const RADIUS = 56;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

interface DonutGaugeProps {
  value: number;
  max?: number;
  label?: string;
  color?: string;
  size?: number;
  unit?: string;
  /** A word below the value. */
  caption?: string;
}

/** A value as a ring that fills clockwise from the top, with the number in the middle. */
export function DonutGauge(props: DonutGaugeProps) {
  const { value, max = 100, label = "", color = "var(--chart-ok)", size = 150, unit = "%" } = props;
  const { caption } = props;
  const uiText = useUiText();
  const share = max ? Math.min(1, Math.max(0, value / max)) : 0;
  const text = formatChartNumber(value) + unit;

  return (
    <svg
      className="donut"
      viewBox="0 0 150 150"
      width={size}
      height={size}
      role="img"
      aria-label={`${uiText(label)} ${text}`.trim()}
    >
      <circle className="track" cx={75} cy={75} r={RADIUS} />
      {share > 0 && (
        <circle
          cx={75}
          cy={75}
          r={RADIUS}
          stroke={color}
          strokeDasharray={`${share * CIRCUMFERENCE} ${CIRCUMFERENCE}`}
          transform="rotate(-90 75 75)"
        />
      )}
      <text x={75} y={caption ? 78 : 82}>
        {text}
      </text>
      {caption && (
        <text className="caption" x={75} y={95}>
          {caption}
        </text>
      )}
    </svg>
  );
}
