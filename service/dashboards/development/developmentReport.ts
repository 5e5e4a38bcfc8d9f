import { sortByProgress } from "../../../src/adventure/badges/badgeProgress";
import { addDays, warsawToday, weekStart } from "../../../src/core/time/dates";
import type {
  DevelopmentReport,
  ReportWeeks,
} from "../../../src/dashboards/development/developmentReport";
import { badgesOf } from "../../adventure/pupilProgress";
import { finishedWorkOf } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { attendanceFigures, isWithin, type Period } from "../figures";
import { gradesBySubject } from "./gradesBySubject";
import { insightsOf, type Translate } from "./insightsOf";
import { practiceOf } from "./practiceOf";
import { projectsOf } from "./projectsOf";
import { readPupil } from "./pupilRecords";
import { tasksOf } from "./tasksOf";
import { workTimeOf } from "./workTimeOf";

/** Creates the report for the last `count` weeks, including the current one. */
export function developmentReport(
  call: Call,
  pupilId: string,
  count: ReportWeeks,
  translate: Translate,
): DevelopmentReport {
  const records = readPupil(call, pupilId);
  const { pupil, classes, ofPupil } = records;
  const today = warsawToday();
  const weeks = lastWeeks(today, count);
  const period = { from: weeks[0]?.from ?? today, to: today };
  const attendance = attendanceFigures(
    ofPupil("attendance").filter(({ data }) => isWithin(data.day, period)),
  );
  const { overall, subjects } = gradesBySubject(call, ofPupil("grades"), weeks);
  const tasks = tasksOf(records, period);
  const practice = practiceOf(call, pupilId, period, translate);
  return {
    student: { name: pupil.name, classes: classes.map(({ name }) => name) },
    period: { ...period, weekStarts: weeks.map(({ from }) => from) },
    grades: { overall, subjects: subjects.map(({ history }) => history) },
    attendance: { presentPercent: attendance.rate, counted: attendance.total },
    tasks,
    practice,
    insights: insightsOf(translate, { subjects, attendance, tasks, practice }),
    workTime: workTimeOf(finishedWorkOf(call.store, call.school.id, pupilId), weeks),
    badges: showBadges(call, pupilId),
    projects: projectsOf(records, period),
  };
}

/** Returns weeks from Monday to Sunday. The last one is the current week. */
const lastWeeks = (today: string, count: number): Period[] =>
  Array.from({ length: count }, (_, index) => {
    const from = addDays(weekStart(today), 7 * (index + 1 - count));
    return { from, to: addDays(from, 6) };
  });

const SHOWN_BADGES = 8;

/**
 * Shows all earned badges, and fills the remaining space with those that the pupil is closest to
 * earning.
 */
function showBadges(call: Call, pupilId: string): DevelopmentReport["badges"] {
  const { badges, moreBadges } = badgesOf(call, pupilId);
  const all = [...badges, ...moreBadges];
  const earned = all.filter((badge) => badge.earned).length;
  return {
    earned,
    items: sortByProgress(all)
      .slice(0, Math.max(SHOWN_BADGES, earned))
      .map(({ id, icon, title, hint = "", earned }) => ({ id, icon, title, hint, earned })),
  };
}
