import { BarChart } from "../charts/BarChart";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { StatTile } from "../pieces/StatTile";
import { ActivityTimeline } from "./ActivityTimeline";
import { averageLabel } from "./averageLabel";
import { calendarDateLabel, dateRangeLabel } from "./calendarLabels";
import type { ChildDashboard } from "./parentDashboard";
import "./ParentActivityTab.css";

const COMPARED_WITH = "vs poprzednie 7 dni";

export function ParentActivityTab({ dashboard }: { dashboard: ChildDashboard }) {
  const { today, week, activity } = dashboard;
  const { stats, previous, daily } = week;
  const { average, xp, independent } = stats;
  const changeOf = (figure: keyof typeof previous) => stats[figure] - previous[figure];

  return (
    <div className="parent-activity">
      <div className="stat-tiles">
        <StatTile
          icon="Clock"
          tone="blue"
          label="Czas nauki (szacunek)"
          value={stats.minutes}
          suffix="min"
          delta={changeOf("minutes")}
          deltaUnit=" min"
          deltaNote={COMPARED_WITH}
        />
        <StatTile
          icon="Footprints"
          tone="mint"
          label="Ukończone ćwiczenia"
          value={stats.exercises}
          delta={changeOf("exercises")}
          deltaNote={`${independent} bez podpowiedzi`}
        />
        <StatTile
          icon="Trophy"
          tone="orange"
          label="Ukończone misje"
          value={stats.missions}
          delta={changeOf("missions")}
          deltaNote={xp ? `+${xp} XP` : COMPARED_WITH}
        />
        <StatTile
          icon="GraduationCap"
          tone="violet"
          label="Nowe oceny"
          value={stats.grades}
          suffix={average === null ? undefined : averageLabel(average)}
          delta={changeOf("grades")}
          deltaNote={COMPARED_WITH}
        />
      </div>
      <DashboardPanel
        className="card"
        title="Ostatnie 7 dni"
        beside={dateRangeLabel(daily[0]?.day ?? week.from, daily[6]?.day ?? week.to)}
      >
        <BarChart
          items={daily.map(({ day, minutes }) => ({
            label: calendarDateLabel(day, { weekday: "short" }),
            value: minutes,
            color: day === today ? "var(--chart-2)" : "var(--chart-1)",
          }))}
          height={200}
          unit=" min"
        />
        <p className="muted">
          Szacowany czas nauki w VovazEzozer: zaplanowany czas ukończonych misji i 8 minut za każde
          ukończone ćwiczenie. To nie jest pomiar czasu przed ekranem.
        </p>
      </DashboardPanel>
      <DashboardPanel className="card" title="Co się działo" beside="ostatnie 14 dni">
        <ActivityTimeline activity={activity} today={today} />
      </DashboardPanel>
    </div>
  );
}
