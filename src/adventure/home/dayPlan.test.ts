import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { MemoryRouter } from "react-router";
import { expect, it } from "vitest";
import type { SchoolOverview } from "../../dashboards/start/schoolOverview";
import type { Badge } from "../badges/badge";
import { badgesToShow } from "./badgesToShow";
import { planDay } from "./dayPlan";
import { MascotWords } from "./MascotWords";
import type { DayPathStep, SchoolHomeState } from "./schoolHome";

type Assignment = SchoolOverview["assignments"][number];

const assignment = (
  id: string,
  status: Assignment["children"][number]["status"] = "MISSING",
  overdue = false,
) =>
  ({
    id,
    overdue,
    children: [{ id: "pupil", name: "Ala", status }],
    data: { title: `Zadanie ${id}`, subject: "Matematyka", due: "2026-03-09" },
  }) as Assignment;

const step = (kind: DayPathStep["kind"], to: string): DayPathStep => ({
  kind,
  title: to,
  subtitle: "",
  minutes: 5,
  to,
});

const adding = step("practice", "/app/practice?skill=addition");
const today = (missions: number, ...skills: string[]) => ({
  missions: Array.from({ length: missions }, (_, index) => ({
    id: `m${index}`,
    title: `Misja ${index}`,
    world: "Las Liczb",
    minutes: 4,
  })),
  skills,
});
const kinds = (plan: ReturnType<typeof planDay>) =>
  plan.steps.map(({ kind, done }) => (done ? `${kind} ✓` : kind));

it.each([
  ["nothing known yet", planDay(undefined, [], undefined), []],
  [
    "more than a day holds",
    planDay(
      { assignments: ["a", "b", "c"].map((id) => assignment(id)) },
      [adding, adding],
      today(2),
    ),
    ["done ✓", "done ✓", "task", "task", "practice"],
  ],
  [
    "only tasks that still can be handed in",
    planDay(
      {
        assignments: [
          assignment("late", "MISSING", true),
          assignment("sent", "ACTIVE"),
          assignment("open"),
        ],
      },
      [],
      undefined,
    ),
    ["task"],
  ],
  [
    "a practised skill, and a mission with the same target",
    planDay(undefined, [adding, step("mission", adding.to)], today(0, "addition")),
    ["practice ✓", "mission"],
  ],
])("plans a day with %s", (_what, plan, expected) => expect(kinds(plan)).toEqual(expected));

const mascotWords = (home: SchoolHomeState, plan: ReturnType<typeof planDay>) =>
  renderToStaticMarkup(
    createElement(MemoryRouter, null, createElement(MascotWords, { home, plan })),
  ).replace(/<[^>]*>/g, "");

it("begins with the first open step, and ends with praise", () => {
  const path = [adding, step("safe", "/app/quests?mission=safe-ai")];
  const home = { path, badges: [], level: 1, levelXp: 0, levelSize: 250 };
  const open = planDay({ assignments: [assignment("a b")] }, path, today(0, "addition"));
  expect(open).toMatchObject({ done: 1, minutesLeft: 20 });
  expect(open.start).toMatchObject({
    title: "Zadanie a b",
    subtitle: "Matematyka · termin 09.03",
    to: "/app/assignments?open=a%20b",
  });
  expect(mascotWords(undefined, open)).toBe("Chwileczkę, układam Twój plan…");
  expect(mascotWords({ failed: true }, open)).toBe("Zacznijmy od: Zadanie a b. Dasz radę!");

  const done = planDay(undefined, [adding], today(0, "addition"));
  expect(done).toMatchObject({ done: 1, minutesLeft: 0, start: { to: adding.to } });
  expect(mascotWords(home, done)).toBe("Plan na dziś zrobiony. Brawo!");
  expect(mascotWords(home, planDay(undefined, [], undefined))).toBe(
    "Wybierz krainę na mapie i odkryj coś nowego!",
  );
});

it("leads nowhere but into the application", () => {
  const [only] = planDay(undefined, [step("mission", "https://else.example/")], undefined).steps;
  expect(only?.to).toBe("/app/quests");
});

it("shows the badges that are earned or near", () => {
  const badge = (id: string, more: Partial<Badge>): Badge => ({
    id,
    title: id,
    icon: "Star",
    earned: false,
    ...more,
  });
  const shown = badgesToShow(
    [badge("main", {})],
    [
      badge("quarter", { progress: 1, target: 4 }),
      badge("earned", { earned: true }),
      badge("most", { progress: 3, target: 4 }),
      badge("no target", { progress: 2 }),
      badge("target 0", { progress: 1, target: 0 }),
      badge("not begun", { progress: 0, target: 1 }),
    ],
  );
  expect(shown.map(({ id }) => id)).toEqual(["main", "earned", "no target", "target 0"]);
});
