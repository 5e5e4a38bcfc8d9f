/*
 * Tests the pupil's home screen on two levels. The first tests call the functions for suggestions,
 * test skills and subject progress with made-up work, where short words stand in for dates. The
 * others use a demo school, and compare the home screen before and after the pupil hands in a test
 * or finishes a mission.
 */
import { afterAll, expect, it } from "vitest";
import type { SuggestedStep } from "../../../src/adventure/home/schoolHome";
import { demoExamId } from "../../demo/exams";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { missions } from "../missions/missions";
import { findSkill } from "../practice/skills/skills";
import { mentionsOtherSubject, skillsIn } from "../practice/skillsForSchoolTests";
import { subjectProgress } from "./subjectProgress";
import { suggestSteps } from "./suggestSteps";

const school = openSchool();
afterAll(school.close);

/**
 * A mission at step 3 counts as finished on an earlier day unless the test says otherwise, and any
 * other step as unfinished.
 */
const mission = (missionId: string, step = 3, completedAt = step === 3 ? "before" : "") => ({
  missionId,
  world: "Las Liczb",
  step,
  completedAt,
  xp: 0,
});
const exercise = (skill: string, hints = 0, completedAt = "2026-05-07T12:00:00Z") => ({
  skill,
  hints,
  mistakes: 0,
  completedAt,
});
/**
 * Replaces the calendar, so "before" is a finished mission's earlier day and "today" is today.
 */
const isToday = (moment: string) => moment === "today";

it("suggests four steps, and replaces finished ones only on the next day", () => {
  const plan = (...own: ReturnType<typeof mission>[]) =>
    suggestSteps({ missions: own, exercises: [] }, { all: [], upcoming: [] }, 5, isToday).map(
      ({ to }) => to.split("=")[1],
    );
  const exercises = ["addition", "subtraction"];
  expect(plan()).toEqual([...exercises, "numbers-treehouse", "safe-password"]);
  // A mission finished yesterday is replaced by another one, but one finished today is not.
  expect(plan(mission("numbers-treehouse"))).not.toContain("numbers-treehouse");
  // Still four steps, since another mission fills the place.
  expect(plan(mission("numbers-treehouse"))).toHaveLength(4);
  // Three steps: the place of the mission finished today stays empty. The next line shows the same
  // for the safety mission.
  expect(plan(mission("numbers-treehouse", 3, "today"))).toEqual([...exercises, "safe-password"]);
  expect(plan(mission("safe-sms-code", 3, "today"))).toEqual([...exercises, "numbers-treehouse"]);
  // Being begun is enough to put this mission ahead of "numbers-treehouse", which is suggested
  // otherwise.
  expect(plan(mission("words-newsroom", 1))).toContain("words-newsroom");
  // With no missions left, the plan consists of the exercises alone.
  expect(plan(...missions.map(({ id }) => mission(id)))).toEqual(exercises);
});

it("suggests exercises for the next tests first", () => {
  const work = { missions: [], exercises: [] };
  const skills = skillsIn("Sprawdzian: działania na ułamkach");
  const [first, second] = suggestSteps(work, { all: skills, upcoming: skills }, 5, isToday);
  expect(first).toMatchObject({
    title: "Ułamki",
    subtitle: "Powtórka do sprawdzianu · Matematyka",
  });
  expect(second?.subtitle).toBe("Codzienna nauka · Matematyka");
  // Once the test is no longer upcoming, the same exercise stays first but gets the everyday
  // subtitle.
  const [afterTest] = suggestSteps(work, { all: skills, upcoming: [] }, 5, isToday);
  expect(afterTest).toEqual({ ...first, subtitle: second?.subtitle });
  expect(skillsIn("Mnożenie i dzielenie pisemne")).toEqual(["multiplication", "division"]);
  // "niedzielę" contains "dziel", and "dziesiątki" starts like "dzielenie", but neither is about
  // division.
  expect(skillsIn("Sprawdzian w niedzielę: dziesiątki")).toEqual([]);
  expect(
    ["Język polski: dzielenie wyrazów", "Kartkówka z przyrody", "Mnożenie i pola figur"].map(
      mentionsOtherSubject,
    ),
  ).toEqual([true, true, false]);
});

