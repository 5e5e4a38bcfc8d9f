import { expect, it } from "vitest";
import type { Bootstrap } from "../../core/school/bootstrap";
import { joinResults, type SearchItem, searchSchool } from "./searchItem";

const pupil = (name: string) => ({ id: name, name, classIds: ["4b"] });
const school = {
  user: { role: "DIRECTOR" },
  permissions: ["attendance"],
  entitlements: { isOwner: false },
  classes: [{ id: "4b", name: "4b" }],
  students: ["Łucja Kowalska", "Lena Kowalska", "Anna Nowak"].map(pupil),
} as Bootstrap;
const english = new Map([
  ["Frekwencja", "Attendance"],
  ["Wiadomości", "Messages"],
  ["Klasa 4b", "Class 4b"],
]);
const titles = (items: readonly SearchItem[]) => items.map(({ title }) => title).join(", ");

it.each([
  ["the best first", "frekwencja", "Frekwencja"],
  ["a slip of the finger", "Kowlaska", "Lena Kowalska, Łucja Kowalska"],
  ["a class", "klasa 4b", "Klasa 4b"],
  ["a class by the words that its reader sees", "class 4b", "Klasa 4b"],
  ["a feature by the words that its reader sees", "messages", "Wiadomości"],
])("finds %s: %s", (_what, query, found) => {
  const find = searchSchool(school, (polish) => english.get(polish) ?? polish);
  expect(titles(find(query))).toBe(found);
});

it("offers the features for no question, and all there is for one without a letter", () => {
  const find = searchSchool(school, (polish) => polish);
  const features = find("").map(({ title }) => title);
  expect(features).toContain("Połączenia i klucze AI");
  expect(features).not.toContain("Klasa 4b");
  const people = ["Anna Nowak", "Klasa 4b", "Lena Kowalska", "Łucja Kowalska"];
  expect(new Set(find("!!").map(({ title }) => title))).toEqual(new Set([...features, ...people]));
});

it("puts records where their score and title say", () => {
  const found = searchSchool(school, (polish) => polish)("kowalska");
  const record = (title: string, score: number) => ({ ...found[0], title, score }) as SearchItem;
  const records = [record("List", 90), record("Kowalska", 120), record("Nic", 0)];
  expect(titles(joinResults(found, records))).toBe("Kowalska, Lena Kowalska, List, Łucja Kowalska");
});
