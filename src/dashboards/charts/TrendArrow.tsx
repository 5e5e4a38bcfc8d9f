import { Icon } from "../../core/kit/Icon";
import { changeText } from "./changeText";
import { roundToTenth } from "./formatChartNumber";
import "./charts.css";

interface TrendArrowProps {
  delta?: number | null;
  unit?: string;
  /** The direction that is good news. */
  good?: "up" | "down";
}

/** Shows how a value has changed. Renders nothing if that is unknown. */
export function TrendArrow({ delta, unit = "", good = "up" }: TrendArrowProps) {
  if (typeof delta !== "number" || !Number.isFinite(delta)) return null;
  // If the change rounds to 0, it is shown as no change.
  const change = roundToTenth(delta);
  const rises = change > 0;
  const look = change === 0 ? "flat" : rises === (good === "up") ? "good" : "bad";
  return (
    <span className={`trend ${look}`}>
      <Icon name={change === 0 ? "ArrowRight" : rises ? "ArrowUp" : "ArrowDown"} size={14} />
      {changeText(change, unit)}
    </span>
  );
}
