/*
 * Draws one bar for each class, showing either its average grade or its share of exercises solved
 * independently. The selected tab is the only state. It picks an entry of `measures`, which
 * supplies all that differs between the two charts, so the component itself has no branches for a
 * measure.
 */
import { useState } from "react";
import { Tabs } from "../../../core/kit/Tabs";
import { BarChart } from "../../charts/BarChart";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { DashboardClass, DirectorDashboardData } from "../directorDashboard";
import { EmptyChartNote } from "./EmptyChartNote";

type Measure = "grades" | "practice";

/**
 * The `Record` type makes the compiler demand an entry for each `Measure`. The tabs in the
 * component list the same keys.
 */
const measures: Record<
  Measure,
  {
    /**
     * Null means that the class has no data for this measure.
     */
    readValue: (entry: DashboardClass) => number | null;
    colorOf: (value: number) => string;
    max: number;
    unit: string;
    empty: string;
    note: string;
  }
> = {
  grades: {
    readValue: ({ grades }) => grades.avg,
    colorOf: gradeColor,
    max: 6,
    unit: "",
    empty: "Brak ocen z ostatnich 60 dni",
    note: "Średnia ważona ocen bieżących z 60 dni (skala 1–6).",
  },
  practice: {
    readValue: ({ practice }) => practice.independentPct,
    // Exactly 50 already gets the better colour.
    colorOf: (share) => (share < 50 ? "var(--chart-4)" : "var(--chart-1)"),
    max: 100,
    unit: "%",
    empty: "Brak ćwiczeń z ostatnich 60 dni",
    note: "Odsetek ćwiczeń z 60 dni rozwiązanych bez błędów i podpowiedzi.",
  },
};

/**
 * The limits belong to the higher band: 2.99 is low, 3 and 3.74 are medium, 3.75 is good. It must
 * stay a function declaration, since `measures` refers to it further up while the module loads.
 */
export function gradeColor(average: number): string {
  if (average < 3) return "var(--chart-5)";
  return average < 3.75 ? "var(--chart-4)" : "var(--chart-1)";
}

export function ClassProgressChart({ data: { classes } }: { data: DirectorDashboardData }) {
  const [measure, setMeasure] = useState<Measure>("grades");
  const { readValue, colorOf, max, unit, empty, note } = measures[measure];
  // Leaves out classes without a value instead of drawing them as 0. A real 0 keeps its bar. If no
  // class has a value, the note for the chosen measure replaces the chart.
  const items = classes.flatMap((entry) => {
    const value = readValue(entry);
    return value === null ? [] : [{ label: entry.name, value, color: colorOf(value) }];
  });
  return (
    <DashboardPanel
      title="Postęp klas"
      icon="ChartNoAxesCombined"
      beside={
        <Tabs
          label="Miara postępu"
          tabs={{ grades: "Średnia ocen", practice: "Samodzielność" }}
          value={measure}
          onValue={setMeasure}
        />
      }
    >
      {items.length ? (
        <BarChart items={items} height={200} max={max} unit={unit} />
      ) : (
        <EmptyChartNote text={empty} />
      )}
      <p className="muted">{note}</p>
    </DashboardPanel>
  );
}
