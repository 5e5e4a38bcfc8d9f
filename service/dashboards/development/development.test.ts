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
import { gradesBySubject, type SubjectGrades } from "./gradesBySubject";
import { insightsOf } from "./insightsOf";
import { tasksOf } from "./tasksOf";

const school = openSchool();
afterAll(school.close);

it("shows the report and its PDF only to the pupil, the parents and the pupil's teachers", async () => {
  const [parent, pupil, teacher, instructor] = await Promise.all(
    ["parent", "student", "teacher", "instructor"].map(school.as),
  );
  const children = (await parent?.get("/bootstrap"))?.body.children.map(({ id }: WithId) => id);
  const pupils = (await teacher?.get("/bootstrap"))?.body.students.map(({ id }: WithId) => id);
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

interface WithId {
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
    subjects: [
      {
        history: {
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
  const submission = (assignmentId: string, createdAt: string, score?: number) => ({
    createdAt: `${createdAt}T12:00:00Z`,
    data: { assignmentId, score },
  });
  const records = {
    submissions: [
      submission("improved", "2026-11-08", 9),
      submission("improved", "2026-11-03", 4),
      submission("late", "2026-11-06"),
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
  const tasks = tasksOf({ ofPupil: read, ofClass: read }, { from: "2026-11-02", to: "2026-11-09" });
  expect(tasks).toMatchObject({ submitted: 2, total: 4, onTime: 1, late: 1, missing: 1, open: 1 });
  expect(tasks.recent.map(({ id, state, score }) => [id, state, score])).toEqual([
    ["today", "OPEN", null],
    ["missing", "MISSING", null],
    ["late", "LATE", null],
    ["improved", "ONTIME", 9],
  ]);
});

const subjectGrades = (
  subject: string,
  average: number,
  delta = 0,
  withModifiers = average,
): SubjectGrades => ({
  history: { subject, average, count: 5, weekly: [], trend: { delta } },
  averageRange: {
    lower: Math.min(average, withModifiers),
    higher: Math.max(average, withModifiers),
  },
  change: { lower: delta, higher: delta },
});
const withoutDelta = ({ history, ...ranges }: SubjectGrades): SubjectGrades => ({
  ...ranges,
  history: { ...history, trend: { delta: null } },
});
const withCount = (count: number, { history, ...ranges }: SubjectGrades): SubjectGrades => ({
  ...ranges,
  history: { ...history, count },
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
  attended,
  absent: total - attended,
});
const fullAttendance = {
  subjects: [],
  attendance: lessons(40, 40),
  practice: { independent: 0, skills: [] },
  tasks: tasks(0, 0, 0),
};

it.each<[string, Partial<Parameters<typeof insightsOf>[1]>, string[], string[]]>([
  ["no insights from full attendance alone", {}, [], []],
  [
    "no insights from a single grade",
    { subjects: [withCount(1, subjectGrades("Fizyka", 1))] },
    [],
    [],
  ],
  [
    "neither praise nor advice for a fall with only a few grades",
    { subjects: [withCount(3, subjectGrades("Fizyka", 4.3, -1))] },
    [],
    [],
  ],
  [
    "one strength of each kind before a second subject",
    {
      subjects: [
        subjectGrades("Fizyka", 4.6),
        subjectGrades("Historia", 5),
        subjectGrades("Muzyka", 3, 0.6),
      ],
      practice: { independent: 0, skills: [skill("addition", 3, 4)] },
      tasks: tasks(2, 1, 0),
    },
    ["Historia", "Muzyka", "addition"],
    [],
  ],
  [
    "the best subject, even for a pupil with many difficulties",
    {
      subjects: [
        subjectGrades("Fizyka", 2),
        subjectGrades("Historia", 3.5),
        subjectGrades("Muzyka", 3.4, -0.5),
      ],
      practice: { independent: 0, skills: [skill("addition", 1, 4)] },
      tasks: tasks(4, 0, 1),
    },
    ["Historia", "Prace na czas"],
    ["Fizyka", "Zaległe prace", "Muzyka"],
  ],
  [
    "neither praise nor advice for a fall from a high average",
    { subjects: [subjectGrades("Fizyka", 4.7, -0.8), subjectGrades("Historia", 4.6, -0.2)] },
    ["Historia"],
    [],
  ],
  [
    "neither praise nor advice for a change that the report doesn't show",
    {
      subjects: [
        withoutDelta(subjectGrades("Fizyka", 4.7, -0.6)),
        withoutDelta(subjectGrades("Historia", 3.4, -0.6)),
        withoutDelta(subjectGrades("Muzyka", 3.4, 0.6)),
      ],
    },
    [],
    [],
  ],
  [
    "neither praise nor advice if pluses and minuses move the average across the limit",
    { subjects: [subjectGrades("Fizyka", 2, 0, 2.75), subjectGrades("Historia", 4, 0, 3.4)] },
    [],
    [],
  ],
  [
    "attendance before everything else",
    { subjects: [subjectGrades("Fizyka", 2)], attendance: lessons(35, 40), tasks: tasks(0, 0, 1) },
    [],
    ["Frekwencja", "Fizyka", "Zaległe prace"],
  ],
  ["no advice for attendance at the limit", { attendance: lessons(36, 40) }, [], []],
  ["no advice after only a few lessons", { attendance: lessons(5, 9) }, [], []],
])("returns %s", (_what, known, strengths, focus) => {
  const insights = insightsOf((text) => text, { ...fullAttendance, ...known });
  const labels = (key: keyof DevelopmentReport["insights"]) =>
    insights[key].map(({ label }) => label);
  expect([labels("strengths"), labels("focus")]).toEqual([strengths, focus]);
});

it("writes an average with the decimal separator of the reader's language", () => {
  const known = { ...fullAttendance, subjects: [subjectGrades("Historia", 4.5)] };
  const details = ["pl", "en"].map(
    (language) => insightsOf(translator(language), known).strengths[0]?.detail,
  );
  expect(details).toEqual(["Średnia 4,50 w tym okresie.", "An average of 4.50 in this period."]);
});
