import type {
  DevelopmentReport,
  DevelopmentSkill,
  Insight,
} from "../../../src/dashboards/development/developmentReport";
import { formatAverage } from "../../../src/dashboards/development/reportFormats";
import { atRiskRules } from "../../../src/dashboards/warnings/atRiskRules";
import { findSkill } from "../../adventure/practice/skills/skills";
import { ATTENDANCE_LIMIT, type AttendanceFigures } from "../figures";
import type { JudgedCourse } from "./gradesBySubject";

/** Translates one of the server's sentences into the reader's language. */
export type Translate = (polish: string) => string;

const MAX_INSIGHTS = 3;

/**
 * The limits for statements about a pupil. Most need several grades, exercises or tasks, so that
 * they don't depend on a single day.
 */
const rules = {
  grades: 2,
  strongAverage: 4.5,
  /** For the pupil's best subject. */
  goodAverage: 3.5,
  weakAverage: 2.75,
  change: 0.5,
  exercises: 3,
  /** The percentage of exercises solved without help. */
  sureSkill: 75,
  newSkill: 50,
  tasks: 3,
  /** The percentage of tasks submitted on time. */
  punctual: 80,
};

interface PupilFigures extends Required<Pick<DevelopmentReport, "tasks" | "practice">> {
  courses: readonly JudgedCourse[];
  attendance: Pick<AttendanceFigures, "rate" | "attended" | "total">;
}

/** Topics for a talk about the pupil. Each insight is about a different part of their work. */
export const insightsOf = (
  translate: Translate,
  known: PupilFigures,
): DevelopmentReport["insights"] => ({
  strengths: strengthsOf(known).slice(0, MAX_INSIGHTS).map(inWordsOf(translate)),
  focus: nextSteps(known).slice(0, MAX_INSIGHTS).map(inWordsOf(translate)),
});

/** A label, followed by sentences about it. */
type Finding = [label: string, ...sentences: string[]];

/**
 * Averages are written with a decimal comma, so change it to a point if the text was translated.
 */
function translateFigures(translate: Translate, polish: string): string {
  const text = translate(polish);
  return text === polish ? text : text.replace(/(\d),(\d\d)\b/g, "$1.$2");
}

const inWordsOf =
  (translate: Translate) =>
  ([label, ...sentences]: Finding): Insight => ({
    id: label,
    label: translate(label),
    detail: sentences.map((sentence) => translateFigures(translate, sentence)).join(" "),
  });

function strengthsOf({ courses, practice, tasks }: PupilFigures): Finding[] {
  const subjects = judged(courses);
  const strong = subjects
    .filter(({ holds }) => holds)
    .sort((one, other) => other.average - one.average || other.count - one.count)
    .filter(({ averageRange }, index) => {
      return averageRange.lower >= (index ? rules.strongAverage : rules.goodAverage);
    })
    .map(({ subject, average }): Finding => {
      return [subject, `Średnia ${formatAverage(average)} w tym okresie.`];
    });
  const rising = subjects
    .filter(({ change, delta }) => delta && change.lower >= rules.change)
    .filter(({ subject }) => strong.every(([label]) => label !== subject))
    .sort((one, other) => other.delta - one.delta)
    .map(({ subject, delta }): Finding => {
      return [subject, `Średnia wzrosła o ${formatAverage(delta)}.`];
    });
  const sure = practised(practice.skills)
    .filter(({ percent }) => percent >= rules.sureSkill)
    .sort((one, other) => other.percent - one.percent)
    .map((skill): Finding => [skill.name, solvedAlone(skill)]);
  const due = tasks.submitted + tasks.missing;
  const isPunctual = due >= rules.tasks && (100 * tasks.onTime) / due >= rules.punctual;
  const punctual: Finding = ["Prace na czas", `Oddane w terminie: ${tasks.onTime} z ${due}.`];

  return [
    ...strong.slice(0, 1),
    ...rising.slice(0, 1),
    ...sure.slice(0, 1),
    ...(isPunctual ? [punctual] : []),
    ...strong.slice(1),
  ];
}

function nextSteps({ courses, attendance, practice, tasks }: PupilFigures): Finding[] {
  const { rate, attended, total } = attendance;
  const isAway = total >= atRiskRules.minOverallLessons && (rate ?? 100) < ATTENDANCE_LIMIT;
  const subjects = judged(courses);
  const isHard = ({ averageRange }: Judged) => averageRange.higher < rules.weakAverage;
  const [hardest] = subjects.filter(isHard).sort((one, other) => one.average - other.average);
  const [falling] = subjects
    .filter((subject) => subject.delta && subject.change.higher <= -rules.change)
    .filter((subject) => !isHard(subject))
    .filter(({ average }) => average < rules.strongAverage)
    .sort((one, other) => one.delta - other.delta);
  const [newest] = practised(practice.skills)
    .filter(({ percent }) => percent < rules.newSkill)
    .sort((one, other) => one.percent - other.percent);

  const steps: (Finding | undefined)[] = [
    isAway
      ? [
          "Frekwencja",
          `Obecność na ${attended} z ${total} lekcji.`,
          "Warto razem ustalić, skąd biorą się nieobecności i co jest do nadrobienia.",
        ]
      : undefined,
    hardest && [
      hardest.subject,
      `Średnia ${formatAverage(hardest.average)} w tym okresie.`,
      "Warto wybrać jeden temat i wracać do niego po trochu.",
    ],
    tasks.missing
      ? ["Zaległe prace", `Do oddania: ${tasks.missing}.`, "Najłatwiej zacząć od najkrótszej."]
      : undefined,
    falling && [
      falling.subject,
      `Średnia spadła o ${formatAverage(-falling.delta)}.`,
      "Warto zajrzeć razem do ostatnich prac.",
    ],
    newest && [newest.name, solvedAlone(newest), findSkill(newest.id)?.offline ?? ""],
  ];
  return steps.filter((step) => step !== undefined);
}

type Judged = ReturnType<typeof judged>[number];

/** The subjects with an average and enough grades to judge them. */
function judged(courses: readonly JudgedCourse[]) {
  const unchanged = { lower: 0, higher: 0 };
  return courses.flatMap(({ course, averageRange, change }) => {
    const { subject, average, count, trend } = course;
    if (average === null || !averageRange || count < rules.grades) return [];
    return {
      subject,
      average,
      count,
      averageRange,
      /** 0 if only grades with a plus or minus changed, since then there is no figure to show. */
      delta: trend.delta ?? 0,
      /**
       * False if the average has clearly fallen, even with few grades: praise would then be out of
       * place.
       */
      holds: (change?.lower ?? 0) > -atRiskRules.trendDrop,
      change: (count >= atRiskRules.minGradesForTrend && change) || unchanged,
    };
  });
}

const practised = (skills: readonly DevelopmentSkill[]) =>
  skills
    .filter(({ completed }) => completed >= rules.exercises)
    .map((skill) => ({ ...skill, percent: skill.independentPercent ?? 0 }));

const solvedAlone = ({ independent, completed }: DevelopmentSkill) =>
  `${independent} z ${completed} ćwiczeń bez błędów i podpowiedzi.`;
