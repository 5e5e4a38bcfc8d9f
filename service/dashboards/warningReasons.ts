import { groupBy } from "../../src/core/lists/groupBy";
import type { AtRiskReason } from "../../src/dashboards/warnings/atRiskReport";
import { atRiskRules as rules } from "../../src/dashboards/warnings/atRiskRules";
import { gradeRange } from "../../src/journal/grades/gradeRange";
import type { StoredRecord } from "../store/records";
import type { School } from "../store/users";
import {
  attendanceFigures,
  averageChange,
  averageRangeOf,
  gradeFigures,
  isWithin,
  periodEndingOn,
} from "./figures";

/** A pupil's records of this school year. */
interface PupilYear {
  grades: StoredRecord<"grades">[];
  attendance: StoredRecord<"attendance">[];
  notes: StoredRecord<"notes">[];
}

/** Why a pupil needs help now, urgent reasons first. Empty for most pupils. */
export function warningReasons(
  { grades, attendance, notes }: PupilYear,
  subjectOf: (lessonId: string) => string | undefined,
  school: School,
  today: string,
): AtRiskReason[] {
  return [
    ...absenceReasons(attendance, subjectOf),
    ...[...groupBy(grades, ({ data }) => data.subject)].flatMap(([subject, own]) =>
      averageReasons(subject, own, school),
    ),
    ...noteReasons(notes, today),
  ].sort((one, other) => Number(isUrgent(other)) - Number(isUrgent(one)));
}

/** For these reasons, the pupil may have to repeat the year. */
export const isUrgent = ({ code }: AtRiskReason): boolean =>
  code === "AVERAGE_FAIL" || code === "ABSENCE_SUBJECT" || code === "UNEXCUSED_OVERALL";

function averageReasons(
  subject: string,
  grades: StoredRecord<"grades">[],
  school: School,
): AtRiskReason[] {
  const { count, average: value } = gradeFigures(grades, school);
  // There are two averages: with and without the grades that have a plus or minus. A warning needs
  // both to be low, so compare the higher one.
  const { higher: atBest } = averageRangeOf(grades, school) ?? { higher: 6 };
  if (value === null || atBest >= rules.lowAverage) return [];
  if (atBest < rules.failAverage) {
    return [{ code: "AVERAGE_FAIL", subject, value, threshold: rules.failAverage }];
  }
  if (count < rules.minGradesForTrend) return [];
  const inOrder = grades.toSorted((a, b) => a.data.day.localeCompare(b.data.day));
  const earlier = inOrder.slice(0, Math.ceil(inOrder.length / 2));
  const { average: previous } = gradeFigures(earlier, school);
  const change = gradeRange(averageChange(earlier, grades, school));
  return previous !== null && change && change.higher <= -rules.trendDrop
    ? [{ code: "AVERAGE_FALLING", subject, value, previous }]
    : [];
}

function absenceReasons(
  attendance: StoredRecord<"attendance">[],
  subjectOf: (lessonId: string) => string | undefined,
): AtRiskReason[] {
  const reasons: AtRiskReason[] = [];
  const all = attendanceFigures(attendance);
  if (all.total >= rules.minOverallLessons && all.unexcused / all.total >= rules.overallUnexcused) {
    reasons.push({ code: "UNEXCUSED_OVERALL", ...shareOfLessons(all.unexcused, all.total) });
  }
  for (const [subject, entries] of groupBy(attendance, ({ data }) => subjectOf(data.lessonId))) {
    const { total, absent, unexcused } = attendanceFigures(entries);
    // The form tutor's hour has no grade.
    const isGraded = subject !== undefined && subject !== "Godzina wychowawcza";
    if (!isGraded || total < rules.minSubjectLessons) continue;
    if (absent / total > rules.subjectAbsence) {
      reasons.push({ code: "ABSENCE_SUBJECT", subject, ...shareOfLessons(absent, total) });
    }
    if (unexcused / total > rules.subjectUnexcused) {
      reasons.push({ code: "UNEXCUSED_SUBJECT", subject, ...shareOfLessons(unexcused, total) });
    }
  }
  return reasons;
}

const shareOfLessons = (count: number, total: number) => ({
  value: Math.round((100 * count) / total),
  count,
  total,
});

function noteReasons(notes: StoredRecord<"notes">[], today: string): AtRiskReason[] {
  const { notesWindowDays: windowDays, negativeNotes, negativeNotesYear } = rules;
  const negative = notes.filter(({ data }) => data.type === "Uwaga");
  const count = negative.filter(({ data }) =>
    isWithin(data.day, periodEndingOn(today, windowDays)),
  ).length;
  if (count >= negativeNotes) return [{ code: "NEGATIVE_NOTES", count, windowDays }];
  return negative.length >= negativeNotesYear
    ? [{ code: "NEGATIVE_NOTES", count: negative.length }]
    : [];
}
