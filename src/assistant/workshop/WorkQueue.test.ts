import { expect, it } from "vitest";
import { WorkQueue } from "./WorkQueue";

it.each([
  ["continues with the rest of a paused list", "pause", ["Quiz", "Quiz", "Scenariusz"]],
  ["skips the rest of a stopped list", "stop", ["Quiz", "Quiz"]],
] as const)("after a failure, a retry %s", async (_what, end, expected) => {
  const queue = new WorkQueue<string>();
  const items = ["Quiz", "Scenariusz"];
  const processed: string[] = [];
  const run = (fails: boolean) =>
    queue.run(items, async (item) => {
      processed.push(item);
      if (!fails) return;
      queue[end]();
      throw new Error("The response was lost.");
    });
  await expect(run(true)).rejects.toThrow();
  expect(queue.cancelled).toEqual(["Scenariusz"]);
  await run(false);
  expect(processed).toEqual(expected);
});
