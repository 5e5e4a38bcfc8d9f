import { expect, it } from "vitest";
import { allRoles } from "../core/school/roles";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import {
  canSendTemplateAsMessage,
  templateAudiencesForRole,
  templateVisibleToRole,
} from "./templateRules";
import { documentOf } from "./testing/documentOf";

it("shows families what is meant for them and not confidential, and the staff everything", () => {
  const visible = (more: Partial<DocumentTemplate>) =>
    allRoles.filter((role) => templateVisibleToRole(documentOf(more), role));
  const staff = allRoles.filter((role) => role !== "PARENT" && role !== "STUDENT");
  expect(visible({ audience: ["PARENT"] })).toEqual([...staff, "PARENT"]);
  expect(visible({ audience: ["STUDENT", "TEACHER"] })).toEqual([...staff, "STUDENT"]);
  expect(visible({ audience: ["PARENT", "STUDENT"], confidential: true })).toEqual(staff);
});

it.each([
  ["PARENT", "PARENT"],
  ["STUDENT", "STUDENT"],
  ["VICE_DIRECTOR", "LEADERSHIP SECRETARY"],
  ["PEDAGOGUE", "SPECIALIST"],
  ["INSTRUCTOR", "TEACHER HOMEROOM"],
] as const)("counts %s among %s", (role, audiences) =>
  expect([...templateAudiencesForRole(role)].join(" ")).toBe(audiences),
);

it.each([
  ["a text of the longest length", { messageReady: true }, 12_000, true],
  ["a longer one", { messageReady: true }, 12_001, false],
  ["a confidential document", { messageReady: true, confidential: true }, 1, false],
  ["a document that is no message", {}, 1, false],
])("judges whether %s can be sent", (_what, flags, length, sendable) =>
  expect(canSendTemplateAsMessage(documentOf(flags), "a".repeat(length))).toBe(sendable),
);
