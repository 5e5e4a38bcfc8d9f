import type { Tone } from "../../core/kit/IconChip";
import { StatTile } from "../pieces/StatTile";
import { AwardsPanel } from "./AwardsPanel";
import type { DevelopmentReport } from "./developmentReport";
import { InsightPanels } from "./InsightPanels";
import { ProjectsPanel } from "./ProjectsPanel";
import { formatAverage, formatPercentOrDash } from "./reportFormats";
import { SkillsPanel } from "./SkillsPanel";
import { SubjectsPanel } from "./SubjectsPanel";
import { TasksPanel } from "./TasksPanel";
import { WorkTimePanel } from "./WorkTimePanel";

interface Figure {
  icon: string;
  tone: Tone;
  label: string;
  value: string | number;
  deltaNote: string;
}

interface ReportViewProps {
  report: DevelopmentReport;
  pupilId: string;
}

/** The report: a summary, strengths and next steps first, then the details behind them. */
export function ReportView({ report, pupilId }: ReportViewProps) {
  const { grades, attendance, tasks, practice, projects, period } = report;
  const figures: Figure[] = [
    {
      icon: "NotebookPen",
      tone: "blue",
      label: "Bieżące oceny",
      value: formatAverage(grades.overall.average),
      deltaNote: `${grades.overall.count} ocen w okresie`,
    },
    {
      icon: "CalendarCheck",
      tone: "mint",
      label: "Frekwencja",
      value: formatPercentOrDash(attendance.presentPercent),
      deltaNote: `${attendance.counted} odnotowanych lekcji`,
    },
    {
      icon: "ClipboardCheck",
      tone: "orange",
      label: "Oddane zadania",
      value: tasks ? `${tasks.submitted}/${tasks.total}` : "—",
      deltaNote: "Liczba prac zapisanych w VovazEzozer",
    },
    {
      icon: "Footprints",
      tone: "violet",
      label: "Samodzielne ćwiczenia",
      value: practice?.independent ?? "—",
      deltaNote: "Bez błędów i podpowiedzi w tym okresie",
    },
  ];

  return (
    <>
      <div className="stat-tiles">
        {figures.map((figure) => (
          <StatTile key={figure.label} {...figure} />
        ))}
      </div>
      <InsightPanels insights={report.insights} />
      <SubjectsPanel subjects={grades.subjects} weekStarts={period.weekStarts} />
      {practice && <SkillsPanel skills={practice.skills} pupilId={pupilId} />}
      <div className="report-pair">
        <WorkTimePanel workTime={report.workTime} weekStarts={period.weekStarts} />
        <AwardsPanel badges={report.badges} />
      </div>
      {tasks && <TasksPanel tasks={tasks} />}
      {projects && <ProjectsPanel projects={projects} />}
      <p className="muted">
        Dane ograniczają się do Twoich uprawnień i wybranego okresu. Ocena sytuacji i decyzje
        edukacyjne należą do nauczycieli oraz opiekunów.
      </p>
    </>
  );
}
