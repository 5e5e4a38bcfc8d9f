import { expect, it } from "vitest";
import { openSchool } from "../../testing/openSchool";
import { classesNeedingAttention } from "./classesNeedingAttention";
import type { ClassYear } from "./classYears";

const attendance = (rate: number | null) => ({
  total: 100,
  attended: 0,
  rate,
  absent: 4,
  unexcused: 0,
  late: 0,
});
const well: ClassYear = {
  entry: { id: "5a", schoolId: "", name: "5a", grade: 5, teacherId: "", year: "" },
  pupils: Array.from({ length: 20 }, () => ({}) as ClassYear["pupils"][number]),
  results: { count: 9, average: 3 },
  independentPct: 50,
  week: { actions: 9, active: 7, attendance: attendance(90) },
  weekBefore: { actions: 9, active: 7, attendance: attendance(94.9) },
  warnings: 2,
  praise: 0,
};

it.each<[string, Partial<ClassYear>, string[]]>([
  ["at every limit", {}, []],
  [
    "below the attendance limit",
    { week: { ...well.week, attendance: attendance(89.9) } },
    ["ATTENDANCE medium"],
  ],
  [
    "after a fall",
    { weekBefore: { ...well.week, attendance: attendance(95) } },
    ["ATTENDANCE medium"],
  ],
  ["without lessons", { week: { ...well.week, attendance: attendance(null) } }, []],
  ["with few at work", { week: { ...well.week, active: 6 } }, ["ENGAGEMENT medium"]],
  [
    "with weak grades and many remarks, the worst first",
    { results: { count: 9, average: 2.9 }, warnings: 9 },
    ["BEHAVIOUR high", "RESULTS medium"],
  ],
])("judges a class %s", (_how, changes, expected) => {
  const found = classesNeedingAttention([{ ...well, ...changes }], 5);
  expect(found.map(({ area, severity }) => `${area} ${severity}`)).toEqual(expected);
});

it("counts what has just been written, and tells nobody but those who lead", async () => {
  const { as } = openSchool();
  const [director, teacher] = await Promise.all([as("director"), as("teacher")]);
  const read = async () => (await director.get("/dashboard/director")).body;
  const before = await read();
  const data = { title: "Popychanie na schodach", category: "OTHER_RISK", content: "Przy sali 8." };
  expect((await teacher.post("/records/safety", { data })).status).toBe(200);
  const after = await read();
  expect(after.safety.open).toBe(before.safety.open + 1);
  expect(after.activity.week).toBe(before.activity.week + 1);
  expect((await teacher.get("/dashboard/director")).status).toBe(403);
});

it("gives everyone a report of what they may know", async () => {
  const { as } = openSchool();
  for (const account of ["director", "teacher", "parent", "student", "it_admin"]) {
    const { status, headers } = await (await as(account)).get("/export/report.pdf");
    expect([account, status, headers.get("Content-Type")]).toEqual([
      account,
      200,
      "application/pdf",
    ]);
  }
});
