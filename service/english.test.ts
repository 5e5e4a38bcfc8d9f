import { readdirSync, readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { quotedWords, translator } from "./translator";

const toEnglish = translator("en");

/** Finds the sentences for users in source code: those of refusals, `translate` and `error`. */
function sentencesOf(source: string): string[] {
  const calls =
    source.match(/(Refusal(\.\w+)?|translate)\([^;]*?\)(?=[;\n])|error: "[^"]+"/g) ?? [];
  return calls.flatMap((call) =>
    Array.from(call.matchAll(/"([^"]+)"|`([^`]+)`/g), ([, text, template]) =>
      (text ?? template ?? "").replace(/\$\{[^}]*\}/g, "7"),
    ).filter((text) => /\s.*[.?!]$/.test(text)),
  );
}

it("has English for every message that the server returns", () => {
  const files = readdirSync("service", { encoding: "utf8", recursive: true })
    .filter((file) => /(?<!\.test)\.ts$/.test(file) && !file.startsWith("demo"))
    .map((file) => `service/${file}`);
  const sentences = [...files, "src/journal/records/recordRules.ts"].flatMap((file) =>
    sentencesOf(readFileSync(file, "utf8")),
  );
  expect(sentences.length).toBeGreaterThan(30);
  expect(sentences.filter((text) => toEnglish(text) === text)).toEqual([]);
});

it("has English for the words from records that notifications quote", () => {
  const quoted = [...quotedWords, "sala 16"];
  expect(quoted.filter((text) => toEnglish(text) === text)).toEqual([]);
});