it("suggests an open online test first, and shows it as done once it is submitted", async () => {
  const pupil = await school.as("student");
  const id = demoExamId("mat-ulamki");
  const path = async () => (await pupil.get("/school/home")).body.path as SuggestedStep[];
  const [test, revision] = await path();
  expect(test).toMatchObject({ kind: "exam", to: `/app/exams?open=${id}` });
  // The date before the time is optional, so the pattern fits a deadline with or without it.
  expect(test?.subtitle).toMatch(/^Matematyka · można pisać do (\d\d\.\d\d, )?\d\d:\d\d$/);
  expect(revision).toMatchObject({ title: "Ułamki", kind: "practice" });
  expect((await pupil.get("/practice")).body.recommendation).toBe("fractions");

  const { attempt } = (await pupil.post(`/exams/${id}/start`, {})).body;
  expect((await path())[0]).toMatchObject({ kind: "exam" });
  // Hands in the test without answers, using the version that starting it returned.
  const work = { answers: {}, submit: true, version: attempt.version };
  expect((await pupil.post(`/exams/${id}/attempt`, work)).status).toBe(200);
  // The exercise that prepares for the test stays in today's plan.
  const [submitted, practice] = await path();
  expect(submitted).toMatchObject({ title: test?.title, done: true });
  expect(submitted?.subtitle).toBe("Matematyka · oddany dzisiaj");
  expect(practice).toEqual(revision);
});

it("calculates the progress in each subject that the pupil has started", () => {
  const progress = (work: Partial<Parameters<typeof subjectProgress>[0]>) =>
    subjectProgress({ missions: [], exercises: [], ...work }, 5);
  expect(progress({})).toEqual([]);
  // Neither a finished exercise with a hint nor an unfinished one is enough for a subject to
  // appear.
  expect(progress({ exercises: [exercise("addition", 1), exercise("addition", 0, "")] })).toEqual(
    [],
  );
  // Twelve exercises without help bring addition to 100 percent. The mission is at step 1, and its
  // skill shows 33, as for one step of three.
  const [maths, ...none] = progress({
    exercises: Array.from({ length: 12 }, () => exercise("addition")),
    missions: [mission("numbers-treehouse", 1)],
  });
  expect(none).toEqual([]);
  expect(maths).toMatchObject({
    name: "Matematyka",
    to: "/app/practice",
    skills: [
      { name: "Ułamki i pola", percent: 33 },
      { name: "Dodawanie", percent: 100 },
    ],
  });
  const all = progress({ missions: missions.map(({ id }) => mission(id)) });
  // Leaves out the first subject, whose percentage isn't checked here.
  expect(all.map(({ name, percent }) => [name, percent]).slice(1)).toEqual([
    ["Język polski", 100],
    ["Język angielski", 100],
    ["Przyroda", 100],
    ["AI i technologia", 100],
    ["Bezpieczeństwo cyfrowe", 100],
  ]);
});

it("lists a mission finished today, and no longer suggests it", async () => {
  const pupil = await school.as("student");
  const home = async (who: Visitor) => (await who.get("/school/home")).body;
  const before = await home(pupil);
  const suggested: SuggestedStep = before.path.find(
    ({ kind }: SuggestedStep) => kind === "mission",
  );
  // The link ends in the mission's id, as in "/app/quests?mission=numbers-treehouse".
  const id = suggested.to.split("=")[1] ?? "";
  const { step: nextStep } = (await pupil.get(`/learning/${id}`)).body;
  const steps = missions.find((own) => own.id === id)?.steps ?? [];
  // Answers one step after another, as each answer names the step it is for. Steps that the pupil
  // finished before are skipped, because the suggested mission may already be under way.
  for (const [index, { right }] of steps.entries()) {
    if (index >= nextStep)
      await pupil.post(`/learning/${id}/answer`, { step: index, answer: right });
  }
  const after = await home(pupil);
  // The rest of the plan stays the same and nothing takes the mission's place.
  expect(after.path).toEqual(before.path.filter(({ to }: SuggestedStep) => to !== suggested.to));
  const summary = (await pupil.get("/dashboard/student")).body;
  // The expected land is the first part of the subtitle, which has the form "land · state".
  expect(summary.todayDone.missions).toEqual([
    {
      id,
      title: suggested.title,
      world: suggested.subtitle.split(" · ")[0],
      minutes: suggested.minutes,
    },
  ]);
  expect(summary.xp).toBeGreaterThan(before.xp);
  // Both responses must agree on the level after the new points.
  expect([summary.level, summary.levelXp]).toEqual([after.level, after.levelXp]);

  const practice = after.path.find(({ kind }: SuggestedStep) => kind === "practice");
  expect(findSkill(practice.to.split("=")[1])?.name).toBe(practice.title);
  const parent = await school.as("parent");
  // A parent may open the home screen but gets no suggestions, while the pupil's dashboard is
  // refused.
  expect((await home(parent)).path).toEqual([]);
  expect((await parent.get("/dashboard/student")).status).toBe(403);
});
