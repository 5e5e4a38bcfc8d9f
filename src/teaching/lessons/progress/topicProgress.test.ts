/*
 * Checks the totals of planned and completed lessons, and the choice and order of the latest ones.
 * Both tests build their lessons with one helper and pass them straight to the functions, with no
 * server or screen.
 */
import { expect, it } from "vitest";
import { countProgress, latestLessons } from "./topicProgress";

/**
 * The id repeats the day and the start, so a test can read the order of lessons from their ids
 * alone. It is unique only while no two lessons in a test share both.
 */
const lesson = (topicId: string, day: string, start: string, completed = true) => ({
  id: `${day} ${start}`,
  topicId,
  title: topicId,
  day,
  start,
  mode: "REVIEW",
  completed,
});

it("counts every completed lesson, but each topic only once", () => {
  const items = [
    lesson("a", "2026-10-05", "08:00"),
    lesson("a", "2026-10-06", "08:00"),
    lesson("b", "2026-10-07", "08:00"),
    lesson("c", "2026-10-08", "08:00", false),
  ];
  // Topic “a” was completed twice and “b” once: three lessons but two topics. Topic “c” is only
  // planned, so it adds to neither number.
  expect(countProgress(items)).toEqual({ planned: 1, completed: 3, topics: 2 });
});

it("returns the twelve latest lessons in the order of their dates", () => {
  // Makes two lessons a day, from 20 October back to 11 October, the later lesson first. The input
  // is thus in reverse order, and the test fails if the function does not sort.
  const items = Array.from({ length: 20 }, (_, index) =>
    lesson(
      "a",
      `2026-10-${String(20 - Math.floor(index / 2)).padStart(2, "0")}`,
      index % 2 ? "08:00" : "12:45",
    ),
  );
  const shown = latestLessons(items).map(({ id }) => id);
  expect(shown).toHaveLength(12);
  // Twelve lessons at two a day cover six days, 15 to 20 October. On each day 08:00 has to come
  // before 12:45.
  expect(shown.slice(0, 3)).toEqual(["2026-10-15 08:00", "2026-10-15 12:45", "2026-10-16 08:00"]);
  expect(shown.at(-1)).toBe("2026-10-20 12:45");
});
