import { describe, expect, it } from "vitest";
import { dashboardNotificationLink } from "../../communication/notifications/notificationLink";
import { registerAppScreens } from "../../core/addresses";
import type { SchoolClass } from "../../core/school/bootstrap";
import { classDisplayName } from "./classDisplayName";
import { chartClassOf, classesByNeed, leastActive, progressWeekLabels } from "./classProgress";
import { lessonDraft } from "./lessonDraft";
import { lessonStates } from "./lessonStates";
import { lessonLook } from "./lessonSubjects";
import { notificationLinkIcon } from "./notificationLinkIcon";
import type { ClassProgress, TeacherClass, TeacherLesson } from "./teacherDashboard";
import { hourWithoutZero, relativeStampLabel } from "./timeLabels";

globalThis.document ??= { documentElement: {} } as Document;
registerAppScreens(["messages", "planner"]);

describe("the day's lessons", () => {
  const lesson = (id: string, start: string, end: string, cancelled = false) =>
    ({ id, start, end, cancelled }) as TeacherLesson;
  const day = "2026-12-10";
  const lessons = [
    lesson("first", "08:00", "08:45"),
    lesson("off", "08:55", "09:40", true),
    lesson("second", "10:20", "11:05"),
    lesson("third", "11:10", "11:55"),
  ];
  const statesAt = (clock: string, plan = { day, isToday: true, lessons }, today = day) =>
    lessonStates(plan, today, clock).map(({ isCurrent, isNext, isPast, startsIn }) =>
      isCurrent ? "now" : isNext ? `next${startsIn ?? ""}` : isPast ? "past" : "",
    );

  it.each([
    ["count down from 90 minutes", "08:50", ["past", "", "next90", ""]],
    ["don't count down from 91 minutes", "08:49", ["past", "", "next", ""]],
    ["have a current one from its start", "10:20", ["past", "", "now", ""]],
    ["have no next one until the current one ends", "11:04", ["past", "", "now", ""]],
    ["have a next one when the current one ends", "11:05", ["past", "", "past", "next5"]],
    ["are over in the afternoon", "15:00", ["past", "", "past", "past"]],
    ["are never current if cancelled", "09:00", ["past", "", "next80", ""]],
  ])("%s", (_what, clock, states) => expect(statesAt(clock)).toEqual(states));

  it("have a next one without a countdown on a later day", () => {
    const cancelledFirst = [lesson("off", "08:00", "08:45", true), ...lessons];
    const plan = { day: "2026-12-11", isToday: false, lessons: cancelledFirst };
    expect(statesAt("10:30", plan)).toEqual(["", "next", "", "", ""]);
    // If the page stays open overnight, it must not show yesterday's lessons as today's.
    expect(statesAt("08:10", undefined, "2026-12-11")).toEqual(["past", "", "past", "past"]);
  });
});

it.each([
  ["2026-01-05 23:30", "2026-01-06", "Dzisiaj, 00:30", "00:30"],
  ["2026-01-05T23:30:00Z", "2026-01-07", "Wczoraj, 00:30", "Wczoraj"],
  ["2026-01-05 12:00", "2026-02-07", "5 stycznia", "5 sty"],
  ["2025-12-31 12:00", "2026-01-07", "31 grudnia 2025", "31 gru 2025"],
  ["soon", "2026-01-07", "—", "—"],
])("shows %s on %s as %s, or short as %s", (stamp, today, long, short) => {
  expect(relativeStampLabel(stamp, today)).toBe(long);
  expect(relativeStampLabel(stamp, today, "short")).toBe(short);
});

it("has labels for classes and hours, and an icon for each subject", () => {
  expect(["4b", "1abcd", "1abcde", "Orły"].map(classDisplayName)).toEqual([
    "Klasa 4b",
    "Klasa 1abcd",
    "1abcde",
    "Orły",
  ]);
  expect(["08:05", "10:05", "00:05"].map(hourWithoutZero)).toEqual(["8:05", "10:05", "0:05"]);
  expect(lessonLook("Fizyka", 7)).toEqual({ icon: "FlaskConical", tone: "orange" });
  expect(lessonLook("constructor", 0)).toEqual({ icon: "BookOpen", tone: "blue" });
});

