import { describe, expect, it } from "vitest";
import {
  planNextClasses,
  pupilsToPlace,
  sortPupilsForClass,
  withoutPlaced,
  yearAfter,
} from "./rolloverPlan";
import type { PromotionChoice, YearClassRow } from "./schoolYear";

const teachers = [{ id: "anna" }, { id: "jan" }];

/** A class with these pupils; `decisionsByPupil` has the decision about each. */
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

const decisionsByPupil: Record<string, PromotionChoice> = {
  ala: "PROMOTED",
  ola: "PROMOTED",
  jaś: "REPEAT",
  ewa: "GRADUATED",
  kuba: "DEFERRED",
};
const decisions = Object.entries(decisionsByPupil).map(([studentId, decision]) => ({
  studentId,
  decision,
  reason: "",
  confirmed: true,
  version: 1,
}));

describe("the next year's classes", () => {
  it.each<[string, YearClassRow, object | undefined]>([
    [
      "contain the promoted pupils, one level higher",
      schoolClass({}, "ala", "jaś", "ola", "kuba"),
      { key: "class", name: "4a", grade: 4, teacherId: "jan", students: ["ala", "ola"] },
    ],
    ["leave out a class without promoted pupils", schoolClass({}, "ewa"), undefined],
    [
      "put the level before a name without digits",
      schoolClass({ name: "Sówki" }, "ala"),
      { name: "4Sówki" },
    ],
    [
      "replace all leading digits of the name",
      schoolClass({ name: "12b", grade: 12 }, "ala"),
      { name: "13b" },
    ],
    [
      "have no teacher yet if the class had none",
      schoolClass({ teacherId: "" }, "ala"),
      { teacherId: "" },
    ],
    [
      "have no teacher yet if the old one has left",
      schoolClass({ teacherId: "gone" }, "ala"),
      { teacherId: "" },
    ],
  ])("%s", (_what, one, planned) => {
    const plan = planNextClasses({ classes: [one], decisions }, teachers, []);
    if (planned) expect(plan).toMatchObject([planned]);
    else expect(plan).toEqual([]);
  });

  it("list the pupils to choose from: those who repeat the level, then the old class, then the others", () => {
    const classes = [
      schoolClass({ id: "3a" }, "ala", "ewa"),
      schoolClass({ id: "4a", name: "4a", grade: 4 }, "jaś", "kuba", "ola"),
    ];
    const pupils = pupilsToPlace({ classes, students: [], decisions });
    const offered = (key: string, grade: number) =>
      sortPupilsForClass(pupils, { key, grade }).map(({ id }) => id);
    expect(offered("3a", 4)).toEqual(["jaś", "ala", "ola"]);
    expect(offered("4a", 5)).toEqual(["ola", "ala", "jaś"]);
  });

  it("are only for pupils who have none yet", () => {
    const classes = [schoolClass({ id: "3a" }, "ala", "ola")];
    const next = { id: "4a", name: "4a · 2027/2028" };
    const students = [
      { id: "ala", name: "Ala", className: "3a", classIds: ["3a", "4a"] },
      { id: "ola", name: "Ola", className: "3a", classIds: ["3a"] },
    ];
    const left = withoutPlaced({ classes, decisions, students }, [next], students);
    expect(left.classes[0]?.roster.map(({ id }) => id)).toEqual(["ola"]);
    expect(planNextClasses(left, teachers, [next]), "the 4a can't be created twice").toEqual([]);
  });

  it("belong to the following school year", () => expect(yearAfter("2026/2027")).toBe("2027/2028"));
});
