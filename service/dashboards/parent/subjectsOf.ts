/*
 * Builds one list of subjects from three sources: the gradebook, practised skills and finished
 * missions. Each source decides whether a subject was active in the last four weeks, then works
 * out its level, trend and note. Grades are judged through ranges, not single averages, so a note
 * is given only when it holds for the uncertain values too. The notes stay untranslated until the
 * main function has ranked the entries. Only grades can lead to the status "help", which also
 * steers the ideas for practising together.
 */
import { groupBy } from "../../../src/core/lists/groupBy";
import type { ParentSubject } from "../../../src/dashboards/parent/parentDashboard";
import { parseGradeValue } from "../../../src/journal/grades/gradeCounting";
import { type GradeRange, gradeRange } from "../../../src/journal/grades/gradeRange";
import type { GradeValue } from "../../../src/journal/grades/gradeValues";
import { subjectOf, subjectProgress } from "../../adventure/home/subjectProgress";
import { missions } from "../../adventure/missions/missions";
import { isIndependent } from "../../adventure/practice/exercises";
import { skills } from "../../adventure/practice/skills/skills";
import { missionProgressOf } from "../../adventure/pupilProgress";
import type { Call } from "../../http/call";
import type { StoredRecord } from "../../store/records";
import {
  averageChange,
  averageRangeOf,
  gradeFigures,
  isWithin,
  percentage,
  periodBefore,
  periodEndingOn,
} from "../figures";
import { finishedWithin } from "../learningFigures";
import type { ChildRecords } from "./childRecords";
import { exerciseCountText, gradeCountText, missionCountText } from "./countText";

const DAYS = 28;

/** With fewer exercises, the result may be due to chance. */
const MIN_EXERCISES = 3;

/**
 * The note is the Polish source text here. Translating it in the judging functions as well would
 * translate it twice.
 */
type Judgement = Pick<ParentSubject, "note" | "status">;

/**
 * The child's progress in each subject and practised skill over the last four weeks. First come
 * those that need help, then those that have changed.
 */
export function subjectsOf(call: Call, records: ChildRecords): ParentSubject[] {
  const graded = gradedSubjects(call, records);
  // A subject with grades is not listed again for its missions.
  const isGraded = (name: string) => graded.some(({ subject }) => subject === name);
  const entries = [
    ...graded,
    ...practisedSkills(call, records),
    ...exploredSubjects(call, records).filter(({ subject }) => !isGraded(subject)),
  ];
  // Lower ranks come first. A graded subject that has changed gets 1 and a steady one 2, while
  // skills and missions get 3 whatever their trend.
  const rankOf = ({ status, trend, source }: ParentSubject) =>
    status === "help" ? 0 : source !== "grades" ? 3 : trend === "same" ? 2 : 1;
  // Within a rank, the stable sort keeps the order above: grades, then skills, then missions.
  return entries
    .sort((one, other) => rankOf(one) - rankOf(other))
    .map((entry) => ({ ...entry, note: call.translate(entry.note) }));
}

