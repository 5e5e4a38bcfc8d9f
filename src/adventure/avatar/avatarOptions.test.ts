/*
 * Checks that the option table, the extra options, the palettes and the extra shapes agree with
 * one another, and that an unlock rule needs everything it names. The first two tests compare ids
 * across these tables, so an extra option without its colour or drawing makes them fail.
 */
import { expect, it } from "vitest";
import { avatarCategories, avatarDefaults } from "./avatarConfig";
import { avatarExtraOptions } from "./avatarExtraOptions";
import { avatarExtraShapes } from "./avatarExtraShapes";
import { avatarOptionTable, isAvatarExtraOption, isAvatarOptionUnlocked } from "./avatarOptions";
import { avatarPalettes } from "./avatarPalettes";

const ids = (category: (typeof avatarCategories)[number]) =>
  avatarOptionTable[category].options.map((option) => option.id);

it("offers every option once, the default among them", () => {
  // The total counts base and extra options together, so it has to change with each option added
  // or removed.
  expect(avatarCategories.flatMap(ids)).toHaveLength(134);
  for (const category of avatarCategories) {
    // A Set drops repeated ids, so equal sizes mean that no id occurs twice within the category.
    expect(new Set(ids(category)).size).toBe(ids(category).length);
    expect(ids(category)).toContain(avatarDefaults[category]);
  }
  // The extra options follow the base options, which end with "buzz".
  expect(ids("hair").slice(5, 9)).toEqual(["buns", "buzz", "bob", "braids"]);
});

it("has a colour or a drawing for every extra option", () => {
  // Arrays are compared in order, so the palette keys must stand in the same order as the options.
  expect(Object.keys(avatarPalettes.skin)).toEqual(ids("skin"));
  expect(Object.keys(avatarPalettes.hair)).toEqual(ids("hairColor"));
  expect(Object.keys(avatarPalettes.top)).toEqual(ids("topColor"));
  expect(Object.keys(avatarPalettes.eyes)).toEqual(ids("eyes"));
  const colours = ["skin", "hairColor", "topColor", "eyes"];
  const drawn = avatarCategories
    .filter((category) => !colours.includes(category))
    .flatMap((category) => avatarExtraOptions[category].map(({ id }) => `${category}:${id}`));
  // Both lists are sorted, so only the keys matter here. A drawing without an option fails as
  // well.
  expect(Object.keys(avatarExtraShapes).sort()).toEqual(drawn.sort());
});

it("finds an extra option only in its own category", () => {
  expect(isAvatarExtraOption("skin", "s6")).toBe(true);
  expect(isAvatarExtraOption("skin", "s2")).toBe(false);
  expect(isAvatarExtraOption("hair", "s6")).toBe(false);
});

it.each([
  ["nothing to unlock", undefined, undefined, [], true],
  ["no level yet", { level: 2 }, undefined, [], false],
  ["a level too low", { level: 2 }, 1, [], false],
  ["exactly the level", { level: 2 }, 2, [], true],
  ["another badge", { badge: "odkrywca" }, 5, ["wytrwaly"], false],
  ["the badge", { badge: "odkrywca" }, undefined, ["odkrywca"], true],
  ["both needed, one there", { level: 3, badge: "odkrywca" }, 2, ["odkrywca"], false],
])("unlocks by level and badge: %s", (_why, unlock, level, badges, unlocked) => {
  expect(isAvatarOptionUnlocked(unlock, level, badges)).toBe(unlocked);
});
