import { expect, it } from "vitest";
import { distinctNames } from "./distinctNames";

it("adds the class only to names that several pupils have", () => {
  const classes = [
    { id: "a", name: "5a" },
    { id: "b", name: "6b" },
  ];
  const pupils = [
    { id: "1", name: "Jan Nowak", classIds: ["last year", "a"] },
    { id: "2", name: "Ewa Sowa", classIds: ["a"] },
    { id: "3", name: "Jan Nowak", classIds: ["b"] },
    { id: "4", name: "Jan Nowak", classIds: [] },
  ];
  const names = distinctNames(pupils, classes).map(({ name }) => name);
  expect(names).toEqual(["Jan Nowak · 5a", "Ewa Sowa", "Jan Nowak · 6b", "Jan Nowak"]);
});
