import { expect, it } from "vitest";
import { withDefaults } from "./withDefaults";

interface Answer {
  title: string;
  share: number | null;
  week: { days: { day: string; minutes: number; note?: string }[] };
  kind?: "task" | "test";
}

const outline: Answer = { title: "", share: null, week: { days: [{ day: "", minutes: 0 }] } };
const nothing = { title: "", share: null, week: { days: [] } };

it.each([
  ["no object", "<h1>Error</h1>", nothing],
  ["an empty one", {}, nothing],
  ["nulls", { title: null, share: null, week: null }, nothing],
  ["a list of something else", { week: { days: [null, "x", 3] } }, nothing],
  [
    "half an entry, and more than was asked for",
    { share: 0, kind: "test", week: { days: [{ minutes: 5, note: "po południu" }] } },
    {
      ...{ title: "", share: 0, kind: "test" },
      week: { days: [{ day: "", minutes: 5, note: "po południu" }] },
    },
  ],
])("makes an answer whole that is %s", (_what, answer, whole) =>
  expect(withDefaults<Answer>(outline, answer as Answer)).toEqual(whole),
);

it("keeps the gaps of a list in which anything may stand", () =>
  expect(withDefaults<(number | null)[]>([null], [50, null, 0])).toEqual([50, null, 0]));