/** Shows the gradebook's average, and how the last four weeks have changed it. */
function gradedSubjects(call: Call, { grades, today }: ChildRecords): ParentSubject[] {
  const { school } = call;
  const recent = periodEndingOn(today, DAYS);
  return [...groupBy(grades, ({ data }) => data.subject)].flatMap(
    ([subject, own]): ParentSubject[] => {
      // One recent grade is enough to show the subject, but its average is still built from all
      // its grades.
      if (!own.some(({ data }) => isWithin(data.day, recent))) return [];
      // All grades are compared with those from before the four weeks, so the change shows what
      // the recent ones did to the average.
      const earlier = own.filter(({ data }) => data.day < recent.from);
      const calculateChange = averageChange(earlier, own, school, 1);
      const { average, count } = gradeFigures(own, school);
      // Sorts a copy, so the grouped grades keep their order. A group holds at least one grade,
      // and the fallback only satisfies the type.
      const [last = own[0]] = own.toSorted(latestFirst);
      const { value } = last.data;
      const latest = gradeNumber(value);
      // The gradebook's average ignores grades with a plus or minus. These ranges cover the values
      // with and without such grades.
      const averageRange = averageRangeOf(own, school) ?? { lower: latest, higher: latest };
      const change = gradeRange(calculateChange) ?? { lower: 0, higher: 0 };
      // The same function yields the single number shown here and, through the line above, the
      // range used for the note.
      const shownChange = calculateChange();
      // The level maps grades 1 to 6 onto 0 to 100: an average of 4.25 gives 3.25 × 20 = 65.
      // Without an average, the latest grade takes its place, and the label and count change with
      // it.
      return [
        {
          subject,
          source: "grades",
          ...changeOf(call, shownChange, (size) => call.formatDecimal(size)),
          // Show an arrow only beside a number. It uses the same range as the note.
          trend: shownChange === null ? "same" : directionOf(change),
          ...judgeGrades(averageRange, change, own.length),
          level: Math.round(((average ?? latest) - 1) * 20),
          levelLabel:
            average === null
              ? call.translate(`ostatnio ${value}`)
              : call.translate(`średnia ${call.formatDecimal(average, 2)}`),
          detail: gradeCountText(call, average === null ? own.length : count),
        },
      ];
    },
  );
}

/**
 * Grades of the same day are ordered by when they were entered, latest first.
 */
const latestFirst = (one: StoredRecord<"grades">, other: StoredRecord<"grades">) =>
  other.data.day.localeCompare(one.data.day) || other.createdAt.localeCompare(one.createdAt);

/**
 * The whole range must lie on one side of zero. From 0.1 to 0.4 is "up", but from −0.1 to 0.4 is
 * "same".
 */
const directionOf = ({ lower, higher }: GradeRange) =>
  lower > 0 ? "up" : higher < 0 ? "down" : "same";

/**
 * Returns a number for any grade, since a subject without an average is judged by its latest grade.
 */
function gradeNumber(value: GradeValue): number {
  const isNegative = value === "nzal." || value === "np.";
  // Values that can't be parsed count as 1 if they are negative marks and as 4 otherwise. The
  // limit of 6 keeps the level from passing 100.
  return Math.min(6, parseGradeValue(value) ?? (isNegative ? 1 : 4));
}

function judgeGrades(average: GradeRange, change: GradeRange, count: number): Judgement {
  // Progress is tested first, so a weak but clearly rising subject is encouraged and not marked
  // for help. Even the lower end of the change must reach 0.3.
  if (change.lower >= 0.3) {
    return average.lower < 2.75
      ? { note: "Coraz lepiej", status: "ok" }
      : { note: "Duży postęp", status: "good" };
  }
  const isFalling = change.higher <= -0.3;
  // An average of at most 3.2 needs help only if it is also falling, while one of at most 2.5
  // needs it in any case. Using the higher end keeps doubtful cases out.
  if (average.higher < 2.75 || (average.higher < 3.5 && isFalling)) {
    // A single grade is not enough to judge a subject.
    if (count < 2) return { note: "Pierwsza ocena", status: "ok" };
    return { note: "Warto poćwiczyć", status: "help" };
  }
  if (isFalling) return { note: "Trochę trudniej", status: "ok" };
  // Praise is held back if just the lower end is weak: a range of 3.4 to 3.8 gets the neutral
  // note.
  if (average.lower < 3.5 || change.lower <= -0.3) return { note: "W porządku", status: "ok" };
  return { note: average.lower >= 4.5 ? "Świetnie" : "Dobrze idzie", status: "good" };
}

