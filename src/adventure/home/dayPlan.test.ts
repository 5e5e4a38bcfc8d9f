import { createElement, type ReactElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { MemoryRouter } from "react-router";
import { expect, it } from "vitest";
import type { SchoolOverview } from "../../dashboards/start/schoolOverview";
import type { Badge } from "../badges/badge";
import { badgesToShow } from "./badgesToShow";
import { type DayPlan, planDay } from "./dayPlan";
import { MascotMessage } from "./MascotMessage";
import type { SuggestedStep } from "./schoolHome";
import { TodayCard } from "./TodayCard";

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

const step = (kind: SuggestedStep["kind"], to: string): SuggestedStep => ({
  kind,
  title: to,
  subtitle: "",
  minutes: 5,
  to,
});

const adding = step("practice", "/app/practice?skill=addition");
/** What the pupil has done today: a number of missions, and the practised skills. */
const doneToday = (missions: number, ...skills: string[]) => ({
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
  ["nothing loaded yet", planDay(undefined, [], undefined), []],
  [
    "more steps than fit",
    planDay(
      { assignments: ["a", "b", "c"].map((id) => assignment(id)) },
      [adding, adding],
      doneToday(2),
    ),
    ["done ✓", "done ✓", "task", "task", "practice"],
  ],
  [
    "only assignments that can still be handed in",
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
    "a practised skill, and a mission with the same link",
    planDay(undefined, [adding, step("mission", adding.to)], doneToday(0, "addition")),
    ["practice ✓", "mission"],
  ],
  [
    "an open test and one handed in today",
    planDay(
      undefined,
      [step("exam", "/app/exams?open=a"), { ...step("exam", "/app/exams?open=b"), done: true }],
      undefined,
    ),
    ["exam", "exam ✓"],
  ],
])("plans a day with %s", (_what, plan, expected) => expect(kinds(plan)).toEqual(expected));

const textOf = (element: ReactElement) =>
  renderToStaticMarkup(createElement(MemoryRouter, null, element)).replace(/<[^>]*>/g, "");
const mascotWords = (plan: DayPlan | undefined) => textOf(createElement(MascotMessage, { plan }));

it.each([
  ["that is still loading", undefined, false, "Zaraz zobaczysz plan dnia"],
  ["that failed to load", planDay(undefined, [], undefined), true, "Nie widać jeszcze planu"],
  ["without steps", planDay(undefined, [], undefined), false, "Na dziś wszystko gotowe"],
  [
    "that loaded only in part",
    planDay(undefined, [adding], undefined),
    true,
    "Dzisiaj masz 1 misję",
  ],
])("has a headline for a plan %s", (_what, plan, failed, words) =>
  expect(textOf(createElement(TodayCard, { plan, failed }))).toContain(words),
);

it("suggests the first open step, and praises the pupil once all are done", () => {
  const path = [adding, step("safe", "/app/quests?mission=safe-ai")];
  const open = planDay({ assignments: [assignment("a b")] }, path, doneToday(0, "addition"));
  expect(open).toMatchObject({ done: 1, minutesLeft: 20 });
  expect(open.start).toMatchObject({
    title: "Zadanie a b",
    subtitle: "Matematyka · termin 09.03",
    to: "/app/assignments?open=a%20b",
  });
  expect(mascotWords(undefined)).toBe("Chwileczkę, układam Twój plan…");
  expect(mascotWords(open)).toBe("Zacznijmy od: Zadanie a b. Dasz radę!");

  const done = planDay(undefined, [adding], doneToday(0, "addition"));
  expect(done).toMatchObject({ done: 1, minutesLeft: 0, start: { to: adding.to } });
  expect(mascotWords(done)).toBe("Plan na dziś zrobiony. Brawo!");
  expect(mascotWords(planDay(undefined, [], undefined))).toBe(
    "Wybierz krainę na mapie i odkryj coś nowego!",
  );
});

it("replaces a link to another site with the missions' address", () => {
  const [only] = planDay(undefined, [step("mission", "https://else.example/")], undefined).steps;
  expect(only?.to).toBe("/app/quests");
});

it("shows the main badges, the earned ones and the two with the most progress", () => {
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
      badge("1 of 4", { progress: 1, target: 4 }),
      badge("earned", { earned: true }),
      badge("3 of 4", { progress: 3, target: 4 }),
      badge("no target", { progress: 2 }),
      badge("target 0", { progress: 1, target: 0 }),
      badge("not begun", { progress: 0, target: 1 }),
    ],
  );
  // Progress without a target is not divided by one, so 1 is more than 3 of 4.
  expect(shown.map(({ id }) => id)).toEqual(["main", "earned", "no target", "target 0"]);
});
