import { expect, it } from "vitest";
import { findTyped, isCharacter } from "./findTyped";

const grades = ["6", "5+", "5", "5−", "4+", "4 (propozycja)", "3+", "3"];
const staff = ["Joanna Nowakowska", "Hanna Nowak", "Michał Łoś", "Ewa Kot", "Karol Lis"];
const pupils = ["Kot Iga", "Kowal Jan", "Kowalska Ola", "Sójka Klara"];
const namesakes = ["Jan Lis Kot · 5a", "Jan Lis · 5a"];
const subjects = ["Matematyka", "WF", "Wychowanie do życia w rodzinie"];

it.each([
  ["a grade before the same with a sign", grades, "3", "5", "3"],
  ["a typed hyphen as a minus", grades, "5-", "5", "5−"],
  ["a label with a note", grades, "4", "3", "4 (propozycja)"],
  ["a key pressed twice", grades, "33", "3", "3"],
  ["no grade that isn't offered", grades, "3-", "3", undefined],
  ["a surname, without its accents", staff, "los", "Ewa Kot", "Michał Łoś"],
  ["a whole surname before a longer one", staff, "nowak", "Ewa Kot", "Hanna Nowak"],
  ["first name and surname in any order", pupils, "klara soj", "Kot Iga", "Sójka Klara"],
  ["the next one with a letter", pupils, "k", "Kot Iga", "Kowal Jan"],
  ["the next one, also after a whole word", subjects, "w", "Wychowanie do życia w rodzinie", "WF"],
  ["the next one with a repeated letter", pupils, "kk", "Kowal Jan", "Kowalska Ola"],
  ["the selected one while it fits", pupils, "kowa", "Kowalska Ola", "Kowalska Ola"],
  ["a whole name before a longer one", namesakes, "jan lis", "Jan Lis Kot · 5a", "Jan Lis · 5a"],
  ["nothing inside a label for one letter", namesakes, "k", "Jan Lis · 5a", undefined],
  ["nobody who isn't in the list", pupils, "kowalczyk", "Kowal Jan", undefined],
])("finds %s", (_what, labels, typed, selected, found) =>
  expect(labels[findTyped(labels, typed, labels.indexOf(selected))]).toBe(found),
);

it.each([
  ["Ł", "altKey", true],
  ["f", "altKey", false],
  // Alt+F, Ctrl+R and Command+R on a Ukrainian keyboard
  ["а", "altKey", false],
  ["к", "ctrlKey", false],
  ["к", "metaKey", false],
])("%s with %s is a character: %s", (key, modifier, expected) => {
  const event = { key, ctrlKey: false, altKey: false, metaKey: false, [modifier]: true };
  expect(isCharacter(event)).toBe(expected);
});