describe("the class of a request to the AI", () => {
  const classes = [
    { id: "a", name: "4a", grade: 4 },
    { id: "b", name: "4B", grade: 4 },
    { id: "c", name: "7b", grade: 7 },
    { id: "d", name: "7 (sport)", grade: 7 },
  ] as SchoolClass[];
  const known = { classes, ownClassIds: ["b", "d"], defaultClass: "5A" };

  it.each([
    ["is the one named in the text", "klasa 4b, ułamki", "4b"],
    ["may be written without a space", "klasa4b ułamki", "4b"],
    ["is the named one, even after a level", "klasa 4, czyli 7b", "7b"],
    ["is not found inside other words", "14b i 4bc", "5a"],
    ["may have special characters", "7 (sport): biegi", "7 (sport)"],
    ["is the teacher's own if only a level is named", "klasy 7: dodawanie", "7 (sport)"],
    ["is found after any form of the word for class", "w klasie 4 ułamki", "4b"],
    ["is not found by the beginning of a longer number", "klasa 41 i klasa 4x", "5a"],
    ["is the default for an empty text", "  ", "5a"],
  ])("%s", (_what, text, className) =>
    expect(lessonDraft("Quiz", text, known)).toEqual({
      type: "Quiz",
      chapter: text.trim(),
      className,
    }),
  );
  it("is empty without a default", () =>
    expect(lessonDraft("Quiz", "", { classes, ownClassIds: [] }).className).toBe(""));
});

it.each([
  ["/app", "/app", "Bell"],
  ["/app/messages?thread=5", "/app/messages?thread=5", "MessagesSquare"],
  ["/app/planner#today", "/app/planner#today", "Repeat2"],
  ["/application", "/app/notifications", "Bell"],
  ["/app/tickets", "/app/notifications", "LifeBuoy"],
  ["/app?x=1", "/app/notifications", "Bell"],
  ["/logowanie", "/app/notifications", "Bell"],
  ["https://example.com/messages", "/app/notifications", "MessagesSquare"],
  [undefined, "/app/notifications", "Bell"],
])("a notification with the link %s leads to %s", (link, target, icon) => {
  expect(dashboardNotificationLink(link)).toBe(target);
  expect(notificationLinkIcon(link).icon).toBe(icon);
});

describe("classes", () => {
  const entry = (id: string, students: number, activityPct: number | null, help?: number) =>
    ({
      id,
      students,
      activityPct,
      pulse: help === undefined ? undefined : { help },
    }) as TeacherClass;
  const ids = (classes: readonly TeacherClass[]) => classes.map(({ id }) => id).join("");

  it("are sorted by the number of pupils who need help, then by size, and limited to four", () => {
    const classes = [
      entry("a", 20, 50, 1),
      entry("b", 25, 50, 1),
      entry("c", 20, 50, 4),
      entry("d", 0, null, 9),
      entry("e", 20, 50),
      entry("f", 20, 50, 1),
      entry("g", 20, 50, 0),
    ];
    expect(ids(classesByNeed(classes))).toBe("cbaf");
  });

  it("have a least active one only if there are several", () => {
    const [inactive, unknown] = [entry("a", 20, 0), entry("b", 20, null)];
    expect(leastActive([entry("c", 0, null), inactive, unknown])).toBe(inactive);
    expect(leastActive([inactive])).toBeUndefined();
    expect(leastActive([entry("c", 0, null), entry("d", 0, null)])).toBeUndefined();
  });

  it("appear on the chart: the first preferred one that exists, or else the first", () => {
    const [a, b] = [{ id: "a" }, { id: "b" }] as [ClassProgress, ClassProgress];
    expect(chartClassOf([a, b], "b", "a")).toBe(b);
    expect(chartClassOf([a, b], "gone", "b")).toBe(b);
    expect(chartClassOf([a, b], "", undefined)).toBe(a);
    expect(chartClassOf([], "a")).toBeUndefined();
  });

  it("have a label for each week on the chart", () => {
    const weeks = [
      { start: "2026-10-27", end: "2026-11-02" },
      { start: "2026-11-03", end: "2026-11-09" },
    ];
    expect(progressWeekLabels(weeks)).toEqual(["27.10–2.11", "Ten tydzień"]);
  });
});
