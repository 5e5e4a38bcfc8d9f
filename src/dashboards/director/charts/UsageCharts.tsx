/*
 * Draws two charts of the last seven days by user group: a line chart of actions and a grouped bar
 * chart of active users. Both turn their figures into the same three series with `seriesOf`, show
 * a note if `isEmpty` finds nothing to draw, and otherwise take the day labels from `daysOf`. They
 * differ in the source of the figures and in the text below.
 */
import { sumValues } from "../../../core/sumValues";
import type { ChartSeries } from "../../charts/chartSeries";
import { GroupedBarChart } from "../../charts/GroupedBarChart";
import { LineChart } from "../../charts/LineChart";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { ByUserGroup, DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { EmptyChartNote } from "./EmptyChartNote";

const HEIGHT = 200;

/** Starts with Sunday, like the server's weekday numbers. */
const weekdayShortNames = ["Nd", "Pon", "Wt", "Śr", "Czw", "Pt", "Sob"];

/**
 * Shared, so that a group has the same colour in both charts.
 */
const userGroupColours = {
  students: "var(--chart-1)",
  staff: "var(--chart-2)",
  parents: "var(--chart-3)",
};

/**
 * The values are matched to the days by position, so each list must follow the order of
 * `usage.days`.
 */
const seriesOf = ({ students, staff, parents }: ByUserGroup): ChartSeries[] => [
  { name: "Uczniowie", color: userGroupColours.students, values: students },
  { name: "Nauczyciele i kadra", color: userGroupColours.staff, values: staff },
  { name: "Rodzice", color: userGroupColours.parents, values: parents },
];

/**
 * Seven days of zeros count as no data, and so does the `[0]` that `addSchoolDefaults` sets for a
 * missing group. Adding up is enough because counts are not negative.
 */
const isEmpty = (series: readonly ChartSeries[]) =>
  sumValues(series.flatMap(({ values }) => values)) === 0;

/**
 * An unknown weekday gets an empty label rather than being dropped, which would shift the later
 * labels against their values.
 */
const daysOf = ({ days }: DirectorDashboardData["usage"]) =>
  days.map(({ weekday }) => weekdayShortNames[weekday] ?? "");

/** The number of actions in the school on each day. */
export function PlatformUsageChart({ data: { usage } }: { data: DirectorDashboardData }) {
  const series = seriesOf(usage.actions);
  return (
    <DashboardPanel title="Wykorzystanie platformy" icon="Monitor" beside="Ostatnie 7 dni">
      {isEmpty(series) ? (
        <EmptyChartNote text="Brak danych z ostatnich 7 dni" />
      ) : (
        <LineChart labels={daysOf(usage)} series={series} height={HEIGHT} />
      )}
      <p className="muted">
        Działania w systemie (wpisy, materiały, wiadomości, ćwiczenia) według dnia.
      </p>
    </DashboardPanel>
  );
}

/**
 * The sentence below the chart takes its total from `activity`, not from the bars: adding up the
 * days would count someone active on three days three times. It stays visible even when the chart
 * is empty.
 */
export function ActiveUsersChart({ data }: { data: DirectorDashboardData }) {
  const { number, percent } = useDirectorFormats();
  const { usage, activity, counts } = data;
  const series = seriesOf(usage.users);
  return (
    <DashboardPanel title="Aktywni użytkownicy" icon="Users" beside="Ostatnie 7 dni">
      {isEmpty(series) ? (
        <EmptyChartNote text="Brak logowań z ostatnich 7 dni" />
      ) : (
        <GroupedBarChart labels={daysOf(usage)} series={series} height={HEIGHT} />
      )}
      <p className="muted">
        {"Aktywnych w 7 dni: "}
        <b>{number(activity.activeUsersWeek)}</b>
        {` z ${number(counts.accounts)} kont (${percent(activity.activeWeekPct)}).`}
      </p>
    </DashboardPanel>
  );
}
