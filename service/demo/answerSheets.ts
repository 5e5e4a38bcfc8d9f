/*
 * Generates answer sheets for a few classes, with the results of the photographed ones, and adds
 * them in two separate passes. `addSheetGrades` puts the grades among the demo records, while
 * `addAnswerSheets` writes the sheets and results to the store. Both passes run `generateSheet`
 * for each plan instead of sharing its output, and they agree because the random sequences are
 * seeded by set and pupil. A graded result holds the id of a grade that the other pass adds, so
 * both must build the same key.
 */
import { sumValues } from "../../src/core/sumValues";
import { gradeForPercent } from "../../src/teaching/exams/gradeScale";
import { sheetScorePercent } from "../../src/teaching/exams/scoreRules";
import type { SheetCategory } from "../../src/teaching/sheets/answerSheet";
import { bySurname } from "../rights";
import type { Store } from "../store/openStore";
import { authoredSets } from "../teaching/sheets/authoredSets";
import { numberedTasks } from "../teaching/sheets/createSheet";
import {
  resultsIn,
  type StoredResult,
  type StoredSheet,
  sheetsIn,
} from "../teaching/sheets/sheetStore";
import { createDemoContext, type DemoContext, timestampOf } from "./demoContext";
import { type DemoPupil, pupilsOf } from "./families";
import { abilityOf } from "./grades";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";
import type { DemoClassName } from "./staff";

/**
 * The two counts cut the same class list in surname order. With `scanned` 14 and `graded` 11,
 * pupils 1 to 11 have grades, and 12 to 14 wait for the teacher.
 */
interface DemoSheet {
  setId: string;
  className: DemoClassName;
  /** How many school days before this week the teacher printed the sheets. */
  printed: 1 | 2 | 3 | 4 | 5;
  /**
   * How many school days before this week the pupils filled in their sheets, and the teacher
   * photographed them. Undefined if this has not happened yet.
   */
  written?: 1 | 2 | 3 | 4 | 5;
  /** How many pupils' sheets have been photographed. Infinity for the whole class. */
  scanned: number;
  /** How many of the photographed sheets have a grade. */
  graded: number;
}

/**
 * In 5a, 14 - 11 leaves three ungraded photographs, one for each case in `doubtful`. A change to
 * either number changes which cases visitors see.
 */
const demoSheets: readonly DemoSheet[] = [
  {
    setId: "sheet-counting",
    className: "4a",
    printed: 5,
    written: 4,
    scanned: Number.POSITIVE_INFINITY,
    graded: Number.POSITIVE_INFINITY,
  },
  { setId: "sheet-before-exam", className: "7b", printed: 3, scanned: 0, graded: 0 },
  { setId: "sheet-fractions", className: "5a", printed: 2, written: 1, scanned: 14, graded: 11 },
];

/** The id of a sheet with results in every state. */
export const demoSheetId = demoId("answerSheet:sheet-fractions");

interface GeneratedSheet {
  sheet: StoredSheet;
  category: SheetCategory;
  results: { pupil: DemoPupil; result: StoredResult; isGraded: boolean }[];
}

/** Adds the grades that were approved from photographed sheets. */
export function addSheetGrades(demo: DemoContext): void {
  for (const plan of demoSheets) {
    const { sheet, category, results } = generateSheet(demo, plan);
    // Without a day of writing there are no results to grade, and no date to give them.
    if (!plan.written) continue;
    const day = demo.earlierSchoolDay(plan.written);
    for (const { pupil, result, isGraded } of results) {
      if (!isGraded) continue;
      demo.add(
        "grades",
        resultKey(plan, pupil),
        { by: "teacher", at: `${day} 17:20`, pupil },
        {
          subject: sheet.subject,
          value: gradeForPercent(percentOf(sheet, result)),
          weight: category === "Sprawdzian" ? 3 : 2,
          category,
          day,
          description: `Karta odpowiedzi: ${sheet.title}`,
        },
      );
    }
  }
}

export function addAnswerSheets(store: Store, now: string): void {
  const demo = createDemoContext(now);
  const ownerId = staffIdOf("teacher");
  for (const plan of demoSheets) {
    const { sheet, results } = generateSheet(demo, plan);
    const createdAt = timestampOf(`${demo.earlierSchoolDay(plan.printed)} 15:48`);
    const id = sheetIdOf(plan);
    sheetsIn(store).addDemo(demoSchoolId, { id, ownerId, createdAt, data: sheet });
    if (!plan.written) continue;
    const day = demo.earlierSchoolDay(plan.written);
    // The photographs are one minute apart: the first is from 16:10 and the 14th from 16:23. This
    // gives valid times for up to 50 pupils.
    for (const [index, { pupil, result }] of results.entries()) {
      resultsIn(store).addDemo(demoSchoolId, {
        id: demoId(`sheetResult:${plan.setId}:${pupil.id}`),
        ownerId: id,
        createdAt: timestampOf(`${day} 16:${String(10 + index).padStart(2, "0")}`),
        data: result,
      });
    }
  }
}

const sheetIdOf = ({ setId }: DemoSheet) => demoId(`answerSheet:${setId}`);
/**
 * The grade's record, its id in `gradeId` and the `photoDigest` all build on this key. If one of
 * them used another key, a result would point to a grade that does not exist.
 */
