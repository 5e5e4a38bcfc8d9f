/*
 * Pins down the rules that sort lands and missions for a pupil, choose where to continue and award
 * badges, together with the percentage and the trail path that the map draws. Small builders
 * create missions, progress, an overview and badges with just the fields that a case needs. The
 * results are then reduced to ids, names or counts, so an expected value is a short string or
 * list. The land order and the path strings depend on the real map data, so they change with it.
 */
import { expect, it } from "vitest";
import type { Badge } from "../badges/badge";
import type { LearningOverview, MissionProgress, MissionSummary } from "./learning";
import { landProgressPercent } from "./map/questLands";
import { questTrailPath, tallQuestMapLayout, wideQuestMapLayout } from "./map/questMapLayout";
import {
  badgeTitles,
  currentLand,
  fallbackQuestBadges,
  orderLands,
  orderMissions,
} from "./questRules";

/**
 * The cast hides the fields that are left out, so a rule that starts to read another field gets
 * undefined here without a type error.
 */
const mission = (id: string, grades?: number[], world = "Las Liczb") =>
  ({ id, grades, world }) as MissionSummary;
const finished = (...ids: string[]): MissionProgress[] =>
  ids.map((missionId) => ({ missionId, completed: true, step: 3 }));

/**
 * Joins the ids in their order, so one string checks both the selection and the sorting.
 */
const ids = (missions: readonly { id: string }[]) => missions.map(({ id }) => id).join(" ");

// Each inner list holds the classes of one mission, and its index becomes the mission's id. In the
// first row, a pupil of class 4 is 0 away from [2, 3, 4], 1 from [5, 6], 2 from [1, 2] and 3 from
// [7, 8], which gives closest "0" and others "1 2 3".
it.each<[string, (number[] | undefined)[], number | undefined, string, string, number]>([
  [
    "the missions for the pupil's class first",
    [
      [2, 3, 4],
      [5, 6],
      [1, 2],
      [7, 8],
    ],
    4,
    "0",
    "1 2 3",
    0,
  ],
  ["the closest class first if none fits", [[5, 6], [1, 2], [8]], 4, "0", "1 2", 1],
  ["all missions that are equally close", [[3], [5, 6]], 4, "0 1", "", 1],
  ["missions without a class to every pupil", [[7], undefined, []], 4, "1 2", "0", 0],
  [
    "all missions in the server's order if the pupil has no class",
    [[7], [1], [3]],
    undefined,
    "0 1 2",
    "",
    0,
  ],
  ["nothing", [], 4, "", "", 0],
])("offers %s", (_what, grades, grade, closest, others, distance) => {
  const missions = grades.map((own, index) => mission(String(index), own));
  const order = orderMissions(missions, [], grade);
  expect([ids(order.closest), ids(order.others), order.distance]).toEqual([
    closest,
    others,
    distance,
  ]);
});

it.each([
  ["the first of the closest missions", finished(), "near-1"],
  ["a more distant one, once the closest are done", finished("near-1", "near-2"), "far"],
  ["no mission once all are done", finished("near-1", "near-2", "far"), undefined],
])("continues with %s", (_what, progress, next) => {
  // The distant mission comes first in the input, 4 classes away, so taking the first unfinished
  // one without sorting would fail.
  const missions = [mission("far", [8]), mission("near-1", [4]), mission("near-2", [4])];
  expect(orderMissions(missions, progress, 4).next?.id).toBe(next);
});

const overview = (
  worlds: string[],
  missions: MissionSummary[],
  progress: MissionProgress[] = [],
): LearningOverview => ({
  xp: 0,
  worlds: worlds.map((name) => ({ name, description: "", icon: "" })),
  missions,
  progress,
});

// "Wyspa Muzyki" is not on the map, so its index is -1 and it sorts before the others. The
// finished id "gone" belongs to no mission and must not be counted.
it("sorts the lands like the trail, unknown ones first, and counts their finished missions", () => {
  const lands = orderLands(
    overview(
      ["Strefa AI", "Las Liczb", "Wyspa Muzyki"],
      [mission("a"), mission("b"), mission("c", [], "Wyspa Muzyki")],
      finished("a", "c", "gone"),
    ),
  );
  expect(lands.map(({ name, total, done }) => [name, total, done])).toEqual([
    ["Wyspa Muzyki", 1, 1],
    ["Las Liczb", 2, 1],
    ["Strefa AI", 0, 0],
  ]);
  // "Wyspa Muzyki" is complete with 1 of 1, so the first unfinished land wins. With that land
  // alone, the fallback returns it although it is complete; a land without missions is never
  // returned.
  expect(currentLand(lands)?.name).toBe("Las Liczb");
  expect(currentLand(lands.slice(0, 1))?.name).toBe("Wyspa Muzyki");
  expect(currentLand(lands.slice(2))).toBeUndefined();
});

// 1 of 8 is 12.5 percent and is shown as 13. A land with 0 missions must give 0, not the NaN of 0
// / 0.
it.each([
  [1, 8, 13],
  [0, 5, 0],
  [5, 5, 100],
  [0, 0, 0],
])("shows %i of %i as %i%%", (done, total, percent) => {
  expect(landProgressPercent({ name: "", done, total })).toBe(percent);
});

it("leads the trail through all lands", () => {
  expect(questTrailPath(wideQuestMapLayout.anchors, false)).toBe(
    "M170 220 C290 220 290 455 410 455 C525 455 525 215 640 215 C755 215 755 455 870 455 C965 455 965 220 1060 220",
  );
  expect(questTrailPath(tallQuestMapLayout.anchors, true)).toBe(
    "M180 215 C180 320 420 320 420 425 C420 530 180 530 180 635 C180 740 420 740 420 845 C420 950 180 950 180 1055",
  );
});

const badge = (id: string, more: Partial<Badge> = {}): Badge => ({
  id,
  title: id,
  icon: "Star",
  earned: false,
  ...more,
});

// Mission "y" counts towards both "a" and "b"; the later entry replaces the earlier one in the
// map. Badge "c" has no missions and adds nothing.
it("finds the last badge that each mission counts towards", () => {
  const badges = [
    badge("a", { missions: ["x", "y"] }),
    badge("b", { missions: ["y"] }),
    badge("c"),
  ];
  expect([...badgeTitles(badges)]).toEqual([
    ["x", "a"],
    ["y", "b"],
  ]);
});

// Fallback badges use their title as id, so the expected strings are titles. Four missions with
// the prefix "safe-" earn "CyberStrażnik" but not "Wytrwały", which needs six finished missions of
// any kind.
it.each([
  [finished(), 0, ""],
  [finished("safe-a"), 1, "Pierwszy krok"],
  [finished("safe-a", "safe-b", "safe-c", "safe-d"), 1, "Pierwszy krok CyberStrażnik"],
  [finished("a", "b", "c", "d", "e", "f"), 3, "Pierwszy krok Odkrywca Wytrwały"],
])("marks the fallback badges as earned", (progress, discoveredLands, earned) => {
  expect(ids(fallbackQuestBadges(progress, discoveredLands).filter((badge) => badge.earned))).toBe(
    earned,
  );
});
