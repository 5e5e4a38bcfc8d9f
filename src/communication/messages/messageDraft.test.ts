import { describe, expect, it } from "vitest";
import { buildTemplateMessageDraft, draftState, parseMessageDraft } from "./messageDraft";

const build = (subject: string, body: string, mode?: unknown) =>
  buildTemplateMessageDraft("wniosek", subject, body, mode);

describe("a draft from a document", () => {
  it.each([
    ["one line with single spaces", " Wniosek \r\n o  urlop\t2026 ", "Wniosek o urlop 2026"],
    ["at most 200 characters", "a".repeat(250), "a".repeat(200)],
    ["whole characters only", `${"a".repeat(199)}😀`, "a".repeat(199)],
  ])("has a subject of %s", (_what, subject, clean) => {
    expect(build(subject, "Treść").subject).toBe(clean);
  });

  it("keeps the line breaks and tabs of its text, and no other control characters", () => {
    const { body } = build("", "\u0000\r\nSzanowni Państwo,\r\n\tproszę\rDziękuję\u007f\u000b \n");
    expect(body).toBe("Szanowni Państwo,\n\tproszę\nDziękuję");
    expect(build("", "b".repeat(13_000)).body).toHaveLength(12_000);
  });

  it.each([
    [
      "a group message under `vsMessageDraft`",
      draftState(build("Temat", "Treść", "GROUP")),
      "GROUP",
    ],
    ["a draft without that key", build("Temat", "Treść"), "DIRECT"],
    ["an unknown mode", { ...build("Temat", "Treść"), mode: "group" }, "DIRECT"],
    ["a blank text", draftState(build("Temat", " \n\u0001 ")), undefined],
    ["an unknown source", { ...build("Temat", "Treść"), source: "mail" }, undefined],
    ["a number as the template's ID", { ...build("Temat", "Treść"), templateId: 7 }, undefined],
    ["null under `vsMessageDraft`", { vsMessageDraft: null }, undefined],
    ["a text instead of an object", "document-template", undefined],
    ["a missing state", null, undefined],
  ])("is read from the navigation state, unless it is invalid: %s", (_how, state, mode) => {
    expect(parseMessageDraft(state)?.mode).toBe(mode);
  });
});
