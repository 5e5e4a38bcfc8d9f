/*
 * Checks the parents' dashboard in two ways. The first tests send requests to one shared demo
 * school, signing in as parent, pupil, teacher or director, and compare the answers before and
 * after someone writes a record. The later ones call `weekSummary`, `chooseIdeas` and the
 * translator directly with made-up figures. Because the school is shared, whatever a test writes
 * stays for the tests after it unless the test puts it back, so their order matters.
 */
import { afterAll, expect, it } from "vitest";
import type { Pupil } from "../../../src/core/school/bootstrap";
import { addDays, warsawToday } from "../../../src/core/time/dates";
import type { ChildDashboard, ParentSubject } from "../../../src/dashboards/parent/parentDashboard";
import { filterGrades, gradebookRows } from "../../../src/journal/grades/gradebookRows";
import { gradeAverageText } from "../../../src/journal/grades/gradeCounting";
import type { PredictedGrade } from "../../../src/journal/grades/predictedGrades";
import { classIdOf, demoSchoolId } from "../../demo/ids";
import type { Call } from "../../http/call";
import { yearsIn } from "../../journal/year/yearStore";
import type { StoredRecord } from "../../store/records";
import { openSchool } from "../../testing/openSchool";
import { translator } from "../../translator";
import { ideas } from "./ideas";
import { chooseIdeas } from "./practiceTogether";
import { weekSummary } from "./weekSummary";

/**
 * Opened once for the whole file. The grade cases below each use a subject of their own, so that
 * the grades of one case don't enter the average of another.
 */
const school = openSchool();
afterAll(school.close);

/**
 * With an empty `studentId` the `&&` yields the empty string, so the address has no query at all
 * and the server chooses the child.
 */
const read = async (account: string, studentId = "") => {
  const visitor = await school.as(account);
  return visitor.get(`/dashboard/parent${studentId && `?studentId=${studentId}`}`);
};

it("shows parents only their own children", async () => {
  const { body } = await read("parent");
  const { children, child }: ChildDashboard = body;
  expect(children.map(({ first }) => first)).toEqual(["Alicja", "Antoni"]);
  // Without an id the dashboard shows the first child of the list.
  expect(child.first).toBe("Alicja");
  const antoni = children[1]?.id ?? "";
  expect((await read("parent", antoni)).body.child).toMatchObject({ id: antoni, classes: ["5a"] });
  expect((await read("monika.sosenka", antoni)).status).toBe(403);
  // An unknown id gets the same 403 as a child whom the account may not see, so the answer doesn't
  // reveal which ids exist.
  expect((await read("parent", "unknown")).status).toBe(403);
  expect((await read("teacher", antoni)).status).toBe(403);
});

it("shows the same figures as the child's own screens and the gradebook", async () => {
  const { children }: ChildDashboard = (await read("parent")).body;
  const { week, achievements, activity }: ChildDashboard = (await read("parent", children[1]?.id))
    .body;
  // The account "student" has to belong to the second child, because its own screens are compared
  // with what the parent sees for `children[1]`.
  const pupil = await school.as("student");
  const own = (await pupil.get("/dashboard/student")).body;
  expect(achievements).toMatchObject({
    level: own.level,
    levelXp: own.levelXp,
    badges: own.badges,
    more: own.moreBadges,
  });
  const learnt = week.daily.reduce((sum, { minutes }) => sum + minutes, 0);
  expect(learnt).toBe(week.stats.minutes);
  // The activity list may reach further back than the week, so older missions are left out before
  // counting. Days are written as year, month, day, so comparing them as text follows the
  // calendar.
  const missions = activity.filter(({ day, kind }) => kind === "mission" && day >= week.from);
  expect(missions).toHaveLength(week.stats.missions);

  const { items } = (await pupil.get("/records/grades")).body;
  for (const { subject, levelLabel } of week.subjects) {
    // Only a label that starts with "średnia" holds an average. Subjects that show their latest
    // grade instead have nothing to compare here.
    if (!levelLabel.startsWith("średnia")) continue;
    const filters = { classId: "", subject, from: "", to: "" };
    // The cast allows a pupil with nothing but an id, which is enough to find the grades of this
    // child.
    const child = { id: children[1]?.id } as Pupil;
    const [row] = gradebookRows([child], filterGrades(items, filters), filters, "BOTH");
    // The gradebook writes the average with a point, the Polish label with a comma: 4.25 becomes
    // 4,25.
    const average = gradeAverageText(row?.subjectAverage?.average ?? 0).replace(".", ",");
    // The subject stands on both sides only so that a failure says which one differs.
    expect([subject, levelLabel]).toEqual([subject, `średnia ${average}`]);
  }
});

