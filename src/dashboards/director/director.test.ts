/*
 * Checks the wording and the limits of the dashboard's panels, mostly with tables of cases.
 * Components and text nodes are rendered to static markup and reduced to plain text by `textOf`,
 * so no browser environment is needed. The monthly summary starts from the `calm` data, and each
 * case overrides parts of it; the other tests call the helper functions directly with small
 * inputs.
 */
import { createElement, type ReactNode } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import { rateColor } from "./charts/AttendanceGaugePanel";
import { gradeColor } from "./charts/ClassProgressChart";
import type { ClassAttentionEntry, DirectorDashboardData } from "./directorDashboard";
import { directorFormats } from "./directorFormats";
import { MonthInSentences } from "./MonthInSentences";
import { attentionRowText } from "./panels/attentionRowText";
import { percentChange } from "./panels/percentChange";
import { activityTone } from "./panels/TeacherActivityPanel";
import { teacherLastActivity } from "./panels/teacherLastActivity";

/**
 * Icons go first, together with their content; removing just their tags would leave any text
 * inside them. Then all tags go except the closing `</li>`, which stays as a border, so that an
 * expected sentence cannot match across two list items.
 */
const textOf = (node: ReactNode) =>
  renderToStaticMarkup(node).replace(/<svg.*?<\/svg>|<(?!\/li)[^>]*>/g, "");

/**
 * A single entry is enough for the month to count as having attendance data.
 */
const month = { total: 1, rate: 93.1, absent: 22, unexcused: 0, late: 0 };
/**
 * The baseline holds only part of the dashboard data, hence the cast through `unknown`. It is also
 * the first case, with no changes.
 */
const calm = {
  attendance: { month, monthChangePp: 0 },
  activity: {
    month: 1,
    monthChangePct: null,
    activeUsersMonth: 2,
    activeMonthPct: 33.3,
  },
  counts: { accounts: 6 },
  grades: { month: { avg: null } },
  report: {
    created: { materials: { month: 1 }, assignments: { month: 2 }, grades: { month: 5 } },
  },
  attention: [],
  safety: { open: 0, inProgress: 0, resolvedMonth: 0 },
} as unknown as DirectorDashboardData;

/**
 * Has just the two fields that the summary cases vary: the class and the area.
 */
const attentionEntry = (classId: string, area: string) =>
  ({ classId, area }) as ClassAttentionEntry;

// Each case has a name, its changes to `calm` and texts that must appear. In the second, the week
// has entries but the month has none, which shows that the summary goes by the month. In the
// third, four entries cover two classes, so classes are counted once; both areas occur twice, and
// the one that comes first is named. One open case and four in progress make the 5 reports that
// wait.
it.each<[string, Partial<Record<keyof DirectorDashboardData, unknown>>, string[]]>([
  [
    "a calm month",
    {},
    [
      "Frekwencja w ostatnich 30 dniach: 93,1% (0 pp wobec poprzednich 30 dni), 22 nieobecności.",
      "Społeczność szkoły wykonała 1 działanie; aktywnych było 2 z 6 kont (33,3%).",
      "Nauczyciele dodali 1 materiał, 2 zadania i 5 ocen.",
      "Żadna klasa nie spełnia teraz reguł wymagających uwagi.",
      "Brak otwartych zgłoszeń bezpieczeństwa.",
    ],
  ],
  [
    "a month without lessons",
    {
      attendance: { month: { ...month, total: 0 }, week: month, monthChangePp: null },
      safety: { open: 0, inProgress: 0, resolvedMonth: 2 },
    },
    [
      "Brak wpisów frekwencji w ostatnich 30 dniach.",
      "Brak otwartych zgłoszeń bezpieczeństwa; 2 sprawy zamknięte w 30 dniach.",
    ],
  ],
  [
    "a month with changes, an average and open problems",
    {
      attendance: { month, monthChangePp: -1.25 },
      activity: { ...calm.activity, monthChangePct: 6.2 },
      grades: { month: { avg: 4.456 } },
      attention: [
        attentionEntry("5a", "ATTENDANCE"),
        attentionEntry("5a", "ENGAGEMENT"),
        attentionEntry("7b", "ENGAGEMENT"),
        attentionEntry("7b", "ATTENDANCE"),
      ],
      safety: { open: 1, inProgress: 4, resolvedMonth: 2 },
    },
    [
      "93,1% (-1,3 pp wobec",
      "1 działanie (+6,2%); aktywnych",
      "ocen (średnia 4,46).",
      "Uwagi wymaga 2 klasy — najczęściej obszar: Frekwencja.",
      "5 zgłoszeń bezpieczeństwa czeka na decyzję.",
    ],
  ],
])("sums up %s", (_what, changes, sentences) => {
  // The spread replaces whole top-level keys. A case that changes one nested figure has to repeat
  // the rest, as the third does with `...calm.activity`.
  const text = textOf(
    createElement(MonthInSentences, { data: { ...calm, ...changes } as DirectorDashboardData }),
  );
  // Looks for fragments, so further sentences or a different order do not fail the test.
  for (const sentence of sentences) expect(text).toContain(sentence);
});

