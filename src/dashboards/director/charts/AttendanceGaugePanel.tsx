/*
 * Shows attendance as a donut gauge beside the numbers of absences and late arrivals, with a line
 * on the trend below. The panel picks the week or the month once, and the rate, the counts, the
 * change and the wording all follow that choice. `rateColor` turns the rate into the colour of the
 * gauge.
 */
import { DonutGauge } from "../../charts/DonutGauge";
import { TrendArrow } from "../../charts/TrendArrow";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { EmptyChartNote } from "./EmptyChartNote";
import "./AttendanceGaugePanel.css";

/** The attendance of the last 7 days, or of the last 30 if the week has no entries. */
export function AttendanceGaugePanel({ data }: { data: DirectorDashboardData }) {
  const { number } = useDirectorFormats();
  const { week, month, weekChangePp, monthChangePp, absenceChangePct } = data.attendance;
  // The number of entries decides, because the other values mean nothing when it is 0. With 0
  // entries in the week and 400 in the month the panel shows the month and says so below; with 0
  // in both, only the note about missing entries appears.
  const isWeek = week.total > 0;
  const period = isWeek ? week : month;
  // The gauge and `rateColor` need a number. For a period without entries the 0 is never drawn.
  const rate = period.rate ?? 0;
  // Has to belong to the same period as the rate. Null means that there is nothing to compare
  // with, whereas 0 is a real result and still gets its arrow. The change in absences exists for
  // the week only, so the month omits it.
  const change = isWeek ? weekChangePp : monthChangePp;

  return (
    <DashboardPanel
      title="Frekwencja"
      icon="ClipboardCheck"
      beside={isWeek ? "Ten tydzień" : "Ostatnie 30 dni"}
    >
      {period.total ? (
        <>
          <div className="attendance-gauge">
            <DonutGauge value={rate} size={140} label="Frekwencja" color={rateColor(rate)} />
            <dl>
              <dt>Liczba nieobecności</dt>
              <dd>{number(period.absent)}</dd>
              {isWeek && absenceChangePct !== null && (
                <dd className="attendance-change">
                  <TrendArrow delta={absenceChangePct} unit="%" good="down" />
                  <span>wobec poprzedniego tygodnia</span>
                </dd>
              )}
              <dt>Nieusprawiedliwione</dt>
              <dd>{number(period.unexcused)}</dd>
              <dt>Spóźnienia</dt>
              <dd>{number(period.late)}</dd>
            </dl>
          </div>
          <p className="attendance-trend muted">
            {change === null ? (
              isWeek ? (
                "Brak danych z poprzedniego tygodnia do porównania"
              ) : (
                "Brak danych z poprzednich 30 dni do porównania"
              )
            ) : (
              <>
                <TrendArrow delta={change} unit=" pp" />
                <span>
                  {isWeek
                    ? "frekwencja wobec poprzedniego tygodnia"
                    : "frekwencja wobec poprzednich 30 dni"}
                </span>
              </>
            )}
          </p>
        </>
      ) : (
        <EmptyChartNote text="Brak wpisów frekwencji z ostatnich 30 dni" />
      )}
      {!isWeek && month.total > 0 && (
        <p className="muted">Brak wpisów z ostatnich 7 dni — pokazujemy ostatnie 30 dni.</p>
      )}
    </DashboardPanel>
  );
}

/**
 * Each limit belongs to the better colour, and the rate is not rounded first: 90 is still "ok",
 * 89.9 and 80 get the middle colour, 79.9 the lowest.
 */
export function rateColor(rate: number): string {
  if (rate >= 90) return "var(--chart-ok)";
  return rate >= 80 ? "var(--chart-4)" : "var(--chart-5)";
}
