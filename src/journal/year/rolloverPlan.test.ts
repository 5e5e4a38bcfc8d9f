import { describe, expect, it } from "vitest";
import { offerPupils, planNextClasses, pupilsToPlace, yearAfter } from "./rolloverPlan";
import type { PromotionChoice, YearClassRow } from "./schoolYear";

const teachers = [{ id: "anna" }, { id: "jan" }];

/** A class whose pupils are named after the decisions about them. */
const schoolClass = (change: Partial<YearClassRow>, ...pupils: string[]): YearClassRow => ({
  id: "class",
  name: "3a",
  grade: 3,
  teacherId: "jan",
  students: pupils.length,
  ready: true,
  issue: "",
  periodId: "",
  choices: [],
  roster: pupils.map((name) => ({ id: name, name })),
  ...change,
});

const choices: Record<string, PromotionChoice> = {
  ala: "PROMOTED",
  ola: "PROMOTED",
  jaś: "REPEAT",
  ewa: "GRADUATED",
  kuba: "DEFERRED",
};
const decisions = Object.entries(choices).map(([studentId, decision]) => ({
  studentId,
  decision,
  reason: "",
  confirmed: true,
  version: 1,
}));

describe("the next year's classes", () => {
  it.each<[string, YearClassRow, object | undefined]>([
    [
      "go up with whoever is promoted",
      schoolClass({}, "ala", "jaś", "ola", "kuba"),
      { key: "class", name: "4a", grade: 4, teacherId: "jan", students: ["ala", "ola"] },
    ],
    ["leave out a class that has finished", schoolClass({}, "ewa"), undefined],
    ["keep a name without digits", schoolClass({ name: "Sówki" }, "ala"), { name: "4Sówki" }],
    ["drop all leading digits", schoolClass({ name: "12b", grade: 12 }, "ala"), { name: "13b" }],
    [
      "take the first teacher for none",
      schoolClass({ teacherId: "" }, "ala"),
      { teacherId: "anna" },
    ],
    [
      "take the first teacher for one who has left",
      schoolClass({ teacherId: "gone" }, "ala"),
      { teacherId: "anna" },
    ],
  ])("%s", (_what, one, planned) => {
    const plan = planNextClasses({ classes: [one], decisions }, teachers);
    if (planned) expect(plan).toMatchObject([planned]);
    else expect(plan).toEqual([]);
  });

  it("offer all who go on at the school, those who need it most first", () => {
    const classes = [
      schoolClass({ id: "3a" }, "ala", "ewa"),
      schoolClass({ id: "4a", name: "4a", grade: 4 }, "jaś", "kuba", "ola"),
    ];
    const pupils = pupilsToPlace({ classes, decisions });
    const offered = (key: string, grade: number) =>
      offerPupils(pupils, { key, grade }).map(({ id }) => id);
    expect(offered("3a", 4)).toEqual(["jaś", "ala", "ola"]);
    expect(offered("4a", 5)).toEqual(["ola", "ala", "jaś"]);
  });

  it("belong to the year after", () => expect(yearAfter("2026/2027")).toBe("2027/2028"));
});
