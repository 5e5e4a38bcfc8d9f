import { describe, expect, it } from "vitest";
import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import { defaultGradeScale } from "../exams/gradeScale";
import { formatSheetNumber, formatSheetTimestamp, type SheetResult } from "./answerSheet";
import { type SheetRow, sheetAnswerText, verdictOf } from "./sheetAnswers";
import { sheetClassChoices } from "./sheetClassChoices";
import { sheetCopies } from "./sheetDownloads";
import { correctionRequest, summarizeReview } from "./sheetReview";
import {
  joinSets,
  materialSets,
  type SheetSetSummary,
  setsPath,
  sheetRequest,
  whyNotPrintable,
} from "./sheetSet";

const row: SheetRow = {
  row: "1",
  label: "1",
  state: "OK",
  scanned: [1],
  correct: 1,
  max: 2,
  options: 4,
};

it.each<[string, Partial<SheetRow>, number[] | undefined, string]>([
  ["the correct mark", {}, undefined, "correct"],
  ["another mark", { scanned: [0] }, undefined, "wrong"],
  ["no mark", { state: "BLANK", scanned: [] }, undefined, "blank"],
  ["two marks", { state: "MULTIPLE", scanned: [1, 3] }, undefined, "multiple"],
  ["two marks with a new choice", { state: "MULTIPLE", scanned: [1, 3] }, [1], "correct"],
  ["an uncertain mark", { state: "UNCERTAIN" }, undefined, "uncertain"],
  ["an uncertain mark saved as blank", { state: "UNCERTAIN", teacher: [] }, undefined, "blank"],
  ["a saved correction", { scanned: [0], teacher: [1] }, undefined, "correct"],
  ["an answer without a correction", { teacher: null }, undefined, "correct"],
  ["a new choice after a saved correction", { teacher: [1] }, [], "blank"],
])("judges %s", (_what, changed, choice, verdict) =>
  expect(verdictOf({ ...row, ...changed }, choice)).toBe(verdict),
);

it.each([
  [undefined, "?"],
  [[], "—"],
  [[1, 3], "B, D"],
])("shows the marks %j as %s", (answer, text) => expect(sheetAnswerText(answer)).toBe(text));

const open = [{ n: 2, points: null, max: 6, prompt: "" }];
const result: Pick<SheetResult, "rows" | "open" | "maxPoints" | "version"> = {
  rows: [row],
  open,
  maxPoints: 8,
  version: 3,
};
const review = { choices: {}, openPoints: { 2: "" }, extraPoints: "", value: "", studentId: "" };

describe("the summary of a review", () => {
  const scale = [...defaultGradeScale, { min: 60, grade: "4−" }] as const;
  it.each([
    ["missing points", "", { score: 2, percent: 25, missing: 1, proposed: "1", value: "1" }],
    ["half points", "2,5", { score: 4.5, percent: 56.3, missing: 0, value: "3" }],
    ["quarter points, with the points that are saved", "2,25", { score: 4.5, percent: 56.3 }],
    ["more than the task is worth", "8", { score: 10, percent: 125, value: "6" }],
    ["a proposal that the gradebook doesn't offer", "3", { proposed: "4−", value: undefined }],
    ["a text that is not a number", "sześć", { proposed: undefined, value: undefined, missing: 0 }],
  ])("handles %s", (_what, points, expected) =>
    expect(
      summarizeReview({ extraMax: 0 }, result, { ...review, openPoints: { 2: points } }, scale),
    ).toMatchObject(expected),
  );

  it.each([
    ["keeps the confirmation of a grade that is still proposed", scale, "6", true],
    [
      "drops the confirmation if the scale now proposes another grade",
      [{ min: 0, grade: "4" }],
      "4",
      false,
    ],
  ] as const)("%s", (_case, currentScale, value, isConfirmed) => {
    const confirmedReview = {
      ...review,
      choices: { 1: [1] },
      openPoints: { 2: "6" },
      confirmed: "6",
    } as const;
    expect(summarizeReview({ extraMax: 0 }, result, confirmedReview, currentScale)).toMatchObject({
      value,
      isConfirmed,
    });
  });

  it("also counts missing points for questions that are not on the sheet", () => {
    const summary = summarizeReview({ extraMax: 4 }, result, review, []);
    expect(summary.missing).toBe(2);
  });
});

it.each([
  ["2,3", 2.5],
  ["2,2", 2],
  [" ", null],
  ["6", 6],
])("saves the typed points %j as %j", (typed, saved) => {
  const request = correctionRequest({ extraMax: 0 }, result, {
    ...review,
    openPoints: { 2: typed },
  });
  expect(request).toMatchObject({ openPoints: { 2: saved }, studentId: null, version: 3 });
  expect(request).not.toHaveProperty("extraPoints");
});

