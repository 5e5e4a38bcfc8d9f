import { describe, expect, it } from "vitest";
import { gradeValues } from "../../journal/grades/gradeValues";
import { examGradeCategory, examGradeOptions, localDateTimeInMinutes } from "./exam";
import { type GradeScale, gradeForPercent, type ScaleGrade, scaleGradeValues } from "./gradeScale";
import { gradeScaleProblem, gradeScaleSchema } from "./gradeScaleSchema";
import { formatExamPercent, scoreToPercentGrade, sheetScorePercent } from "./scoreRules";

const scaleOf = (...thresholds: [number, ScaleGrade][]): GradeScale =>
  thresholds.map(([min, grade]) => ({ min, grade }));

it.each([
  [96, "6"],
  [95.9, "5"],
  [30, "2"],
  [29.9, "1"],
  [0, "1"],
  [-5, "1"],
  [Number.NaN, "1"],
])("for %s%% of the points, proposes the grade %s", (percent, grade) => {
  expect(gradeForPercent(percent)).toBe(grade);
});

it("accepts a school's own scale in any order, and gives the lowest grade below all thresholds", () => {
  const scale = scaleOf([40, "2"], [80, "4−"], [60, "3"]);
  expect([90, 60, 10].map((percent) => gradeForPercent(percent, scale))).toEqual(["4−", "3", "2"]);
});

it("uses the default scale if the school's own is empty", () => {
  expect(gradeForPercent(96, [])).toBe("6");
});

describe("checks a scale", () => {
  const once = "Każdy próg procentowy może wystąpić tylko raz.";
  const general = "Każdy próg musi mieć wartość od 0 do 100% i jedną z dostępnych ocen.";
  const thirteen = scaleGradeValues
    .slice(0, 13)
    .map((grade, index) => ({ min: 12 - index, grade }));
  it.each([
    ["in any order", scaleOf([50, "3"], [85, "5"], [0, "1"], [70, "4"]), ""],
    ["with only pass and fail", scaleOf([50, "zal."], [0, "nzal."]), ""],
    [
      "that mixes grades with pass and fail",
      scaleOf([50, "zal."], [0, "1"]),
      "Nie łącz ocen szkolnych z zaliczeniem w jednej skali.",
    ],
    [
      "whose higher threshold gives a lower grade",
      scaleOf([50, "3"], [0, "3+"]),
      "Wyższy próg musi dawać wyższą ocenę.",
    ],
    ["with a threshold twice", scaleOf([60, "4"], [60, "3"]), once],
    ["that starts above 0", scaleOf([90, "5"], [10, "1"]), "Najniższy próg skali musi wynosić 0%."],
    ["with a threshold above 100%", scaleOf([150, "6"], [0, "1"]), general],
    ["with 13 thresholds", thirteen, general],
    ["with one threshold", scaleOf([0, "1"]), general],
  ])("%s", (_case, scale, problem) => {
    expect(gradeScaleProblem(scale)).toBe(problem);
    expect(gradeScaleSchema.safeParse(scale).success).toBe(problem === "");
  });
});

it.each([
  [29, 30, 96.6, 96.7],
  [2, 3, 66.6, 66.7],
  [95, 99, 95.9, 96],
  [29, 100, 29, 29],
  [12, 10, 100, 120],
  [3, 0, undefined, 0],
])(
  "calculates the percentage of %s of %s points: rounded down for an exam, to the nearest tenth for a paper sheet",
  (score, maximum, exam, sheet) => {
    expect(scoreToPercentGrade(score, maximum)?.percent).toBe(exam);
    expect(sheetScorePercent(score, maximum)).toBe(sheet);
  },
);

it("proposes no grade without a valid score", () => {
  expect(scoreToPercentGrade(undefined, 10)).toBeUndefined();
  expect(scoreToPercentGrade(-1, 10)).toBeUndefined();
  expect(scoreToPercentGrade(Number.NaN, 10)).toBeUndefined();
});

it("offers all grades of the scales for approval, and only grades that the gradebook accepts", () => {
  expect(examGradeOptions).toEqual(expect.arrayContaining([...scaleGradeValues]));
  expect(gradeValues).toEqual(expect.arrayContaining([...examGradeOptions]));
});

it("writes percentages with a comma", () => {
  expect([100, 66.6].map(formatExamPercent)).toEqual(["100%", "66,6%"]);
});

it("maps categories to those of the gradebook, and formats local times for a date-time field", () => {
  const categories = ["Kartkówka", "Quiz", undefined].map(examGradeCategory);
  expect(categories).toEqual(["Kartkówka", "Sprawdzian", "Sprawdzian"]);
  const now = new Date(2026, 11, 31, 23, 30).getTime();
  expect(localDateTimeInMinutes(-1, now)).toBe("2026-12-31T23:29");
  expect(localDateTimeInMinutes(120, now)).toBe("2027-01-01T01:30");
});
