import { expect, it } from "vitest";
import { findTemplates, foldTemplateSearchText } from "./findTemplates";
import type { MessageTemplateCategory } from "./messageTemplate";
import { messageTemplates } from "./messageTemplates";
import { longTemplateDate, openPlaceholders } from "./templateValues";

it("folds letters and nothing else", () => {
  expect(foldTemplateSearchText("Żółta ŁÓDŹ, 5a – „{klasa}”")).toBe("zolta lodz, 5a – „{klasa}”");
});

it.each<[string, MessageTemplateCategory | "", string, string[]]>([
  ["a title", "", " WSZAWICA ", ["wszawica-informacja"]],
  ["without accents", "", "slubowanie klas", ["slubowanie-klas-pierwszych"]],
  ["words of the text", "", "aparat i chusteczki", ["slubowanie-klas-pierwszych"]],
  ["no other form of a word", "", "wszawicy", []],
  ["a category", "zachowanie", "", ["zachowanie-informacja", "zachowanie-postep"]],
  ["both at once", "zachowanie", "na lepsze", ["zachowanie-postep"]],
  ["the English that is shown", "", "head lice", ["wszawica-informacja"]],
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
])("names the day %j as %j", (text, shown) => expect(longTemplateDate(text)).toBe(shown));

it("tells what is still to be filled in", () => {
  const [template] = messageTemplates;
  const text = "Wywiadówka {klasa}\n{data}, godz. 17:30, {cokolwiek}";
  expect(template && openPlaceholders(template, text)).toEqual(["{klasa}", "{data}"]);
});
