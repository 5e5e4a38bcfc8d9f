import { afterAll, expect, it } from "vitest";
import type {
  DevelopmentReport,
  DevelopmentSkill,
  DevelopmentTasks,
} from "../../../src/dashboards/development/developmentReport";
import type { StoredRecord } from "../../store/records";
import type { School } from "../../store/users";
import { openSchool } from "../../testing/openSchool";
import { translator } from "../../translator";
import { gradesBySubject, type JudgedCourse } from "./gradesBySubject";
import { insightsOf } from "./insightsOf";
import { tasksOf } from "./tasksOf";

const school = openSchool();
afterAll(school.close);

it("shows the report and its PDF only to the pupil, the parents and the pupil's teachers", async () => {
  const [parent, pupil, teacher, instructor] = await Promise.all(
    ["parent", "student", "teacher", "instructor"].map(school.as),
  );
  const children = (await parent?.get("/bootstrap"))?.body.children.map(({ id }: Named) => id);
  const pupils = (await teacher?.get("/bootstrap"))?.body.students.map(({ id }: Named) => id);
  const stranger = pupils.find((id: string) => !children.includes(id));
  const own = (await pupil?.get("/bootstrap"))?.body.user.id;

  for (const [reader, id, query, status] of [
    [parent, children[0], "?weeks=20", 200],
    [parent, children[0], "?weeks=5", 400],
    [parent, stranger, "", 403],
    [parent, "constructor", "", 403],
    [teacher, stranger, "", 200],
    [pupil, own, "", 200],
    [pupil, stranger, "", 403],
    [instructor, own, "", 403],
  ] as const) {
    const path = `/school/student-progress/${id}`;
    expect((await reader?.get(path + query))?.status, path + query).toBe(status);
    expect((await reader?.get(`${path}/report.pdf${query}`))?.status, path).toBe(status);
  }
});

interface Named {
  id: string;
}

const weeks = [
  { from: "2026-11-02", to: "2026-11-08" },
  { from: "2026-11-09", to: "2026-11-15" },
];

it("calculates weighted averages by week, without final grades of a term", () => {
  const grade = (day: string, value: string, weight: number, category = "Sprawdzian") =>
    ({
      id: day + value,
      createdAt: day,
      data: { subject: "Fizyka", day, value, weight, category },
    }) as StoredRecord<"grades">;
  const grades = [
    grade("2026-11-01", "1", 9),
    grade("2026-11-02", "2", 3),
    grade("2026-11-03", "4", 1),
    grade("2026-11-04", "6", 9, "Śródroczna"),
    grade("2026-11-09", "5", 1),
    grade("2026-11-10", "3+", 1),
  ];
  const call = { school: { settings: {} } as School };
  expect(gradesBySubject(call, grades, weeks)).toEqual({
    overall: { average: 3, count: 4 },
    courses: [
      {
        course: {
          subject: "Fizyka",
          average: 3,
          count: 4,
          weekly: [
            { week: "2026-11-02", average: 2.5 },
            { week: "2026-11-09", average: 5 },
          ],
          trend: { delta: 2.5 },
        },
        averageRange: { lower: 3, higher: 3.08 },
        change: { lower: 1.75, higher: 2.5 },
      },
    ],
  });
});

it("judges by the first submission whether work was on time", () => {
  const task = (id: string, due: string) => ({ id, data: { title: id, due, points: 10 } });
  const work = (assignmentId: string, createdAt: string, score?: number) => ({
    createdAt: `${createdAt}T12:00:00Z`,
    data: { assignmentId, score },
  });
  const records = {
    submissions: [
      work("improved", "2026-11-08", 9),
      work("improved", "2026-11-03", 4),
      work("late", "2026-11-06"),
    ],
    assignments: [
      task("earlier", "2026-11-01"),
      task("improved", "2026-11-04"),
      task("late", "2026-11-05"),
      task("missing", "2026-11-06"),
      task("today", "2026-11-09"),
    ],
  };
  const read = (kind: string) => records[kind as keyof typeof records] as never;
  const tasks = tasksOf({ own: read, ofClass: read }, { from: "2026-11-02", to: "2026-11-09" });
  expect(tasks).toMatchObject({ submitted: 2, total: 4, onTime: 1, late: 1, missing: 1, open: 1 });
  expect(tasks.recent.map(({ id, state, score }) => [id, state, score])).toEqual([
    ["today", "OPEN", null],
    ["missing", "MISSING", null],
    ["late", "LATE", null],
    ["improved", "ONTIME", 9],
  ]);
});

