import { expect, it } from "vitest";
import { type AgeRule, type AiAgeBand, aiAgeBands, evaluateAgePolicy } from "./agePolicy";
import { ageRangeStyle } from "./ageRangeStyle";

/** Rules that allow everything, except voice in the given age groups. */
const withoutVoice = (...blocked: AiAgeBand[]): AgeRule[] =>
  aiAgeBands.map(({ id: band }) => ({
    band,
    tutor: true,
    vision: true,
    voice: !blocked.includes(band),
  }));

const all = withoutVoice();
const ages = (youngest: number, oldest: number) => ({ ageRange: { youngest, oldest } });

it.each([
  [
    "allows a pupil who may be in two allowed groups",
    2016,
    all,
    { allowed: true, code: "ALLOWED", bands: ["6to9", "10to12"], ...ages(9, 10) },
  ],
  [
    "blocks if the younger group is blocked",
    2016,
    withoutVoice("6to9"),
    { allowed: false, code: "AGE_FEATURE_DISABLED" },
  ],
  [
    "blocks if the older group is blocked",
    2016,
    withoutVoice("10to12"),
    { allowed: false, code: "AGE_FEATURE_DISABLED" },
  ],
  [
    "ignores the rules of other groups",
    2014,
    withoutVoice("6to9"),
    { allowed: true, bands: ["10to12"], ...ages(11, 12) },
  ],
  ["allows the minimum age", 2018, all, { allowed: true, ...ages(7, 8) }],
  [
    "blocks a pupil who may be below the minimum age",
    2019,
    all,
    { allowed: false, code: "AGE_POLICY", bands: ["6to9"], ...ages(6, 7) },
  ],
  [
    "blocks a newborn",
    2026,
    all,
    { allowed: false, code: "AGE_POLICY", bands: ["under6"], ...ages(0, 0) },
  ],
  ["allows the highest age", 1896, all, { allowed: true, bands: ["adult"], ...ages(129, 130) }],
  [
    "rejects a year that is too long ago",
    1895,
    all,
    { allowed: false, code: "AGE_REQUIRED", bands: [], ageRange: null },
  ],
  ["rejects a year in the future", 2027, all, { code: "AGE_REQUIRED" }],
  ["rejects a fraction of a year", 2015.5, all, { code: "AGE_REQUIRED" }],
  ["rejects a missing year", null, all, { code: "AGE_REQUIRED" }],
  [
    "rejects rules that lack a group",
    2016,
    all.slice(1),
    { allowed: false, code: "AGE_POLICY_INVALID", ageRange: null },
  ],
  [
    "rejects rules that repeat a group",
    2016,
    all.with(0, { ...all[1] } as AgeRule),
    { code: "AGE_POLICY_INVALID" },
  ],
])("%s", (_what, birthYear, rules, decision) =>
  expect(evaluateAgePolicy(rules, birthYear, "voice", 7, 2026)).toMatchObject(decision),
);

it.each([5, 19, 7.5, Number.NaN])("blocks the tutor if the minimum age is invalid: %s", (minimum) =>
  expect(evaluateAgePolicy(all, 2010, "tutor", minimum, 2026)).toMatchObject({
    allowed: false,
    reason: "Polityka wieku wymaga poprawienia przez administratora.",
  }),
);

it.each([
  ["the ages 9 and 10, which are in two groups", 9, 10, "29.17%", "38.89%"],
  ["the age 0", 0, 0, "0.00%", "2.78%"],
  ["the ages 17 and 18", 17, 18, "75.00%", "100.00%"],
  ["ages in the last group, which has no upper limit", 60, 61, "83.33%", "100.00%"],
])("finds the position of %s", (_ages, youngest, oldest, from, to) =>
  expect(ageRangeStyle(youngest, oldest)).toMatchObject({ "--from": from, "--to": to }),
);
