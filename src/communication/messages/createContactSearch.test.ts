import { expect, it } from "vitest";
import { createContactSearch } from "./createContactSearch";
import type { Contact } from "./directMessages";

const contacts: Contact[] = [
  { id: "1", name: "Hanna Nowik", role: "TEACHER" },
  { id: "2", name: "Łucja Żuk", role: "PARENT", children: ["Antoni Skowronek", "Anna Żuk"] },
  { id: "3", name: "Marek Nowak", role: "PARENT", children: ["Ola Nowak"] },
  { id: "4", name: "Antoni Skowronek", role: "STUDENT" },
  { id: "5", name: "Марта Шевченко", role: "PARENT" },
];
const search = createContactSearch(contacts, (polish) => (polish === "Rodzic" ? "Parent" : polish));

it.each([
  ["everyone for an empty search", "", "12345"],
  ["a name without Polish letters, in any order", "zuk lucja", "2"],
  ["a child's parent before the child", "Antoni Skowronek", "24"],
  ["a misspelt name", "skowrnoek", "24"],
  ["a whole name before a part of one", "anna", "21"],
  ["the start of a name before the middle of one", "ann", "21"],
  ["an exact name before a similar one", "nowak", "31"],
  ["a role in the user's language", "parent", "235"],
  ["a role in Polish", "rodzic nowak", "3"],
  ["a name in another alphabet", "марта", "5"],
  ["nobody for an unknown name", "kowalska", ""],
])("finds %s", (_whom, query, ids) =>
  expect(
    search(query)
      .map(({ id }) => id)
      .join(""),
  ).toBe(ids),
);

it.each([
  ["one whose words belong to two people", "Anna Nowak", "21"],
  ["one whose role starts with the typed letters", "Anna Ro", "312"],
])("finds a name before %s", (_other, query, ids) => {
  const parents: Contact[] = [
    { id: "1", name: "Anna Lis", role: "PARENT", children: ["Jan Nowak"] },
    { id: "2", name: "Anna Nowak", role: "PARENT" },
    { id: "3", name: "Anna Rosa", role: "PARENT" },
  ];
  const found = createContactSearch(parents, String)(query);
  expect(found.map(({ id }) => id).join("")).toBe(ids);
});