const course = (subject: string, average: number, delta = 0, signed = average): JudgedCourse => ({
  course: { subject, average, count: 5, weekly: [], trend: { delta } },
  averageRange: { lower: Math.min(average, signed), higher: Math.max(average, signed) },
  change: { lower: delta, higher: delta },
});
const withoutDelta = ({ course, ...judged }: JudgedCourse): JudgedCourse => ({
  ...judged,
  course: { ...course, trend: { delta: null } },
});
const withCount = (count: number, { course, ...judged }: JudgedCourse): JudgedCourse => ({
  ...judged,
  course: { ...course, count },
});
const skill = (id: string, independent: number, completed: number) =>
  ({
    id,
    name: id,
    completed,
    independent,
    independentPercent: (100 * independent) / completed,
  }) as DevelopmentSkill;
const tasks = (onTime: number, late: number, missing: number) =>
  ({ onTime, late, missing, submitted: onTime + late }) as DevelopmentTasks;

const lessons = (attended: number, total: number) => ({
  rate: (100 * attended) / total,
  attended,
  total,
});
const unknown = {
  courses: [],
  attendance: lessons(40, 40),
  practice: { independent: 0, skills: [] },
  tasks: tasks(0, 0, 0),
};

it.each<[string, Partial<Parameters<typeof insightsOf>[1]>, string[], string[]]>([
  ["no insights without data", {}, [], []],
  ["no insights from a single grade", { courses: [withCount(1, course("Fizyka", 1))] }, [], []],
  [
    "neither praise nor worry for a fall with only a few grades",
    { courses: [withCount(3, course("Fizyka", 4.3, -1))] },
    [],
    [],
  ],
  [
    "one strength of each kind before a second subject",
    {
      courses: [course("Fizyka", 4.6), course("Historia", 5), course("Muzyka", 3, 0.6)],
      practice: { independent: 0, skills: [skill("addition", 3, 4)] },
      tasks: tasks(2, 1, 0),
    },
    ["Historia", "Muzyka", "addition"],
    [],
  ],
  [
    "a best subject even for a pupil with many difficulties",
    {
      courses: [course("Fizyka", 2), course("Historia", 3.5), course("Muzyka", 3.4, -0.5)],
      practice: { independent: 0, skills: [skill("addition", 1, 4)] },
      tasks: tasks(4, 0, 1),
    },
    ["Historia", "Prace na czas"],
    ["Fizyka", "Zaległe prace", "Muzyka"],
  ],
  [
    "neither praise nor worry for a fall from a high average",
    { courses: [course("Fizyka", 4.7, -0.8), course("Historia", 4.6, -0.2)] },
    ["Historia"],
    [],
  ],
  [
    "neither praise nor a figure for a change that only grades with a plus or minus show",
    {
      courses: [
        withoutDelta(course("Fizyka", 4.7, -0.6)),
        withoutDelta(course("Historia", 3.4, -0.6)),
        withoutDelta(course("Muzyka", 3.4, 0.6)),
      ],
    },
    [],
    [],
  ],
  [
    "neither praise nor worry if grades with a plus or minus speak against it",
    { courses: [course("Fizyka", 2, 0, 2.75), course("Historia", 4, 0, 3.4)] },
    [],
    [],
  ],
  [
    "attendance before everything else",
    { courses: [course("Fizyka", 2)], attendance: lessons(35, 40), tasks: tasks(0, 0, 1) },
    [],
    ["Frekwencja", "Fizyka", "Zaległe prace"],
  ],
  ["no advice for attendance at the limit", { attendance: lessons(36, 40) }, [], []],
  ["no advice after only a few lessons", { attendance: lessons(5, 9) }, [], []],
])("%s", (_why, known, strengths, focus) => {
  const insights = insightsOf((text) => text, { ...unknown, ...known });
  const labels = (key: keyof DevelopmentReport["insights"]) =>
    insights[key].map(({ label }) => label);
  expect([labels("strengths"), labels("focus")]).toEqual([strengths, focus]);
});

it("writes an average with the decimal separator of the reader's language", () => {
  const known = { ...unknown, courses: [course("Historia", 4.5)] };
  const details = ["pl", "en"].map(
    (language) => insightsOf(translator(language), known).strengths[0]?.detail,
  );
  expect(details).toEqual(["Średnia 4,50 w tym okresie.", "An average of 4.50 in this period."]);
});
