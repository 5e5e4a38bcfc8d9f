import { expect, it } from "vitest";
import { findTemplates, foldTemplateSearchText } from "./findTemplates";
import type { MessageTemplateCategory } from "./messageTemplate";
import { messageTemplates } from "./messageTemplates";
import { formatTemplateDate, unfilledPlaceholders } from "./templateValues";

it("ignores case and accents, but not punctuation", () => {
  expect(foldTemplateSearchText("Żółta ŁÓDŹ, 5a – „{klasa}”")).toBe("zolta lodz, 5a – „{klasa}”");
});

it.each<[string, MessageTemplateCategory | "", string, string[]]>([
  ["a title", "", " WSZAWICA ", ["wszawica-informacja"]],
  ["a title without its accents", "", "slubowanie klas", ["slubowanie-klas-pierwszych"]],
  ["words from the text", "", "aparat i chusteczki", ["slubowanie-klas-pierwszych"]],
  ["nothing for another form of a word", "", "wszawicy", []],
  ["a category", "zachowanie", "", ["zachowanie-informacja", "zachowanie-postep"]],
  ["a text within a category", "zachowanie", "na lepsze", ["zachowanie-postep"]],
  ["a title in English", "", "head lice", ["wszawica-informacja"]],
])("finds %s", (_what, category, search, ids) => {
  const uiText = (polish: string) => (polish === "Wszawica w klasie" ? "Head lice" : polish);
  const found = findTemplates(messageTemplates, category, search, uiText);
  expect(found.map(({ id }) => id)).toEqual(ids);
});

it.each([
  ["2026-05-12", "12 maja 2026"],
  ["2026-13-45", "2026-13-45"],
  ["w piątek", "w piątek"],
  ["", ""],
])("formats the date %j as %j", (text, shown) => expect(formatTemplateDate(text)).toBe(shown));

it("lists the placeholders that are not filled in yet", () => {
  const [template] = messageTemplates;
  const text = "Wywiadówka {klasa}\n{data}, godz. 17:30, {cokolwiek}";
  expect(template && unfilledPlaceholders(template, text)).toEqual(["{klasa}", "{data}"]);
});
