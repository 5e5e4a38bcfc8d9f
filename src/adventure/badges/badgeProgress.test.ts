import { expect, it } from "vitest";
import type { Badge } from "./badge";
import { badgeLine, badgeName, badgeShare, sortByProgress } from "./badgeProgress";

const hint = "Ukończ misje.";

it.each<[string, Partial<Badge>, number, string, string | undefined]>([
  [
    "earned early",
    { earned: true, progress: 1, target: 5, hint },
    1,
    "zdobyta. Ukończ misje.",
    "Zdobyta!",
  ],
  ["in progress", { progress: 3, target: 5, hint }, 0.6, "postęp 3 z 5. Ukończ misje.", "3 / 5"],
  ["beyond the target", { progress: 12, target: 10 }, 1, "postęp 12 z 10. ", "10 / 10"],
  ["not started", { target: 5 }, 0, "postęp 0 z 5. ", "0 / 5"],
  ["nothing to count", { progress: 2, target: 0, hint }, 0, "przed Tobą. Ukończ misje.", hint],
  ["without a hint", {}, 0, "przed Tobą. ", undefined],
])("describes the progress of a badge: %s", (_why, given, share, state, line) => {
  const badge = { id: "kartograf", title: "Kartograf", icon: "Map", earned: false, ...given };
  expect(badgeShare(badge)).toBe(share);
  expect(badgeName(badge)).toBe(`Odznaka Kartograf: ${state}`);
  expect(badgeLine(badge)).toBe(line);
});

it("sorts earned badges first, then the others by progress, and counts a target of 0 as 1", () => {
  const badge = (id: string, more: Partial<Badge>): Badge => ({
    id,
    title: id,
    icon: "Star",
    earned: false,
    ...more,
  });
  const badges = [
    badge("quarter", { progress: 1, target: 4 }),
    badge("late", { earned: true }),
    badge("none", { target: 0 }),
    badge("two", { progress: 2, target: 0 }),
    badge("early", { earned: true }),
  ];
  expect(
    sortByProgress(badges)
      .map(({ id }) => id)
      .join(" "),
  ).toBe("late early two quarter none");
});
