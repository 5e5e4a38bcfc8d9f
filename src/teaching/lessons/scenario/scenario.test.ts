/*
 * Checks the way of a plan from the library to paper: adapting it to a kind of lesson, finding its
 * topic from a set of questions, and building the printable HTML. One real plan from the library
 * serves all these tests, so they also depend on its content: it has five steps, activities, a
 * worksheet and an offline text, but no unit or curriculum references.
 */
import { expect, it } from "vitest";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import { lessonPlanFor } from "../../lessonPlans/lessonPlans";
import { adaptLessonToMode, lessonPreparationModes } from "./lessonModes";
import { lessonTopicKey, topicKeyFromSetId } from "./lessonTopicKey";
import { buildLessonScenarioHtml } from "./scenarioDocument";

/**
 * The cast only satisfies the compiler. If the library had no plan for this key, the tests would
 * fail when they first read from it.
 */
const plan = lessonPlanFor("mat-ulamki") as LessonPlan;

it("does not change the plan for a lesson on a new topic", () => {
  // Compares identity, not just content: a copy with equal fields would fail.
  expect(adaptLessonToMode(plan, "INTRODUCTION")).toBe(plan);
});

it.each([
  ["PRACTICE", "Ćwiczenia", [5, 8, 20, 7, 5]],
  ["REVIEW", "Powtórka", [5, 10, 15, 10, 5]],
  ["PROJECT", "Projekt", [5, 7, 20, 8, 5]],
  ["ASSESSMENT", "Diagnoza", [5, 5, 20, 10, 5]],
] as const)("adapts the title, times and activities of a plan to %s", (mode, label, minutes) => {
  const { title, flow, ...rest } = adaptLessonToMode(plan, mode);
  expect(title).toBe(`${plan.title} · ${label}`);
  expect(flow.map((step) => step.minutes)).toEqual(minutes);
  // Guards the table itself: the times of a kind have to fill a lesson of 45 minutes.
  expect(minutes.reduce((sum, one) => sum + one, 0)).toBe(45);
  expect(flow.map(({ phase }) => phase)).toEqual(plan.flow.map(({ phase }) => phase));
  // The comparison ignores properties that are undefined, so this sets title and flow aside and
  // demands that everything else equals the original.
  expect(rest).toEqual({ ...plan, title: undefined, flow: undefined });
});

it("has a different activity for every step of every kind of lesson", () => {
  const activities = lessonPreparationModes.flatMap(({ id }) =>
    adaptLessonToMode(plan, id).flow.map(({ activity }) => activity),
  );
  // Five kinds with five steps each give 25 texts. The set drops repeats, so one activity copied
  // between kinds would make it 24.
  expect(new Set(activities).size).toBe(25);
});

// Only a hyphen followed by digits at the very end is cut off. A trailing hyphen without digits
// stays, and so do digits without a hyphen before them.
it.each([
  ["mat-ulamki-12", "mat-ulamki"],
  ["mat-ulamki", "mat-ulamki"],
  ["mat-ulamki-", "mat-ulamki-"],
  ["wcz-liczby20", "wcz-liczby20"],
])("derives the topic's key from the set id %s", (id, topic) => {
  expect(topicKeyFromSetId(id)).toBe(topic);
  expect(lessonTopicKey({ id })).toBe(topic);
  // A topic given with the set wins over the one derived from its id.
  expect(lessonTopicKey({ id, topicId: "own" })).toBe("own");
});

/**
 * Takes the captured text of each h2 and skips the whole match in front of it. The title of the
 * plan is an h1 and is not included.
 */
const headingsOf = (html: string) => [...html.matchAll(/<h2>(.*?)<\/h2>/g)].map(([, text]) => text);

it("prints all sections of a plan in order and leaves out empty ones", () => {
  const always = ["Cele lekcji", "Kryteria sukcesu", "Pomoce", "Przebieg lekcji"];
  const levels = ["Praca domowa (trzy poziomy)", "Różnicowanie"];
  const source = {
    title: "Wisła",
    author: "Autorzy",
    url: "https://example.org",
    license: "CC BY",
    licenseUrl: "https://example.org/cc",
    changes: "Skrócono.",
  };
  // Adds the optional fields that the library's plan lacks, so that every section has something to
  // print.
  const full = { ...plan, unit: "Ułamki zwykłe", ppRefs: ["IV.1", "V.1"], attributions: [source] };
  const html = buildLessonScenarioHtml(full);
  expect(headingsOf(html)).toEqual([
    ...always,
    "Propozycje aktywności",
    "Karta pracy — dodatkowe zadania",
    ...levels,
    "Źródła i licencje",
    "Bez ekranu",
  ]);
  expect(html).toContain(
    "Matematyka · klasy 4, 5, 6 · 45 min · dział: Ułamki zwykłe · scenariusz lekcji VovazEzozer",
  );
  expect(html).toContain("Podstawa programowa: IV.1, V.1");
  expect(html).toContain(
    "Wisła — Autorzy. https://example.org · CC BY: https://example.org/cc · Skrócono.",
  );

  // Empties only the three fields that the library's plan fills. Unit, references and sources are
  // already missing from it, which the checks below rely on.
  const bare = { ...plan, activities: [], worksheet: [], offline: "" };
  expect(headingsOf(buildLessonScenarioHtml(bare))).toEqual([...always, ...levels]);
  expect(buildLessonScenarioHtml(bare)).not.toMatch(/dział:|Podstawa programowa/);
});

it("escapes HTML in the title and in the other texts of a plan", () => {
  const title = 'Znaki <, & i "cudzysłów"';
  const shown = "Znaki &lt;, &amp; i &quot;cudzysłów&quot;";
  // The title is used as a material too, so that both a heading and a list item are tested for
  // escaping.
  const html = buildLessonScenarioHtml({ ...plan, title, materials: [title] });
  // In the file's title, the heading and the list of materials.
  expect(html.split(shown).length - 1).toBe(3);
  expect(html).not.toContain(title);
});

it("leaves the library's plan unchanged when adapting and printing it", () => {
  // A deep copy is needed: the plan compared with itself would be equal even after a change.
  const before = structuredClone(plan);
  for (const { id } of lessonPreparationModes) {
    buildLessonScenarioHtml(adaptLessonToMode(plan, id));
  }
  expect(plan).toEqual(before);
});