// The average ignores grades with a plus or minus.
it.each([
  ["Etyka", ["2", "3+"], "average 2.00 · 1 grade · All right"],
  ["Chemia", ["2", "2+"], "average 2.00 · 1 grade · Worth practising"],
  ["Fizyka", ["5", "2+"], "average 5.00 · 1 grade · Going well"],
  ["Religia", ["3+", "2+"], "latest 2+ · 2 grades · All right"],
])("considers grades with a plus or minus when it judges %s", async (subject, values, expected) => {
  const { children }: ChildDashboard = (await read("parent")).body;
  const studentId = children[1]?.id;
  const head = await school.as("director");
  // The order of the values matters when none of them counts towards the average: 3+ and then 2+,
  // both dated today, give "latest 2+" and "2 grades". With 2 and 3+ only the 2 counts, so the
  // detail says "1 grade".
  for (const value of values) {
    const grade = { subject, value, category: "Bieżąca", weight: 1, description: "Praca" };
    const data = { ...grade, day: warsawToday() };
    await head.post("/records/grades", { classId: classIdOf("5a"), studentId, data });
  }
  const parent = await school.as("parent");
  // Asks for the English texts, so this test also covers the labels in the `english` table.
  const english = { "Accept-Language": "en" };
  const { body } = await parent.get(`/dashboard/parent?studentId=${studentId}`, english);
  const { week }: ChildDashboard = body;
  const entry = week.subjects.find((entry) => entry.subject === subject);
  // Etyka and Chemia have the same average of 2.00, yet 3+ leads to "All right" and 2+ to "Worth
  // practising". Grades with a sign thus affect the note although they don't change the average.
  expect([entry?.levelLabel, entry?.detail, entry?.note].join(" · ")).toBe(expected);
});

it("lists an assignment until the child submits it", async () => {
  const { children }: ChildDashboard = (await read("parent")).body;
  const studentId = children[1]?.id;
  const tasks = async () => {
    const { upcoming }: ChildDashboard = (await read("parent", studentId)).body;
    return upcoming.filter(({ kind }) => kind === "task").map(({ id }) => id);
  };
  // Takes the first open assignment and keeps the rest as the expected list, so the demo data must
  // offer this child at least one.
  const [task = "", ...others] = await tasks();
  const data = { assignmentId: task, answer: "Gotowe", attachmentId: "" };
  const pupil = await school.as("student");
  expect(
    (await pupil.post("/records/submissions", { classId: classIdOf("5a"), studentId, data }))
      .status,
  ).toBe(200);
  // Comparing the whole list shows that only the submitted assignment has gone and that the others
  // kept their order.
  expect(await tasks()).toEqual(others);
});

it("asks to confirm announcements and predicted grades until the parent has done so", async () => {
  const parent = await school.as("parent");
  const { children }: ChildDashboard = (await read("parent")).body;
  const toConfirm = async (childIndex: number) => {
    const { upcoming }: ChildDashboard = (await read("parent", children[childIndex]?.id)).body;
    // The state is matched in Polish, because `read` asks for no other language.
    return upcoming.filter(({ state }) => state === "Do potwierdzenia");
  };
  const titles = async (childIndex: number) =>
    (await toConfirm(childIndex)).map(({ title }) => title);
  expect(await titles(0)).not.toContain("5a: o czym porozmawiamy na zebraniu");
  expect(await titles(1)).toContain("5a: o czym porozmawiamy na zebraniu");
  // While several predicted grades wait, they share one entry under this title. When a single one
  // is left, the entry names its value, as checked further down.
  expect(await titles(1)).toContain("Oceny przewidywane");

  // Announcements and predicted grades are confirmed at different addresses, so this loop skips
  // every other kind.
  for (const { id, kind } of await toConfirm(1)) {
    if (kind === "news") await parent.post(`/records/announcements/${id}/ack`, {});
  }
  const { items }: { items: PredictedGrade[] } = (await parent.get("/proposed-grades")).body;
  // One predicted grade is deliberately left unconfirmed, to see the shared entry turn into one
  // for a single grade.
  const [first, ...others] = items.filter(
    ({ studentId, acknowledgedByMe }) => studentId === children[1]?.id && !acknowledgedByMe,
  );
  for (const { id, version } of others) {
    await parent.post(`/proposed-grades/${id}/acknowledge`, { version });
  }
  // The exact list proves both that the confirmed announcements are gone and that nothing but the
  // remaining grade still waits.
  expect(await titles(1)).toEqual([`Ocena przewidywana: ${first?.value}`]);

  const pupilId = children[1]?.id ?? "";
  school.store.people.setClasses(pupilId, [classIdOf("4a")]);
  expect(await titles(1), "the link would open the new class").not.toContain(
    `Ocena przewidywana: ${first?.value}`,
  );
  // Puts the child back into 5a. Otherwise the next check could find an empty list because of the
  // class and not because the year is closed.
  school.store.people.setClasses(pupilId, [classIdOf("5a")]);

  const years = yearsIn(school.store);
  const [year] = years.list(demoSchoolId).filter(({ data }) => data.status === "OPEN");
  if (!year) throw new Error("no open year");
  const closed = years.update(demoSchoolId, year, { ...year.data, status: "CLOSED" });
  expect(await titles(1), "the year is over").toEqual([]);
  // Reopens the year with the record that closing it returned and with the data from before, since
  // the tests that follow need an open year.
  years.update(demoSchoolId, closed, year.data);
});

