import { StatTile } from "../pieces/StatTile";
import type { DirectorDashboardData } from "./directorDashboard";
import { useDirectorFormats } from "./useDirectorFormats";

export function DirectorKpiTiles({ data }: { data: DirectorDashboardData }) {
  const { number } = useDirectorFormats();
  const { counts, activity } = data;
  return (
    <div className="stat-tiles">
      <StatTile
        icon="Users"
        tone="blue"
        label="Liczba uczniów"
        value={number(counts.students)}
        delta={counts.newStudents}
        deltaNote="nowych kont w ostatnich 30 dniach"
        to="/app/users"
      />
      <StatTile
        icon="GraduationCap"
        tone="violet"
        label="Nauczyciele i specjaliści"
        value={number(counts.teachers)}
        delta={counts.newTeachers}
        deltaNote="nowych kont w ostatnich 30 dniach"
        to="/app/users"
      />
      <StatTile
        icon="ChartNoAxesCombined"
        tone="mint"
        label="Aktywność tygodniowa"
        value={number(activity.week)}
        delta={activity.weekChangePct}
        deltaUnit="%"
        deltaNote={
          activity.weekChangePct === null
            ? "działań w ostatnich 7 dniach"
            : "wobec poprzednich 7 dni"
        }
        to="/app/reports"
      />
      <AttendanceTile attendance={data.attendance} />
    </div>
  );
}

/**
 * Attendance in the last 7 days, or in the last 30 if the week has no entries, as during holidays.
 */
function AttendanceTile({ attendance }: Pick<DirectorDashboardData, "attendance">) {
  const { percent } = useDirectorFormats();
  const { week, month, weekChangePp } = attendance;
  const figure = week.total
    ? {
        value: percent(week.rate),
        delta: weekChangePp,
        deltaNote: weekChangePp === null ? "ostatnie 7 dni" : "wobec poprzedniego tygodnia",
      }
    : month.total
      ? { value: percent(month.rate), deltaNote: "ostatnie 30 dni · brak wpisów z 7 dni" }
      : { value: "—", deltaNote: "Brak danych z ostatnich 30 dni" };
  return (
    <StatTile
      icon="ChartPie"
      tone="orange"
      label="Frekwencja"
      deltaUnit=" pp"
      to="/app/attendance"
      {...figure}
    />
  );
}
