import { expect, it } from "vitest";
import { keepWordsTogether } from "./keepWordsTogether";

it.each([
  ["W domu i w szkole", "W~domu i~w~szkole"],
  [
    "na podstawie art. 37 ust. 1 z dnia 6 maja 2026 r.",
    "na podstawie art.~37 ust.~1 z~dnia 6 maja 2026~r.",
  ],
  [
    '<p>o <span class="vsdoc-value">8.00</span> (z mapą)</p>',
    '<p>o~<span class="vsdoc-value">8.00</span> (z~mapą)</p>',
  ],
  ["dla nas, lub z", "dla nas, lub z"],
])("puts no-break spaces next to short words and abbreviations: %s", (html, tied) =>
  expect(keepWordsTogether(html).replaceAll("\u00a0", "~")).toBe(tied),
);