function practisedSkills(call: Call, { finishedWork, today }: ChildRecords): ParentSubject[] {
  const recent = periodEndingOn(today, DAYS);
  const now = finishedWithin(finishedWork, recent).exercises;
  const before = finishedWithin(finishedWork, periodBefore(recent, DAYS)).exercises;
  return skills.flatMap(({ id, name }): ParentSubject[] => {
    // The percentage is the share of exercises solved independently. The same calculation serves
    // both periods, so they can be compared.
    const skillFigures = (exercises: typeof now) => {
      const own = exercises.filter(({ skill }) => skill === id);
      return {
        count: own.length,
        percent: percentage(own.filter(isIndependent).length, own.length),
      };
    };
    const { count, percent } = skillFigures(now);
    if (percent === null) return [];
    const { percent: earlier, count: earlierCount } = skillFigures(before);
    // Both periods need enough exercises. With 5 now and 2 before, the change is null, so neither
    // a sign nor a number appears, and the note treats it as no change.
    const isComparable = earlier !== null && Math.min(count, earlierCount) >= MIN_EXERCISES;
    const change = isComparable ? Math.round(percent - earlier) : null;
    return [
      {
        subject: name,
        source: "practice",
        ...changeOf(call, change, (size) => `${size}%`),
        ...judgePractice(percent, count, change ?? 0),
        level: Math.round(percent),
        levelLabel: call.translate(`${Math.round(percent)}% samodzielnie`),
        detail: exerciseCountText(call, count),
      },
    ];
  });
}

/** Never returns "help": pupils should use hints while they practise. */
function judgePractice(percent: number, count: number, change: number): Judgement {
  // Comes before the percentage, so 2 out of 2 without hints still counts as a first attempt.
  if (count < MIN_EXERCISES) return { note: "Pierwsze próby", status: "ok" };
  if (percent < 60) return { note: "Jeszcze z podpowiedzią", status: "ok" };
  return { note: change > 0 ? "Coraz pewniej" : "Dobrze idzie", status: "good" };
}

/**
 * The subjects of recently finished missions, such as online safety, with the same progress as on
 * the pupil's screen.
 */
function exploredSubjects(call: Call, records: ChildRecords): ParentSubject[] {
  const { child, classes, finishedWork, today } = records;
  const recent = finishedWithin(finishedWork, periodEndingOn(today, DAYS)).missions;
  // Filters the list of missions and not the child's results, so a mission finished twice counts
  // once.
  const explored = groupBy(
    missions.filter(({ id }) => recent.some(({ missionId }) => missionId === id)),
    subjectOf,
  );
  // Progress uses the child's work from all time. The four weeks decide only which subjects
  // appear.
  const progress = subjectProgress(
    { missions: missionProgressOf(call, child.id), exercises: finishedWork.exercises },
    classes[0]?.grade ?? 0,
  );
  return progress.flatMap(({ name, percent }): ParentSubject[] => {
    const count = explored.get(name)?.length;
    if (!count) return [];
    return [
      {
        subject: name,
        source: "missions",
        trend: "same",
        deltaLabel: "",
        note: "Ciekawość rośnie",
        status: "good",
        level: percent,
        levelLabel: call.translate(`${percent}% drogi`),
        detail: missionCountText(call, count),
      },
    ];
  });
}

function changeOf(
  call: Call,
  change: number | null,
  format: (size: number) => string,
): Pick<ParentSubject, "trend" | "deltaLabel" | "deltaBasis"> {
  // Null means that there is nothing to compare, so the label stays empty. A real change of zero
  // is shown as "±0".
  if (change === null) return { trend: "same", deltaLabel: "" };
  const sign = change > 0 ? "+" : change < 0 ? "−" : "±";
  // The sign is added separately, so the formatter gets the size alone: −0.4 becomes a minus sign
  // and the formatted 0.4.
  return {
    trend: change > 0 ? "up" : change < 0 ? "down" : "same",
    deltaLabel: sign + (change ? format(Math.abs(change)) : "0"),
    deltaBasis: call.translate("zmiana od miesiąca"),
  };
}
