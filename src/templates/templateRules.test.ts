/*
 * Checks what depends on a user's role, namely which documents are visible and which audiences
 * apply, and then which documents may be sent as a message.
 */
import { expect, it } from "vitest";
import { allRoles } from "../core/school/roles";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import {
  canSendTemplateAsMessage,
  templateAudiencesForRole,
  templateVisibleToRole,
} from "./templateRules";
import { templateWith } from "./testing/templateWith";

it("shows families only documents for them that are not confidential, and staff all documents", () => {
  // Keeps the order of `allRoles`, so the expectations hold only while both family roles come
  // after all staff roles there.
  const visible = (more: Partial<DocumentTemplate>) =>
    allRoles.filter((role) => templateVisibleToRole(templateWith(more), role));
  const staff = allRoles.filter((role) => role !== "PARENT" && role !== "STUDENT");
  expect(visible({ audience: ["PARENT"] })).toEqual([...staff, "PARENT"]);
  expect(visible({ audience: ["STUDENT", "TEACHER"] })).toEqual([...staff, "STUDENT"]);
  expect(visible({ audience: ["PARENT", "STUDENT"], confidential: true })).toEqual(staff);
});

// The set is joined in the order of insertion, so the order of the audiences matters too.
// `INSTRUCTOR` covers the fallback for staff who are neither leadership nor specialists.
it.each([
  ["PARENT", "PARENT"],
  ["STUDENT", "STUDENT"],
  ["VICE_DIRECTOR", "LEADERSHIP SECRETARY"],
  ["PEDAGOGUE", "SPECIALIST"],
  ["INSTRUCTOR", "TEACHER HOMEROOM"],
] as const)("maps the role %s to the audiences %s", (role, audiences) =>
  expect([...templateAudiencesForRole(role)].join(" ")).toBe(audiences),
);

// The first two cases stand on either side of the limit. The last two use a single character, so
// that only the flags can cause the refusal.
it.each([
  ["allows a text of the maximum length", { messageReady: true }, 12_000, true],
  ["rejects a longer text", { messageReady: true }, 12_001, false],
  ["rejects a confidential document", { messageReady: true, confidential: true }, 1, false],
  ["rejects a document that is not meant for messages", {}, 1, false],
])("%s as a message", (_what, flags, length, sendable) =>
  expect(canSendTemplateAsMessage(templateWith(flags), "a".repeat(length))).toBe(sendable),
);
