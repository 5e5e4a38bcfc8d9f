import { Icon } from "../../../core/kit/Icon";
import "./EmptyChartNote.css";

/** Stands where a chart would, had anything happened. */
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
