import { expect, it } from "vitest";
import { formatAverage, formatChange, formatPercentOrDash } from "./reportFormats";

it.each([
  [formatAverage(3.456), "3,46"],
  [formatAverage(4.5), "4,50"],
  [formatAverage(null), "—"],
  [formatChange(0.25), "+0,25"],
  [formatChange(-0.5), "-0,50"],
  [formatChange(0), "0,00"],
  [formatChange(0.001), "0,00"],
  [formatChange(-0.001), "0,00"],
  [formatChange(null), "Za mało danych"],
  [formatPercentOrDash(92.5), "92.5%"],
  [formatPercentOrDash(0), "0%"],
  [formatPercentOrDash(null), "—"],
])("formats a value of the report as %s", (text, expected) => expect(text).toBe(expected));
