/*
 * Lists the school's modules with the number of actions in each, drawn as meters on a common
 * scale, or a note if there are none.
 */
import { Meter } from "../../charts/Meter";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import { EmptyChartNote } from "../charts/EmptyChartNote";
import type { DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import "./ModuleUsagePanel.css";

export function ModuleUsagePanel({ data: { modules } }: { data: DirectorDashboardData }) {
  const { number } = useDirectorFormats();
  // The first entry sets the full length of all meters, so the list must arrive with the highest
  // count first: with 40 and 10, the second meter is a quarter full. An empty list or a count of 0
  // gives 1, which keeps the maximum above zero.
  const most = modules[0]?.count || 1;
  return (
    <DashboardPanel title="Najczęściej używane moduły" icon="Blocks">
      {modules.length ? (
        <ul className="module-usage">
          {modules.map(({ key, label, count }) => (
            <li key={key}>
              <span>{label}</span>
              <Meter value={count} max={most} label={label} />
              <b>{number(count)}</b>
            </li>
          ))}
        </ul>
      ) : (
        <EmptyChartNote icon="Blocks" text="Brak aktywności w modułach w ostatnich 30 dniach" />
      )}
      <p className="muted">Liczba działań w ostatnich 30 dniach.</p>
    </DashboardPanel>
  );
}