it("asks for an excuse until the parent has sent it", async () => {
  const parent = await school.as("parent");
  const { children }: ChildDashboard = (await read("parent")).body;
  const studentId = children[1]?.id;
  const own = async (): Promise<ChildDashboard> => (await read("parent", studentId)).body;
  // The request to explain an absence can appear in the weekly summary and in the activity list.
  // Both are searched for the words that the singular and the plural sentence have in common.
  const asks = ({ week, activity }: ChildDashboard) =>
    [...week.summary, ...activity.map(({ title }) => title)].filter((text) =>
      text.includes("do usprawiedliwienia"),
    );
  // Read before any excuse is sent, as this test changes the answer for good.
  const before = await own();
  expect(before.attention).toMatchObject({ unexcused: 1, pendingExcuses: 0 });
  expect(asks(before)).toContain("Nieobecności do usprawiedliwienia: 1 dzień.");

  const { items } = (await parent.get("/records/attendance")).body;
  const [missed] = items.filter(
    (entry: StoredRecord<"attendance">) =>
      entry.studentId === studentId && entry.data.status === "Nieobecny",
  );
  const { day } = missed.data;
  // The second day was in the last school year.
  for (const from of [day, "2026-06-08"]) {
    // The excuse covers a single day, so both ends of the range are the same.
    const data = { from, to: from, reason: "Gorączka" };
    await parent.post("/records/excuses", { classId: classIdOf("5a"), studentId, data });
  }
  const after = await own();
  // Two excuses were sent, but only one may be pending: `readChild` drops those whose last day
  // lies before the start of the school year, as with 2026-06-08.
  expect(after.attention).toMatchObject({ unexcused: 0, pendingExcuses: 1 });
  expect(asks(after)).toEqual([]);
});

/**
 * Fills in only the fields that the summary cases need and casts the rest away. A summary that
 * starts to use another field of the subject will find it undefined here.
 */
const subject = (name: string, status: ParentSubject["status"], trend: ParentSubject["trend"]) =>
  ({ subject: name, source: "grades", status, trend }) as ParentSubject;

