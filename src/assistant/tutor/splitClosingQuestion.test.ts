import { expect, it } from "vitest";
import { splitClosingQuestion } from "./splitClosingQuestion";

it.each([
  ["Dobrze. Ile części Ci wyszło?", "Dobrze.", "Ile części Ci wyszło?"],
  ["Co już wiesz?", "", "Co już wiesz?"],
  ["Zapytaj: co dalej? Potem zapisz.", "Zapytaj: co dalej? Potem zapisz.", ""],
  ["Pomyśl: ile to jest?", "Pomyśl:", "ile to jest?"],
  ["Dobrze. Znasz inny, np. trapez?", "Dobrze.", "Znasz inny, np. trapez?"],
  ["Najpierw:\n1. Ile ma boków?", "Najpierw:", "1. Ile ma boków?"],
  ["Podziel. Ile to jest 12 : 3?", "Podziel.", "Ile to jest 12 : 3?"],
  ["Dobrze. Ile to jest? 😊", "Dobrze. Ile to jest? 😊", ""],
  ["Trzy kroki.\n\nKtórego nie masz?\n", "Trzy kroki.", "Którego nie masz?"],
])("finds the closing question in %j", (text, statement, question) =>
  expect(splitClosingQuestion(text)).toEqual({ statement, question }),
);
