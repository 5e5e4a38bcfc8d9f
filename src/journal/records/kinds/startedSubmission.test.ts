import { expect, it } from "vitest";
import { tabStorage } from "../../../core/api/tabStorage";
import { startedSubmission } from "./startedSubmission";

const entry = {
  id: "0b8f9a52-5a57-4d6e-9d0e-2f3f6a1c7b10",
  classId: "1B8F9A52-5A57-4D6E-9D0E-2F3F6A1C7B10",
  userId: "ola",
};

it("starts the submission of the assignment that the pupil has chosen", () => {
  const { id, classId } = entry;
  tabStorage.write("vs_assignment", JSON.stringify(entry));
  expect(startedSubmission.read("ola")).toMatchObject({
    id,
    initial: { classId, data: { assignmentId: id } },
  });
});

it.each([
  ["another pupil's assignment", JSON.stringify({ ...entry, userId: "jan" })],
  ["an assignment whose ID is not a UUID", JSON.stringify({ ...entry, id: "../grades" })],
  ["an entry that is not an object", "[]"],
  ["a damaged entry", "{"],
])("ignores %s", (_what, stored) => {
  tabStorage.write("vs_assignment", stored);
  expect(startedSubmission.read("ola")).toBeUndefined();
});

it("starts nothing if no assignment was chosen", () => {
  startedSubmission.forget();
  expect(startedSubmission.read("ola")).toBeUndefined();
});
