import { readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { sourceFiles } from "../../../tools/texts/sourceFiles";

it("creates no formatter while modules load", () => {
  // Creating the first formatter costs a slow laptop up to 100 ms, even on screens that never use
  // it.
  const early = sourceFiles(["src"], /(?<!\.test)\.tsx?$/).filter((file) =>
    /^(export )?const [^=]+ = new Intl\./m.test(readFileSync(file, "utf8")),
  );
  expect(early).toEqual([]);
});
