import { expect, it } from "vitest";
import type { FormReader } from "../../core/forms/formReader";
import { filterBank, readQuestion } from "./bankRules";
import type { BankEntry } from "./bankTypes";

const entry = (id: string, change: Partial<BankEntry["data"]>): BankEntry => ({
  id,
  classId: "",
  studentId: "",
  ownerId: "",
  status: "ACTIVE",
  version: 1,
  createdAt: "",
  data: {
    prompt: "Pytanie",
    subject: "Matematyka",
    topic: "Dział",
    level: "Standard",
    type: "Otwarte",
    options: [],
    correct: null,
    solution: "",
    points: 1,
    tags: "",
    ...change,
  },
});

const entries = [
  entry("1", { prompt: "ŁÓDŹ płynie", subject: "Fizyka" }),
  entry("2", { topic: "Ułamki" }),
  entry("3", { tags: "kuchnia, łódź" }),
];

it.each([
  ["all questions if no filter is set", "", "", "123"],
  ["a text in any case, in the question or the tags", "łódź", "", "13"],
  ["a text in the topic", "UŁAM", "", "2"],
  ["a text with a space at its end, as phones add one", "łódź ", "", "13"],
  ["only questions that match both text and subject", "łódź", "Matematyka", "3"],
  ["no question if none matches both", "łódź", "Historia", ""],
])("finds %s", (_what, q, subject, ids) =>
  expect(
    filterBank(entries, { q, subject })
      .map(({ id }) => id)
      .join(""),
  ).toBe(ids),
);

const formOf = (fields: Record<string, string>): FormReader => ({
  text: (name) => fields[name] ?? "",
  number: (name) => Number(fields[name] ?? Number.NaN),
  checked: () => false,
  file: () => undefined,
});

it.each([
  [
    "a multiple-choice question and skips blank options",
    "Wybór",
    [" 1/2 ", "", "  ", "3/4"],
    ["1/2", "3/4"],
    1,
  ],
  ["an open question and ignores the options", "Otwarte", ["1/2", "3/4"], [], null],
])("reads %s", (_what, type, lines, options, correct) => {
  const form = formOf({ type, options: lines.join("\n"), correct: "2", prompt: " Ile? " });
  expect(readQuestion(form)).toMatchObject({ type, options, correct, prompt: " Ile? " });
});
