/*
 * Checks the form values that `revisionDraft` prepares, with and without a hardest skill.
 */
import { expect, it } from "vitest";
import { revisionDraft } from "./revisionDraft";

it.each([
  [{ name: "5A", focus: "Dzielenie" }, "5A. Temat: Dzielenie. "],
  [{ name: "5A" }, "5A. Temat: podstawy działań matematycznych. "],
])("prepares a lesson on the skill that a class finds hardest: %j", (entry, classAndTopic) => {
  const { className, type, chapter } = revisionDraft(entry).voiceDraft;
  // The form gets the class name in lower case, while the request text keeps “5A”.
  expect([className, type]).toEqual(["5a", "Scenariusz"]);
  expect(chapter).toContain(`dla klasy ${classAndTopic}Uwzględnij ćwiczenie`);
});
