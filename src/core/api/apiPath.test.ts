import { expect, it } from "vitest";
import { apiPath } from "./apiPath";

it.each([
  ["an id", "7f3a", "/records/7f3a/history"],
  ["a path", "../users?x#y", "/records/..%2Fusers%3Fx%23y/history"],
  ["the parent folder", "..", "/records/_/history"],
  ["the same folder", ".", "/records/_/history"],
  ["half an emoji", "\ud83d", "/records/%EF%BF%BD/history"],
])("turns %s into one segment", (_what, id, path) => {
  expect(apiPath`/records/${id}/history`).toBe(path);
});
