import { globSync, readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { translator } from "./http/translate";

const toEnglish = translator("en");

/** The sentences with which the source refuses something or answers in words. */
function sentencesOf(source: string): string[] {
  const calls =
    source.match(/(Refusal(\.\w+)?|refuse|say)\([^;]*?\)(?=[;\n])|error: "[^"]+"/g) ?? [];
  return calls.flatMap((call) =>
    Array.from(call.matchAll(/"([^"]+)"|`([^`]+)`/g), ([, text, template]) =>
      (text ?? template ?? "").replace(/\$\{[^}]*\}/g, "7"),
    ).filter((text) => /\s.*[.?!]$/.test(text)),
  );
}

it("has English for every sentence that the service answers", () => {
  const files = globSync("{service/**,src/journal/records/recordRules}*.ts", {
    cwd: process.cwd(),
  });
  const sentences = files
    .filter((file) => !/\.test\.ts$|\/demo\//.test(file))
    .flatMap((file) => sentencesOf(readFileSync(file, "utf8")));
  expect(sentences.length).toBeGreaterThan(30);
  expect(sentences.filter((text) => toEnglish(text) === text)).toEqual([]);
});
