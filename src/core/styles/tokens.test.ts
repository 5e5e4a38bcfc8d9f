import { readFileSync } from "node:fs";
import { expect, it } from "vitest";

const tokens = readFileSync("src/core/styles/tokens.css", "utf8");
const [light = "", dark = ""] = tokens.split('[data-theme="dark"]');
const themes = { light, dark: light + dark };

const backgrounds = ["page", "card", "sunken"];
const softBackgrounds = ["primary", "bad", "warn", "good", "blue", "violet"].map(
  (tone) => `${tone}-soft`,
);

it.each([
  ["the border of a control", "line-strong", [...backgrounds, ...softBackgrounds]],
  ["the border of a selected item", "primary", [...backgrounds, "primary-soft"]],
  ["the border of an invalid field", "bad", ["card", "bad-soft"]],
  ["the focus ring", "focus", backgrounds],
])("%s has enough contrast with every background behind it", (_what, edge, behind) => {
  const tooFaint = Object.entries(themes).flatMap(([name, theme]) =>
    behind
      .filter((background) => contrast(colour(theme, edge), colour(theme, background)) < 3)
      .map((ground) => `${ground} in the ${name} theme`),
  );
  expect(tooFaint).toEqual([]);
});

function colour(theme: string, name: string): string {
  // The last value counts, as in the browser.
  const value = [...theme.matchAll(new RegExp(`--${name}: #([0-9a-f]{6});`, "g"))].at(-1)?.[1];
  if (!value) throw new Error(`There is no colour --${name}.`);
  return value;
}

/** The contrast ratio of WCAG. */
function contrast(one: string, other: string): number {
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return Math.max(a / b, b / a);
}

const luminance = (colour: string) =>
  [0.2126, 0.7152, 0.0722].reduce((sum, weight, channel) => {
    const value = Number.parseInt(colour.slice(2 * channel, 2 * channel + 2), 16) / 255;
    return sum + weight * (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
  }, 0);
