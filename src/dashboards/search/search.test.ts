import { expect, it } from "vitest";
import type { Bootstrap } from "../../core/school/bootstrap";
import { joinResults, type SearchItem, searchSchool } from "./searchItem";

const pupil = (name: string) => ({ id: name, name, classIds: ["4b"] });
const school = {
  user: { role: "DIRECTOR" },
  school: { settings: {} },
  permissions: ["attendance"],
  entitlements: { isOwner: false },
  classes: [{ id: "4b", name: "4b" }],
  students: [
    ...["Łucja Kowalska", "Lena Kowalska", "Anna Nowak", "Jan Sowa"].map(pupil),
    { id: "other", name: "Jan Sowa", classIds: [] },
  ],
} as Bootstrap;
const english = new Map([
  ["Frekwencja", "Attendance"],
  ["Wiadomości", "Messages"],
  ["Klasa 4b", "Class 4b"],
]);
const titles = (items: readonly SearchItem[]) => items.map(({ title }) => title).join(", ");

it.each([
  ["a feature", "frekwencja", "Frekwencja"],
  ["names despite a typing error", "Kowlaska", "Lena Kowalska, Łucja Kowalska"],
  ["namesakes with their class", "jan sowa", "Jan Sowa, Jan Sowa · 4b"],
  ["a class", "klasa 4b", "Klasa 4b"],
  ["a class by its English name", "class 4b", "Klasa 4b"],
  ["a feature by its English name", "messages", "Wiadomości"],
])("finds %s: %s", (_what, query, found) => {
  const find = searchSchool(school, (polish) => english.get(polish) ?? polish);
  expect(titles(find(query))).toBe(found);
});

it("finds only features for an empty query, and everything for a query without letters", () => {
  const find = searchSchool(school, (polish) => polish);
  const features = find("").map(({ title }) => title);
  expect(features).toContain("Połączenia i klucze AI");
  expect(features).not.toContain("Klasa 4b");
  const names = ["Anna Nowak", "Jan Sowa", "Jan Sowa · 4b", "Lena Kowalska", "Łucja Kowalska"];
  const people = ["Klasa 4b", ...names];
  expect(new Set(find("!!").map(({ title }) => title))).toEqual(new Set([...features, ...people]));
});

it("sorts records among the other results by score, then by title", () => {
  const found = searchSchool(school, (polish) => polish)("kowalska");
  const record = (title: string, score: number) => ({ ...found[0], title, score }) as SearchItem;
  const records = [record("List", 90), record("Kowalska", 120), record("Nic", 0)];
  expect(titles(joinResults(found, records))).toBe("Kowalska, Lena Kowalska, List, Łucja Kowalska");
});