it.each([
  ["7", "", "Zadanie 2: wpisz od 0 do 6 pkt."],
  ["-1", "", "Zadanie 2: wpisz od 0 do 6 pkt."],
  ["1", "6 pkt", "Pozostałe zadania: wpisz od 0 do 4 pkt."],
])(
  "rejects the typed points %j for a question and %j for the rest",
  (typed, extraPoints, message) =>
    expect(() =>
      correctionRequest({ extraMax: 4 }, result, {
        ...review,
        openPoints: { 2: typed },
        extraPoints,
      }),
    ).toThrow(message),
);

const set = (changed: Partial<SheetSetSummary>): SheetSetSummary => ({
  id: "a",
  title: "Ułamki",
  questionCount: 5,
  closedCount: 5,
  printable: false,
  ...changed,
});

it.each([
  [{ printable: true }, /^$/],
  [{ closedCount: 0 }, /nie ma zadań zamkniętych/],
  [{ closedCount: 41 }, /ponad 40/],
  [{ closedCount: 12 }, /z 6 odpowiedziami/],
])("explains why %j can't be printed, or returns an empty text if it can", (changed, why) =>
  expect(whyNotPrintable(set(changed))).toMatch(why),
);

it("leaves out sets of the next page that are already listed", () => {
  const [one, two] = [set({}), set({ id: "b" })];
  expect(joinSets([one], [one, two])).toEqual([one, two]);
});

it.each([
  ["library", " ułamki ", 5, "/paper/sets?source=LIBRARY&q=u%C5%82amki&grade=5"],
  // Invalid grades are left out.
  ["bank", "", 0, "/paper/sets?source=BANK"],
  ["bank", "", 14, "/paper/sets?source=BANK"],
  ["bank", "", 4.5, "/paper/sets?source=BANK"],
] as const)(
  "requests sets from the source %s with the search %j and the grade %d",
  (source, query, grade, path) => expect(setsPath(source, query, grade)).toBe(path),
);

it("offers materials with questions that belong to the class or to no class", () => {
  const material = (id: string, classId: string, options: number[]) =>
    ({
      id,
      classId,
      version: 1,
      data: { title: id, questions: options.map((count) => ({ options: Array(count).fill("") })) },
    }) as unknown as SchoolRecord<Material>;
  const offered = materialSets(
    [
      material("own", "5a", [4, 5]),
      material("all", "", [4, 6]),
      material("other", "7b", [4]),
      material("text", "5a", []),
    ],
    "5a",
  );
  expect(offered.map(({ id, printable }) => [id, printable])).toEqual([
    ["own", true],
    ["all", false],
  ]);
});

it.each([
  ["6,5", { extraMaxPoints: 6.5 }],
  // The server rejects a text that is not a number.
  ["6 pkt", { extraMaxPoints: Number.NaN }],
  ["", {}],
])("sends the typed extra points %j as %j", (extraPoints, sent) => {
  const input = { classId: "5a", title: " ", category: "Kartkówka", variant: "" } as const;
  const source = { kind: "material", id: "a", version: 2 };
  expect(sheetRequest("material", set({ version: 2 }), { ...input, extraPoints })).toEqual({
    classId: "5a",
    category: "Kartkówka",
    source,
    ...sent,
  });
});

it("offers teachers only their own classes, but leaders all classes", () => {
  const classes = ["4a", "5a", "7b"].map((id) => ({ id, name: id, grade: 4, teacherId: "" }));
  const offered = (role: "TEACHER" | "DIRECTOR") =>
    sheetClassChoices({ classes, user: { role, classIds: ["5a"] } }).map(({ id }) => id);
  expect([offered("TEACHER"), offered("DIRECTOR")]).toEqual([["5a"], ["4a", "5a", "7b"]]);
});

it.each([
  [0, 1],
  [32, 32],
  [45, 40],
])("for %d pupils, prints %d copies", (pupils, copies) => expect(sheetCopies(pupils)).toBe(copies));

it("formats numbers and timestamps in Polish", () => {
  expect([7.5, 66.66, -0, Number.NaN].map(formatSheetNumber)).toEqual(["7,5", "66,7", "0", "—"]);
  const stamps = ["2026-12-14 14:48:00", "2026-12-14T14:48:00Z", "2026-12-14T15:48:00+01:00", "x"];
  expect(stamps.map(formatSheetTimestamp)).toEqual([...Array(3).fill("14.12.2026, 15:48"), "—"]);
});
