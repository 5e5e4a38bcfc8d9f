import { expect, it } from "vitest";
import { groupBy } from "./groupBy";

it("keeps the list's order, both of the groups and within each group", () => {
  const [a, b, c] = [
    { day: "05", title: "a" },
    { day: "04", title: "b" },
    { day: "05", title: "c" },
  ];
  expect([...groupBy([a, b, c], (entry) => entry?.day)]).toEqual([
    ["05", [a, c]],
    ["04", [b]],
  ]);
});
