import type { ZodType, z } from "zod";
import type { ApiIssue } from "../../src/core/api/apiError";
import { Refusal } from "./refusal";

type RawIssue = Parameters<z.core.$ZodErrorMap>[0];

/** Checks data from outside. The paths of its issues begin with `under`. */
export function checkData<Data>(rules: ZodType<Data>, value: unknown, under = ""): Data {
  const result = rules.safeParse(value, { error: issueText });
  if (result.success) return result.data;
  const { issues } = result.error;
  // Forms show this sentence only if they have no field to mark, so it must be clear without one.
  const customMessage = issues.find(({ code }) => code === "custom")?.message;
  const sentence =
    customMessage ?? "Nie wszystkie dane są prawidłowe. Popraw je i spróbuj ponownie.";
  const found = issues.flatMap((issue) => readIssues(issue, under));
  throw new Refusal(400, sentence, "INVALID_DATA", found);
}

function readIssues(issue: z.core.$ZodIssue, under: string): ApiIssue[] {
  const at = (key?: string) =>
    [under, ...issue.path, key].filter((part) => part !== undefined && part !== "").join(".");
  // Mark the unknown key itself, not the object that contains it.
  if (issue.code === "unrecognized_keys") {
    return issue.keys.map((key) => ({ path: at(key), message: issue.message }));
  }
  return [{ path: at(), message: issue.message }];
}

function issueText(issue: RawIssue): string {
  if (issue.code === "too_small") return tooSmall(issue);
  if (issue.code === "too_big") return tooBig(issue);
  if (issue.code === "invalid_value") return "Wybierz jedną z podanych wartości.";
  if (issue.code === "unrecognized_keys") return "Tego pola nie można zapisać.";
  if (issue.code === "invalid_type") return invalidType(issue);
  return "Nieprawidłowa wartość.";
}

function invalidType(issue: RawIssue & { code: "invalid_type" }): string {
  if (issue.input === undefined || issue.input === null) return "Uzupełnij to pole.";
  if (issue.expected === "int") return "Podaj liczbę całkowitą.";
  return issue.expected === "number" ? "Podaj liczbę." : "Nieprawidłowa wartość.";
}

function tooSmall({ origin, minimum }: RawIssue & { code: "too_small" }): string {
  if (origin === "string") {
    return minimum === 1 ? "Uzupełnij to pole." : `Najmniejsza liczba znaków to ${minimum}.`;
  }
  return origin === "array"
    ? `Liczba pozycji musi wynosić co najmniej ${minimum}.`
    : `Podaj liczbę nie mniejszą niż ${minimum}.`;
}

function tooBig({ origin, maximum }: RawIssue & { code: "too_big" }): string {
  if (origin === "string") return `Tekst może mieć najwyżej ${maximum} znaków.`;
  return origin === "array"
    ? `Liczba pozycji może wynosić najwyżej ${maximum}.`
    : `Podaj liczbę nie większą niż ${maximum}.`;
}
