import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { afterEach, expect, it } from "vitest";
import { rememberLocale } from "../../core/locale/locale";
import { BarChart } from "./BarChart";
import { changeText } from "./changeText";
import { niceAxisMax } from "./chartAxis";
import { DonutGauge } from "./DonutGauge";
import { formatChartNumber } from "./formatChartNumber";
import { GroupedBarChart } from "./GroupedBarChart";
import { LineChart } from "./LineChart";
import { Meter } from "./Meter";
import { TrendArrow } from "./TrendArrow";

globalThis.document ??= { documentElement: {} } as Document;
afterEach(() => rememberLocale("pl"));

it.each([
  [12.34, "12,3", "12.3"],
  [0.25, "0,3", "0.3"],
  [-3.25, "-3,2", "-3.2"],
  [-0.04, "0", "0"],
  [1234.5, "1234,5", "1,234.5"],
  [12_345, "12\u00a0345", "12,345"],
  [Number.NaN, "0", "0"],
  [undefined, "0", "0"],
])("%s prints as %s, in English as %s", (value, polish, english) => {
  expect(formatChartNumber(value)).toBe(polish);
  rememberLocale("en");
  expect(formatChartNumber(value)).toBe(english);
});

it.each([
  [-3, 1],
  [0, 1],
  [1, 1],
  [1.2, 2],
  [3, 5],
  [7, 10],
  [12, 20],
  [25, 25],
  [26, 50],
  [99, 100],
  [101, 200],
  [251, 500],
  [1000, 1000],
])("the axis for %s ends at %s", (value, top) => expect(niceAxisMax(value)).toBe(top));

const ticksOf = (drawing: string) =>
  [...drawing.matchAll(/class="tick"[^>]*>([^<]*)/g)].map(([, text]) => text);
const numbersOf = (drawing: string, tag: string, name: string) =>
  [...drawing.matchAll(new RegExp(`<${tag}[^>]* ${name}="([^"]*)"`, "g"))].map(([, n]) =>
    Number(n),
  );

it("labels the axis to match the values, the maximum and the unit", () => {
  const draw = (props: Parameters<typeof BarChart>[0]) =>
    ticksOf(renderToStaticMarkup(createElement(BarChart, props)));
  expect(draw({ items: [] })).toEqual(["0", "0,3", "0,5", "0,8", "1"]);
  expect(draw({ items: [{ label: "4b", value: 5.4 }], max: 6 })).toEqual([
    "0",
    "1,5",
    "3",
    "4,5",
    "6",
  ]);
  expect(draw({ items: [], max: 100, unit: "%" })).toEqual(["0%", "25%", "50%", "75%", "100%"]);
});

it("draws missing and negative values as bars without height, but negative points below the axis", () => {
  const series = [{ name: "Uczniowie", color: "red", values: [-4] }];
  const bars = renderToStaticMarkup(
    createElement(GroupedBarChart, { labels: ["Pon", "Wt"], series }),
  );
  expect(numbersOf(bars, "rect", "height")).toEqual([0, 0]);
  const line = renderToStaticMarkup(createElement(LineChart, { labels: ["Pon"], series }));
  expect(numbersOf(line, "circle", "cx")).toEqual([274]);
  expect(numbersOf(line, "circle", "cy")[0]).toBeGreaterThan(164);
  expect(line).not.toContain("polygon");
  expect(line).toContain('aria-label="Uczniowie: Pon -4"');
});

it("fills a gauge and a meter at most to their maximum", () => {
  const gauge = renderToStaticMarkup(
    createElement(DonutGauge, { value: 120, label: "Frekwencja" }),
  );
  expect(gauge).toContain('aria-label="Frekwencja 120%"');
  expect(gauge).toContain('stroke-dasharray="351.8');
  const meters = [
    { value: 150, max: 100 },
    { value: 5, max: 0 },
  ].map((values) => renderToStaticMarkup(createElement(Meter, { ...values, label: "4b" })));
  expect(meters.map((meter) => meter.match(/aria-valuenow="(\d+)"/)?.[1])).toEqual(["100", "0"]);
});

it.each([
  [12.34, "up", "%", "good", "+12,3%"],
  [-2, "up", " pp", "bad", "-2 pp"],
  [-4, "down", "", "good", "-4"],
  [0, "down", "", "flat", "0"],
  [-0.02, "up", "", "flat", "0"],
] as const)(
  "a change of %s, where %s is good, with the unit '%s' looks %s and reads %s",
  (delta, good, unit, look, text) => {
    const drawing = renderToStaticMarkup(createElement(TrendArrow, { delta, good, unit }));
    expect(drawing).toContain(`class="trend ${look}"`);
    expect(drawing.replace(/<[^>]*>/g, "")).toBe(text);
  },
);

it.each([
  [-5.54, " pp", "-5,5 pp", "down 5.5 points"],
  [1, " p.p.", "+1 p.p.", "up 1 point"],
  [0, " pp", "0 pp", "0 pp"],
  [12.34, "%", "+12,3%", "+12.3%"],
])("a change of %s%s reads %s, and %s in English", (change, unit, polish, english) => {
  expect(changeText(change, unit)).toBe(polish);
  rememberLocale("en");
  expect(changeText(change, unit)).toBe(english);
});
