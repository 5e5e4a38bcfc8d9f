import { expect, it } from "vitest";
import type { Badge } from "./badge";
import { badgeLine, badgeName, badgeShare } from "./badgeProgress";

const hint = "Ukończ misje.";

it.each<[string, Partial<Badge>, number, string, string | undefined]>([
  [
    "earned early",
    { earned: true, progress: 1, target: 5, hint },
    1,
    "zdobyta. Ukończ misje.",
    "Zdobyta!",
  ],
  ["on the way", { progress: 3, target: 5, hint }, 0.6, "postęp 3 z 5. Ukończ misje.", "3 / 5"],
  ["beyond the target", { progress: 12, target: 10 }, 1, "postęp 12 z 10. ", "10 / 10"],
  ["not begun", { target: 5 }, 0, "postęp 0 z 5. ", "0 / 5"],
  ["nothing to count", { progress: 2, target: 0, hint }, 0, "przed Tobą. Ukończ misje.", hint],
  ["without a hint", {}, 0, "przed Tobą. ", undefined],
])("tells how far a badge is: %s", (_why, given, share, state, line) => {
  const badge = { id: "kartograf", title: "Kartograf", icon: "Map", earned: false, ...given };
  expect(badgeShare(badge)).toBe(share);
  expect(badgeName(badge)).toBe(`Odznaka Kartograf: ${state}`);
  expect(badgeLine(badge)).toBe(line);
});