// The pairs differ in what selects the text. A null change drops the bracket with the percentage
// points. For results, an average of 2.4 is reported as such, while at 3.2 the text turns to the
// 40% of exercises solved independently.
it.each<[Pick<ClassAttentionEntry, "area" | "values">, string, string]>([
  [
    { area: "ATTENDANCE", values: { rate: 84.2, change: -6.25, absences: 1 } },
    "Frekwencja 84,2% w 7 dni (-6,3 pp), 1 nieobecność",
    "Rozmowa z wychowawcą, kontakt z rodzicami.",
  ],
  [
    { area: "ATTENDANCE", values: { rate: 84.2, change: null, absences: 94 } },
    "Frekwencja 84,2% w 7 dni, 94 nieobecności",
    "Rozmowa z wychowawcą, kontakt z rodzicami.",
  ],
  [
    { area: "ENGAGEMENT", values: { active: 7, students: 23, actions: 31, prevActions: 78 } },
    "7 z 23 uczniów aktywnych w 7 dni; 31 działań wobec 78 tydzień wcześniej",
    "Zmotywować uczniów, wsparcie wychowawcy.",
  ],
  [
    { area: "RESULTS", values: { avg: 2.4, grades: 212, independentPct: 40 } },
    "Średnia ocen 2,4 z 212 ocen (60 dni)",
    "Zajęcia wyrównawcze, analiza przyczyn.",
  ],
  [
    { area: "RESULTS", values: { avg: 3.2, grades: 212, independentPct: 40 } },
    "40% ćwiczeń rozwiązanych samodzielnie (60 dni)",
    "Powtórka z nauczycielem, ćwiczenia z podpowiedziami.",
  ],
  [
    { area: "BEHAVIOUR", values: { warnings: 3, praise: 1 } },
    "3 uwagi w ostatnich 30 dniach, 1 pochwała",
    "Rozmowa z pedagogiem, działania profilaktyczne.",
  ],
])("explains %o", (entry, description, recommendation) => {
  // The description is a React node and has to be rendered before the comparison; the
  // recommendation is compared as it is.
  const text = attentionRowText(entry as ClassAttentionEntry, directorFormats);
  expect([textOf(text.description), text.recommendation]).toEqual([description, recommendation]);
});

// With a noun for the category, the number of new entries counts: 2 grades, although there was 1
// action. `club` has no noun, so its 5 actions are shown, not the 3 entries. "constructor" exists
// on every plain object and must still be treated as an unknown category. Where a row has no
// fourth value, `module` is undefined, which `toEqual` treats like a missing key.
it.each([
  [{ daysAgo: 0, category: "grades", created: 2, count: 1 }, "Dzisiaj", "2 oceny"],
  [
    { daysAgo: 1, category: "club", created: 3, count: 5 },
    "Wczoraj",
    "5 działań",
    "Zajęcia dodatkowe",
  ],
  [
    { daysAgo: 6, category: "constructor", created: 0, count: 1 },
    "6 dni temu",
    "1 działanie",
    "Praca w systemie",
  ],
  [null, "Brak aktywności", "w ostatnich 14 dniach"],
])("describes the last activity %o", (last, heading, detail, module?: string) =>
  expect(teacherLastActivity({ last, lastSeen: null }, directorFormats)).toEqual({
    heading,
    detail,
    module,
  }),
);

// Tests the values on both sides of each limit, so that swapping `<` and `<=` would fail.
it("colours averages, attendance and activity by their limits", () => {
  expect([2.99, 3, 3.74, 3.75].map(gradeColor)).toEqual([
    "var(--chart-5)",
    "var(--chart-4)",
    "var(--chart-4)",
    "var(--chart-1)",
  ]);
  expect([90, 89.9, 80, 79.9].map(rateColor)).toEqual([
    "var(--chart-ok)",
    "var(--chart-4)",
    "var(--chart-4)",
    "var(--chart-5)",
  ]);
  expect([70, 69, 40, 39].map(activityTone)).toEqual(["mint", "orange", "orange", "pink"]);
});

// From 50 to 40 is −10 of 50, or −20%. A previous 0 would mean dividing by zero, and a missing one
// leaves nothing to compare.
it("compares with the previous number only if there was one above 0", () => {
  expect([percentChange(40, 50), percentChange(5, 0), percentChange(5, undefined)]).toEqual([
    -20,
    null,
    null,
  ]);
});
