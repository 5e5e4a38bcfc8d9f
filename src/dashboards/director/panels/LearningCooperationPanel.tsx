import { IconChip, type Tone } from "../../../core/kit/IconChip";
import { TrendArrow } from "../../charts/TrendArrow";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { DirectorDashboardData, MonthAndBefore } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { percentChange } from "./percentChange";
import "./LearningCooperationPanel.css";

interface Figure {
  caption: string;
  icon: string;
  tone: Tone;
  /** Partial, because the server may leave out numbers. */
  of: Partial<MonthAndBefore>;
}

function figuresOf({ created, practice, aiRequests, projects }: DirectorDashboardData["report"]) {
  const { missions, quizzes, exams, submissions, messages } = created;
  const tests = {
    month: quizzes.month + exams.month,
    prevMonth: (quizzes.prevMonth ?? 0) + (exams.prevMonth ?? 0),
  };
  const figures: Figure[] = [
    { caption: "Ćwiczenia w Codziennej nauce", icon: "Footprints", tone: "blue", of: practice },
    { caption: "Ukończone misje", icon: "Compass", tone: "mint", of: missions },
    { caption: "Quizy i sprawdziany", icon: "ClipboardCheck", tone: "violet", of: tests },
    { caption: "Oddane prace", icon: "Send", tone: "orange", of: submissions },
    { caption: "Wysłane wiadomości", icon: "MessagesSquare", tone: "sky", of: messages },
    { caption: "Zapytania do AI", icon: "Sparkles", tone: "pink", of: aiRequests },
    {
      caption: "Projekty klasowe VeltaProject",
      icon: "Lightbulb",
      tone: "violet",
      of: { month: projects },
    },
  ];
  return figures;
}

export function LearningCooperationPanel({ data: { report } }: { data: DirectorDashboardData }) {
  const { number } = useDirectorFormats();
  return (
    <DashboardPanel title="Nauka i współpraca (30 dni)" icon="Rocket">
      <ul className="learning-figures">
        {figuresOf(report).map(({ caption, icon, tone, of }) => (
          <li key={caption}>
            <IconChip name={icon} tone={tone} size={20} />
            <span>
              <b>{number(of.month)}</b>
              <TrendArrow delta={percentChange(of.month ?? 0, of.prevMonth)} unit="%" />
              <small>{caption}</small>
            </span>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
