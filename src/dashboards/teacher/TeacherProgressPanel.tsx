import { Field } from "../../core/forms/Field";
import { EmptyState } from "../../core/kit/EmptyState";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { classLabelChoices } from "./ClassLabel";
import { progressWeekLabels } from "./classProgress";
import type { ClassesProgress, ClassProgress } from "./teacherDashboard";
import { WeeklyProgressChart } from "./WeeklyProgressChart";

interface TeacherProgressPanelProps {
  progress: ClassesProgress;
  /** The class on the chart. */
  chosen?: ClassProgress;
  onChoose: (classId: string) => void;
}

/** One class's results in each of the last four weeks. */
export function TeacherProgressPanel({ progress, chosen, onChoose }: TeacherProgressPanelProps) {
  const { weeks, classes } = progress;
  const isChoice = classes.length > 1;
  return (
    <DashboardPanel
      className="card class-progress on-tab-klasy on-tab-analizy"
      title={<>Postępy klasy {chosen && !isChoice && <span translate="no">{chosen.name}</span>}</>}
      beside={
        isChoice && (
          <Field
            label="Klasa na wykresie"
            choices={classLabelChoices(classes)}
            value={chosen?.id}
            onValue={onChoose}
          />
        )
      }
    >
      {chosen ? (
        <ClassChart labels={progressWeekLabels(weeks)} shown={chosen} />
      ) : (
        <EmptyState
          icon="ChartNoAxesCombined"
          title="Brak danych"
          text="Postępy pojawią się po przypisaniu klasy."
        />
      )}
    </DashboardPanel>
  );
}

function ClassChart({ labels, shown }: { labels: readonly string[]; shown: ClassProgress }) {
  const { math, submissions, activity } = shown;
  const isKnown = [...math, ...submissions, ...activity].some((value) => value !== null);
  return (
    <>
      <WeeklyProgressChart
        labels={labels}
        series={[
          { name: "Matematyka", color: "var(--chart-1)", values: math },
          { name: "Prace oddane", color: "var(--chart-3)", values: submissions },
          { name: "Aktywność", color: "var(--chart-2)", values: activity },
        ]}
      />
      <p className="muted">
        {isKnown
          ? "Ostatnie 4 tygodnie. Matematyka: ćwiczenia rozwiązane samodzielnie. Prace oddane: z terminem w danym tygodniu. Aktywność: uczniowie, którzy ćwiczyli lub oddali pracę. Kreska oznacza brak danych."
          : "Brak ćwiczeń i prac z ostatnich 4 tygodni. Wykres wypełni się, gdy uczniowie zaczną ćwiczyć w VovazEzozer."}
      </p>
    </>
  );
}
