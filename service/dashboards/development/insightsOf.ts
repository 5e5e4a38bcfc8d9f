import type {
  DevelopmentReport,
  DevelopmentSkill,
  Insight,
} from "../../../src/dashboards/development/developmentReport";
import { formatAverage } from "../../../src/dashboards/development/reportFormats";
import { atRiskRules } from "../../../src/dashboards/warnings/atRiskRules";
import { findSkill } from "../../adventure/practice/skills/skills";
import { ATTENDANCE_LIMIT, type AttendanceFigures } from "../figures";
import type { SubjectGrades } from "./gradesBySubject";

/** Translates one of the server's sentences into the reader's language. */
export type Translate = (polish: string) => string;

const MAX_INSIGHTS = 3;

/**
 * The limits for naming a strength or a next step. Most need a minimum of grades, exercises or
 * tasks, so that they don't depend on a single day.
 */
const rules = {
  minGrades: 2,
  strongAverage: 4.5,
  /** For the pupil's best subject. */
  goodAverage: 3.5,
  weakAverage: 2.75,
  minChange: 0.5,
  minExercises: 3,
  /** The percentages of exercises solved without mistakes or hints. */
  strongSkill: 75,
  weakSkill: 50,
  minTasks: 3,
  /** The percentage of tasks submitted on time. */
  punctual: 80,
};

interface PupilFigures extends Required<Pick<DevelopmentReport, "tasks" | "practice">> {
  subjects: readonly SubjectGrades[];
  attendance: Pick<AttendanceFigures, "attended" | "absent">;
}

/** Topics for a talk about the pupil: what goes well, and what to work on next. */
export const insightsOf = (
  translate: Translate,
  figures: PupilFigures,
): DevelopmentReport["insights"] => ({
  strengths: strengthsOf(figures).slice(0, MAX_INSIGHTS).map(toInsight(translate)),
  focus: nextSteps(figures).slice(0, MAX_INSIGHTS).map(toInsight(translate)),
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

const toInsight =
  (translate: Translate) =>
  ([label, ...sentences]: Finding): Insight => ({
    id: label,
    label: translate(label),
    detail: sentences.map((sentence) => translateFigures(translate, sentence)).join(" "),
  });

function strengthsOf({ subjects, practice, tasks }: PupilFigures): Finding[] {
  const judged = judgeable(subjects);
  const strong = judged
    .filter(({ mayPraise }) => mayPraise)
    .sort((one, other) => other.average - one.average || other.count - one.count)
    .filter(({ averageRange }, index) => {
      return averageRange.lower >= (index ? rules.strongAverage : rules.goodAverage);
    })
    .map(({ subject, average }): Finding => {
      return [subject, `Średnia ${formatAverage(average)} w tym okresie.`];
    });
  const rising = judged
    .filter(({ change, delta }) => delta && change.lower >= rules.minChange)
    .filter(({ subject }) => strong.every(([label]) => label !== subject))
    .sort((one, other) => other.delta - one.delta)
    .map(({ subject, delta }): Finding => {
      return [subject, `Średnia wzrosła o ${formatAverage(delta)}.`];
    });
  const mastered = practised(practice.skills)
    .filter(({ percent }) => percent >= rules.strongSkill)
    .sort((one, other) => other.percent - one.percent)
    .map((skill): Finding => [skill.name, solvedAlone(skill)]);
  const due = tasks.submitted + tasks.missing;
  const isPunctual = due >= rules.minTasks && (100 * tasks.onTime) / due >= rules.punctual;
  const punctual: Finding = ["Prace na czas", `Oddane w terminie: ${tasks.onTime} z ${due}.`];

  return [
    ...strong.slice(0, 1),
    ...rising.slice(0, 1),
    ...mastered.slice(0, 1),
    ...(isPunctual ? [punctual] : []),
    ...strong.slice(1),
  ];
}

function nextSteps({ subjects, attendance, practice, tasks }: PupilFigures): Finding[] {
  const { attended, absent } = attendance;
  // Without lessons from which the pupil was released, such as weeks of PE.
  const total = attended + absent;
  const isOftenAbsent =
    total >= atRiskRules.minOverallLessons && (100 * absent) / total > 100 - ATTENDANCE_LIMIT;
  const judged = judgeable(subjects);
  const isHard = ({ averageRange }: Judged) => averageRange.higher < rules.weakAverage;
  const [hardest] = judged.filter(isHard).sort((one, other) => one.average - other.average);
  const [falling] = judged
    .filter((subject) => subject.delta && subject.change.higher <= -rules.minChange)
    .filter((subject) => !isHard(subject))
    .filter(({ average }) => average < rules.strongAverage)
    .sort((one, other) => one.delta - other.delta);
  const [weakest] = practised(practice.skills)
    .filter(({ percent }) => percent < rules.weakSkill)
    .sort((one, other) => one.percent - other.percent);

  const steps: (Finding | undefined)[] = [
    isOftenAbsent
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
    weakest && [weakest.name, solvedAlone(weakest), findSkill(weakest.id)?.offline ?? ""],
  ];
  return steps.filter((step) => step !== undefined);
}

type Judged = ReturnType<typeof judgeable>[number];

/**
 * The subjects with an average and enough grades to judge them. `averageRange` and `change` are
 * ranges, because they are calculated with and without grades that have a plus or minus.
 */
function judgeable(subjects: readonly SubjectGrades[]) {
  const unchanged = { lower: 0, higher: 0 };
  return subjects.flatMap(({ history, averageRange, change }) => {
    const { subject, average, count, trend } = history;
    if (average === null || !averageRange || count < rules.minGrades) return [];
    return {
      subject,
      average,
      count,
      averageRange,
      /** 0 if the report shows no change, because one half of the period has no average. */
      delta: trend.delta ?? 0,
      /** False if the average has clearly fallen, even with few grades. */
      mayPraise: (change?.lower ?? 0) > -atRiskRules.trendDrop,
      change: (count >= atRiskRules.minGradesForTrend && change) || unchanged,
    };
  });
}

const practised = (skills: readonly DevelopmentSkill[]) =>
  skills
    .filter(({ completed }) => completed >= rules.minExercises)
    .map((skill) => ({ ...skill, percent: skill.independentPercent ?? 0 }));

const solvedAlone = ({ independent, completed }: DevelopmentSkill) =>
  `${independent} z ${completed} ćwiczeń bez błędów i podpowiedzi.`;
