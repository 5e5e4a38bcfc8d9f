import { expect, it } from "vitest";
import {
  contactUrlForPlan,
  formatPln,
  freeMonthsLabel,
  maxSavingPercent,
  periodFromSlug,
  planPriceBreakdown,
  planPriceText,
  planSavingLabel,
} from "./planPrices";

const plan = (monthly: number, annual: number) => ({
  monthly_cents: monthly,
  annual_cents: annual,
});

it.each([
  ["saves two monthly payments", 4900, 49000, [4083, 9800, 17, 2], "2 miesiące gratis"],
  [
    "shows a percentage if the saving is not a whole number of payments",
    4900,
    50000,
    [4167, 8800, 15, undefined],
    "Taniej o 15%",
  ],
  ["rounds half a percent up", 1000, 11940, [995, 60, 1, undefined], "Taniej o 1%"],
  ["shows no label for a saving below half a percent", 1000, 11950, [996, 50, 0, undefined], ""],
  ["saves nothing if a year costs twelve months", 1000, 12000, [1000, 0, 0, undefined], ""],
  ["saves nothing if a year costs more", 1000, 13000, [1083, 0, 0, undefined], ""],
  ["shows no saving without a monthly price", 0, 49000, [4083, 0, 0, undefined], ""],
  ["ignores an annual price below 1 zł", 4900, 99, [undefined, 0, 0, undefined], ""],
])("%s", (_what, monthly, annual, figures, label) => {
  const found = planPriceBreakdown(plan(monthly, annual));
  const { monthlyEquivalent, saving, savingPercent, freeMonths } = found;
  expect([monthlyEquivalent, saving, savingPercent, freeMonths]).toEqual(figures);
  expect(planSavingLabel(found)).toBe(label);
});

it("finds the highest saving of all plans", () => {
  expect(maxSavingPercent([plan(4900, 50000), plan(4900, 49000), plan(0, 0)])).toBe(17);
  expect(maxSavingPercent([])).toBe(0);
});

it.each([
  [1, "1 miesiąc gratis"],
  [5, "5 miesięcy gratis"],
  [12, "12 miesięcy gratis"],
  [22, "22 miesiące gratis"],
])("counts %i free months", (months, label) => expect(freeMonthsLabel(months)).toBe(label));

it("formats prices for each language", () => {
  const written = (text: string) => text.replaceAll("\u00a0", " ");
  expect(written(formatPln(1234500))).toBe("12 345,00 zł");
  expect(written(formatPln(1234500, "en"))).toBe("PLN 12,345.00");
  expect(written(planPriceText(plan(4900, 0), "monthly", "pl"))).toBe("49,00 zł za miesiąc");
  expect(planPriceText(plan(4900, 0), "annual", "pl")).toBe("");
});

it.each([
  ["TEACHER", "dla=nauczyciela&temat=Konto+nauczyciela"],
  [undefined, "dla=szkoly&temat=Prezentacja+dla+szko%C5%82y"],
  // An unknown audience that is also a property of every object.
  ["constructor", "dla=szkoly&temat=Prezentacja+dla+szko%C5%82y"],
])("opens the contact form with the topic for a %s plan", (audience, query) =>
  expect(contactUrlForPlan({ id: "plan-1", audience }, "annual")).toBe(
    `/kontakt?${query}&pakiet=plan-1&okres=rok#formularz`,
  ),
);

it("reads the billing period from an address", () => {
  expect(["rok", "miesiac", "annual", "", null].map(periodFromSlug)).toEqual([
    "annual",
    "monthly",
    undefined,
    undefined,
    undefined,
  ]);
});