it.each([
  [
    "a full week",
    {
      attended: 20,
      counted: 20,
      unexcused: 0,
      overdue: 0,
      grades: 3,
      average: 4.3,
      exercises: 5,
      missions: 1,
      minutes: 50,
    },
    [subject("Biologia", "good", "up")],
    "Ola ma obecność na wszystkich lekcjach z tych dni. W dzienniku: 3 nowe oceny, średnio 4,3. Coraz lepiej idzie biologia. Żaden przedmiot nie potrzebuje teraz dodatkowej uwagi. Po lekcjach: 5 ćwiczeń i 1 misja, razem około 50 min nauki.",
    "Ola was at every lesson in this period. In the gradebook: 3 new grades, 4.3 on average. Biology is improving. No subject needs extra attention right now. After school: 5 exercises and 1 mission, about 50 minutes of learning in all.",
  ],
  [
    "a difficult week",
    {
      attended: 18,
      counted: 20,
      unexcused: 2,
      overdue: 1,
      grades: 1,
      average: 2,
      exercises: 0,
      missions: 0,
      minutes: 0,
    },
    [subject("WF", "help", "down"), subject("Język polski", "help", "same")],
    "Ola ma obecność na 18 z 20 lekcji. Nieobecności do usprawiedliwienia: 2 dni. Zadania po terminie: 1. W dzienniku: 1 nowa ocena. Więcej uwagi potrzebują teraz WF i język polski.",
    "Ola was at 18 of 20 lessons. Absences to explain: 2 days. Overdue assignments: 1. In the gradebook: 1 new grade. PE and Polish need a little more attention right now.",
  ],
  [
    "a week of holidays",
    {
      attended: 0,
      counted: 0,
      unexcused: 0,
      overdue: 0,
      grades: 0,
      average: null,
      exercises: 0,
      missions: 0,
      minutes: 0,
    },
    [],
    "W tych dniach nie było lekcji, był czas na odpoczynek.",
    "There were no lessons in this period, so there was time to rest.",
    "2026-12-24",
  ],
  [
    "a week without any entries",
    {
      attended: 0,
      counted: 0,
      unexcused: 0,
      overdue: 0,
      grades: 0,
      average: null,
      exercises: 0,
      missions: 0,
      minutes: 0,
    },
    [],
    "Z tych dni nie ma wpisów frekwencji.",
    "No attendance has been entered for this period.",
  ],
])("summarises %s", (_what, figures, subjects, polish, english, from = "2026-12-04") => {
  // A stand-alone `Call` with just the settings, translation and number format, so the summary is
  // tested without a server. If `weekSummary` uses more of the call, it has to be added here.
  const callIn = (language: string) =>
    ({
      school: { settings: {} },
      translate: translator(language),
      formatDecimal: (value: number) =>
        language === "en" ? `${value}` : `${value}`.replace(".", ","),
    }) as Call;
  // Splits the flat figures of a case into the three places where the summary expects them:
  // attendance, the matters that need attention, and the remaining stats.
  const { attended, counted, unexcused, overdue, ...stats } = figures;
  // The range covers seven days with both ends included, so the default start gives 2026-12-04 to
  // 2026-12-10. The holiday case passes its own start, 2026-12-24. Its figures equal those of the
  // week without entries, so only the dates can explain the different sentence.
  const week = {
    from,
    to: addDays(from, 6),
    attendance: { attended, counted },
    stats,
    subjects,
  } as Parameters<typeof weekSummary>[2];
  const words = (language: string) =>
    weekSummary(callIn(language), { name: "Ola Nowak" }, week, { unexcused, overdue }).join(" ");
  // The expected texts also fix some details. A single grade is mentioned without an average, the
  // child appears by first name, and "Biologia" becomes lower case within a sentence while "WF"
  // keeps its capitals.
  expect(words("pl")).toBe(polish);
  expect(words("en")).toBe(english);
});

it("offers ideas for the child's age, and first one for a difficult subject", () => {
  const titles = (grade: number, day: string, ...hard: string[]) => {
    const subjects = hard.map((subject) => ({ subject, status: "help" as const }));
    return chooseIdeas(subjects, grade, day).suited.map(({ title }) => title);
  };
  const [first, ...others] = titles(5, "2026-12-10", "Muzyka", "Matematyka");
  // No idea covers Muzyka, so the next difficult subject decides which comes first. Five of the
  // ideas include class 5 and only the shop, from class 6, drops out, which leaves four after the
  // pizza.
  expect([first, others.length]).toEqual(["Pizza z papieru", 4]);
  expect(titles(7, "2026-12-10", "Matematyka")[0]).toBe("Sklepik z promocją");
  // A difficult subject is reported only if an idea for it exists, so Muzyka alone gives
  // undefined.
  expect(
    chooseIdeas([{ subject: "Muzyka", status: "help" }], 5, "2026-12-10").hardSubject,
  ).toBeUndefined();
  // Another week changes the order of the ideas for the same class, so parents don't keep seeing
  // the same one first.
  expect(titles(5, "2026-12-10")).not.toEqual(titles(5, "2026-12-17"));
  // Sorting copies of both lists shows that the day affects only the order and not which ideas are
  // offered.
  expect([...titles(5, "2026-12-10")].sort()).toEqual([...titles(5, "2026-12-17")].sort());
  // If a pupil is too old for all ideas, the server offers the closest ones.
  expect(titles(11, "2026-12-10").length).toBeGreaterThan(1);
});

it("has English texts for all ideas", () => {
  const toEnglish = translator("en");
  const texts = ideas.flatMap((idea) => [
    idea.title,
    idea.goal,
    ...idea.materials,
    ...idea.steps,
    ...idea.talk,
    idea.easier,
    idea.harder,
  ]);
  // The translator returns a text unchanged when it has no entry, so a failure lists exactly the
  // sentences to add. A text spelt the same in both languages would be listed too.
  expect(texts.filter((text) => toEnglish(text) === text)).toEqual([]);
});
