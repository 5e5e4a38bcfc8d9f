import { Icon } from "../../../core/kit/Icon";
import "./EmptyChartNote.css";

/** Shown instead of a chart that has no data. */
export function EmptyChartNote({
  text,
  icon = "ChartNoAxesCombined",
}: {
  text: string;
  icon?: string;
}) {
  return (
    <p className="empty-chart">
      <Icon name={icon} size={30} />
      {text}
    </p>
  );
}
