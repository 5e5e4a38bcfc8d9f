import { expect, it } from "vitest";
import { withDefaults } from "./withDefaults";

interface Figures {
  title: string;
  share: number | null;
  week: { days: { day: string; minutes: number; note?: string }[] };
  kind?: "task" | "test";
}

const outline: Figures = { title: "", share: null, week: { days: [{ day: "", minutes: 0 }] } };
const nothing = { title: "", share: null, week: { days: [] } };

it.each([
  ["a text instead of an object", "<h1>Error</h1>", nothing],
  ["an empty object", {}, nothing],
  ["nulls", { title: null, share: null, week: null }, nothing],
  ["list entries of the wrong type", { week: { days: [null, "x", 3] } }, nothing],
  [
    "missing and additional keys",
    { share: 0, kind: "test", week: { days: [{ minutes: 5, note: "po południu" }] } },
    {
      title: "",
      share: 0,
      kind: "test",
      week: { days: [{ day: "", minutes: 5, note: "po południu" }] },
    },
  ],
])("adds defaults to a response with %s", (_what, response, complete) =>
  expect(withDefaults<Figures>(outline, response as Figures)).toEqual(complete),
);

it("keeps null in a list whose outline accepts any value", () =>
  expect(withDefaults<(number | null)[]>([null], [50, null, 0])).toEqual([50, null, 0]));
