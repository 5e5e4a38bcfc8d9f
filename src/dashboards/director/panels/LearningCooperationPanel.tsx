/*
 * Shows how much learning and teamwork took place in 30 days, as a list of figures with their
 * trends. The report from the dashboard data goes through `figuresOf`, which turns its differently
 * shaped parts into one uniform list. The panel then draws each entry the same way, and
 * `percentChange` compares it with the month before. A new figure therefore needs only a new entry
 * in that list.
 */
import { IconChip, type Tone } from "../../../core/kit/IconChip";
import { TrendArrow } from "../../charts/TrendArrow";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { DirectorDashboardData, MonthAndBefore } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { percentChange } from "./percentChange";
import "./LearningCooperationPanel.css";

/**
 * `caption` is both the visible text and the React key, so no two figures may share one.
 */
interface Figure {
  caption: string;
  icon: string;
  tone: Tone;
  /** Partial, because the server may leave out numbers. */
  counts: Partial<MonthAndBefore>;
}

/**
 * Quizzes and exams are added up to one figure. A missing earlier count is taken as 0, so an
 * undefined `prevMonth` for quizzes and 3 for exams give 3, not NaN.
 */
function figuresOf({ created, practice, aiRequests, projects }: DirectorDashboardData["report"]) {
  const { missions, quizzes, exams, submissions, messages } = created;
  const tests = {
    month: quizzes.month + exams.month,
    prevMonth: (quizzes.prevMonth ?? 0) + (exams.prevMonth ?? 0),
  };
  // The order here is the order on screen. The last figure has no `prevMonth`, as the report gives
  // only one number for it, so its `percentChange` is null.
  const figures: Figure[] = [
    { caption: "Ćwiczenia w Codziennej nauce", icon: "Footprints", tone: "blue", counts: practice },
    { caption: "Ukończone misje", icon: "Compass", tone: "mint", counts: missions },
    { caption: "Quizy i sprawdziany", icon: "ClipboardCheck", tone: "violet", counts: tests },
    { caption: "Oddane prace", icon: "Send", tone: "orange", counts: submissions },
    { caption: "Wysłane wiadomości", icon: "MessagesSquare", tone: "sky", counts: messages },
    { caption: "Zapytania do AI", icon: "Sparkles", tone: "pink", counts: aiRequests },
    {
      caption: "Projekty klasowe VeltaProject",
      icon: "Lightbulb",
      tone: "violet",
      counts: { month: projects },
    },
  ];
  return figures;
}

export function LearningCooperationPanel({ data: { report } }: { data: DirectorDashboardData }) {
  // With 15 now and 12 before, the arrow gets a delta of 25; with 0 or nothing before, it gets
  // null rather than a division by zero.
  const { number } = useDirectorFormats();
  return (
    <DashboardPanel title="Nauka i współpraca (30 dni)" icon="Rocket">
      <ul className="learning-figures">
        {figuresOf(report).map(({ caption, icon, tone, counts }) => (
          <li key={caption}>
            <IconChip name={icon} tone={tone} size={20} />
            <span>
              <b>{number(counts.month)}</b>
              <TrendArrow delta={percentChange(counts.month ?? 0, counts.prevMonth)} unit="%" />
              <small>{caption}</small>
            </span>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
