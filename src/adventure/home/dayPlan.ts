import { isAppPath } from "../../core/addresses";
import { shortDay } from "../../core/time/dates";
import type { SchoolOverview } from "../../dashboards/start/schoolOverview";
import type { SuggestedStep } from "./schoolHome";
import type { TodayDone } from "./studentDashboard";

export interface DayPlanStep extends Omit<SuggestedStep, "kind"> {
  /** Also `task` for an assignment, and `done` for a mission that was finished today. */
  kind: SuggestedStep["kind"] | "task" | "done";
  done: boolean;
  /** The title is a teacher's text and is never translated. */
  plainTitle?: boolean;
}

export interface DayPlan {
  steps: DayPlanStep[];
  open: DayPlanStep[];
  /** The number of finished steps. */
  done: number;
  minutesLeft: number;
  /** The next step. If all are done, the first one. */
  start: DayPlanStep | undefined;
}

const MAX_ASSIGNMENTS = 2;
const MAX_STEPS = 5;

/**
 * Builds the day's plan: tests that are open now or were taken today, then the missions finished
 * today, pending assignments, and what the server suggests.
 */
export function planDay(
  overview: Pick<SchoolOverview, "assignments"> | undefined,
  suggested: readonly SuggestedStep[],
  today: TodayDone | undefined,
): DayPlan {
  const isExam = ({ kind }: SuggestedStep) => kind === "exam";
  const steps = [
    ...suggested
      .filter(isExam)
      .map((exam) => ({ ...withAppLink(exam), plainTitle: true, done: exam.done === true })),
    ...(today?.missions ?? []).map(finishedMissionStep),
    ...(overview?.assignments ?? [])
      .filter(isPending)
      .slice(0, MAX_ASSIGNMENTS)
      .map(assignmentStep),
    ...suggested
      .filter((step) => !isExam(step))
      .map((step) => ({ ...withAppLink(step), done: isPractised(step, today?.skills ?? []) })),
  ].slice(0, MAX_STEPS);
  const open = steps.filter(({ done }) => !done);
  return {
    steps,
    open,
    done: steps.length - open.length,
    minutesLeft: open.reduce((sum, { minutes }) => sum + minutes, 0),
    start: open[0] ?? steps[0],
  };
}

const withAppLink = (step: SuggestedStep) => ({
  ...step,
  to: isAppPath(step.to) ? step.to : "/app/quests",
});

const finishedMissionStep = ({ id, title, world, minutes }: TodayDone["missions"][number]) => ({
  kind: "done" as const,
  title,
  subtitle: `${world} · ukończona dzisiaj`,
  minutes,
  to: `/app/quests?mission=${encodeURIComponent(id)}`,
  done: true,
});

type Assignment = SchoolOverview["assignments"][number];

const isPending = ({ children, overdue }: Pick<Assignment, "children" | "overdue">) =>
  !overdue && children.some(({ status }) => status === "MISSING");

const assignmentStep = ({ id, data }: Assignment): DayPlanStep => ({
  kind: "task",
  title: data.title,
  plainTitle: true,
  subtitle: `${data.subject} · termin ${shortDay(data.due)}`,
  minutes: 15,
  to: `/app/assignments?open=${encodeURIComponent(id)}`,
  done: false,
});

const isPractised = ({ kind, to }: SuggestedStep, skills: readonly string[]) =>
  kind === "practice" && skills.some((skill) => to.endsWith(`skill=${skill}`));