const resultKey = ({ setId }: DemoSheet, { id }: DemoPupil) => `${id}:${setId}`;

function generateSheet(demo: DemoContext, plan: DemoSheet): GeneratedSheet {
  const set = authoredSets.find(({ id }) => id === plan.setId);
  // A plan with an unknown `setId` stops here, before anything is stored for it.
  if (!set) throw new Error(`${plan.setId} is not a set`);
  const sheet: StoredSheet = {
    classId: classIdOf(plan.className),
    title: `${set.title} · ${set.type}`,
    category: set.type,
    subject: set.subject,
    variant: "A",
    tasks: numberedTasks(set.tasks),
    structured: true,
    extraMax: 0,
  };
  // Sorting comes before the cut, so that `studentNumber` is the position in the whole class and
  // does not change with `scanned`. `slice` accepts Infinity and then returns the full list.
  const pupils = pupilsOf(plan.className).toSorted(bySurname).slice(0, plan.scanned);
  const results = pupils.map((pupil, index) => {
    const isGraded = index < plan.graded;
    const answers = generateAnswers(demo, plan, sheet, pupil);
    // `addSheetGrades` adds the grade with this id.
    const gradeId = isGraded ? demoId(`grades:${resultKey(plan, pupil)}`) : "";
    // An ungraded result has the number from the sheet but no pupil id yet.
    const studentId = isGraded ? pupil.id : "";
    const result = { ...answers, studentNumber: index + 1, studentId, gradeId };
    // The index restarts at the first ungraded sheet: with `graded` 11, the pupil at index 11 gets
    // 0 and the one at index 13 gets 2.
    return { pupil, isGraded, result: isGraded ? result : doubtful(result, index - plan.graded) };
  });
  return { sheet, category: set.type, results };
}

/** The share of right answers depends on the pupil's ability in the subject. */
function generateAnswers(
  demo: DemoContext,
  plan: DemoSheet,
  { tasks, subject }: StoredSheet,
  pupil: DemoPupil,
): StoredResult {
  const random = demo.randomFor(`sheet:${plan.setId}:${pupil.id}`);
  // An ability of 4 gives 0.2 + 0.56 = 0.76. From 5.5 upwards the limit of 0.97 applies, so even
  // the best pupils can make mistakes.
  const share = Math.min(0.97, 0.2 + abilityOf(demo, pupil, subject) * 0.14);
  const marks: StoredResult["marks"] = {};
  const openPoints: StoredResult["openPoints"] = {};
  for (const { n, correct, options, points } of tasks) {
    const isRight = random.happens(share);
    // Drawn for open tasks too, where `|| 1` keeps the limit above zero when there are no options.
    // It can hit the correct option by chance, and `percentOf` then counts the answer as right.
    const other = random.integerBelow(options.length || 1);
    // An open task that is not fully right earns half-point steps below the maximum: with 2
    // points, the draw is 0 to 3 and the result 0, 0.5, 1 or 1.5.
    if (correct === null) openPoints[n] = isRight ? points : random.integerBelow(points * 2) / 2;
    else if (!isRight && random.happens(0.15)) marks[n] = { state: "BLANK", scanned: [] };
    else marks[n] = { state: "OK", scanned: [isRight ? correct : other] };
  }
  return {
    photoDigest: resultKey(plan, pupil),
    marks,
    studentNumber: null,
    warnings: [],
    corrections: {},
    openPoints,
    extraPoints: null,
    studentId: "",
    gradeId: "",
  };
}

/** Changes a result so that the teacher has to check it. Each index gives a different reason. */
function doubtful(result: StoredResult, index: number): StoredResult {
  const { marks } = result;
  // Without open points, the teacher still has to mark the open tasks.
  if (index === 0) return { ...result, openPoints: {} };
  if (index === 1) {
    const double = { state: "MULTIPLE", scanned: [0, 3] } as const;
    const faint = { state: "UNCERTAIN", scanned: [1, 2] } as const;
    // The keys are task numbers, and these marks replace whatever `generateAnswers` drew for tasks
    // 5 and 11.
    return { ...result, marks: { ...marks, 5: double, 11: faint } };
  }
  // Index 2 and higher ones end here. Without a number, nothing on the result tells whose sheet it
  // is.
  return {
    ...result,
    studentNumber: null,
    openPoints: {},
    warnings: ["SKEWED", "LOW_RESOLUTION"],
    marks: { ...marks, 3: { state: "UNCERTAIN", scanned: [] } },
  };
}

/**
 * Closed tasks earn all their points or none, and only the first scanned option counts. A blank
 * has an empty `scanned`, so it matches no option and earns 0. For tasks of 1, 1 and 2 points,
 * answered right, wrong and with 1.5 open points, the score is 2.5 out of 4.
 */
function percentOf({ tasks }: StoredSheet, { marks, openPoints }: StoredResult): number {
  const earned = tasks.map(({ n, correct, points }) => {
    if (correct === null) return openPoints[n] ?? 0;
    return marks[n]?.scanned[0] === correct ? points : 0;
  });
  return sheetScorePercent(sumValues(earned), sumValues(tasks.map(({ points }) => points)));
}
