import { Icon } from "../../core/kit/Icon";
import { changeText } from "./changeText";
import { roundToTenth } from "./formatChartNumber";
import "./charts.css";

interface TrendArrowProps {
  delta?: number | null;
  unit?: string;
  /** Which way is good news. */
  good?: "up" | "down";
}

/** How a figure has changed; nothing where that is not known. */
export function TrendArrow({ delta, unit = "", good = "up" }: TrendArrowProps) {
  if (typeof delta !== "number" || !Number.isFinite(delta)) return null;
  // A change too small to print is none.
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
