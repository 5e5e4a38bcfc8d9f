import { readFileSync } from "node:fs";
import { expect, it } from "vitest";

const tokens = readFileSync("src/core/styles/tokens.css", "utf8");
const [light = "", dark = ""] = tokens.split('[data-theme="dark"]');
const themes = { light, dark: light + dark };

const grounds = ["page", "card", "sunken"];
const softGrounds = ["primary", "bad", "wait", "good", "blue", "violet"].map(
  (tone) => `${tone}-soft`,
);

it.each([
  ["the border of a control", "line-strong", [...grounds, ...softGrounds]],
  ["the border of a selected item", "primary", [...grounds, "primary-soft"]],
  ["the border of an invalid field", "bad", ["card", "bad-soft"]],
  ["the focus ring", "focus", grounds],
])("%s has enough contrast with every background behind it", (_what, edge, met) => {
  const faint = Object.entries(themes).flatMap(([name, theme]) =>
    met
      .filter((ground) => contrast(colour(theme, edge), colour(theme, ground)) < 3)
      .map((ground) => `${ground} in the ${name} theme`),
  );
  expect(faint).toEqual([]);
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
  [0.2126, 0.7152, 0.0722].reduce((sum, weight, part) => {
    const light = Number.parseInt(colour.slice(2 * part, 2 * part + 2), 16) / 255;
    return sum + weight * (light <= 0.04045 ? light / 12.92 : ((light + 0.055) / 1.055) ** 2.4);
  }, 0);
