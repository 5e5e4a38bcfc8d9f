import { describe, expect, it } from "vitest";
import { buildTemplateMessageDraft, draftState, parseMessageDraft } from "./messageDraft";

const build = (subject: string, body: string, mode?: unknown) =>
  buildTemplateMessageDraft("wniosek", subject, body, mode);

describe("a draft from a document", () => {
  it.each([
    ["one line of single blanks", " Wniosek \r\n o  urlop\t2026 ", "Wniosek o urlop 2026"],
    ["at most 200 characters", "a".repeat(250), "a".repeat(200)],
    ["no half of a character at the cut", `${"a".repeat(199)}😀`, "a".repeat(199)],
  ])("has a subject of %s", (_what, subject, clean) => {
    expect(build(subject, "Treść").subject).toBe(clean);
  });

  it("keeps the lines and tabs of its text, and nothing that cannot be read", () => {
    const { body } = build("", "\u0000\r\nSzanowni Państwo,\r\n\tproszę\rDziękuję\u007f\u000b \n");
    expect(body).toBe("Szanowni Państwo,\n\tproszę\nDziękuję");
    expect(build("", "b".repeat(13_000)).body).toHaveLength(12_000);
  });

  it.each([
    ["under its key", draftState(build("Temat", "Treść", "GROUP")), "GROUP"],
    ["as the state itself", build("Temat", "Treść"), "DIRECT"],
    ["with another word for the group", { ...build("Temat", "Treść"), mode: "group" }, "DIRECT"],
    ["of blanks only", draftState(build("Temat", " \n\u0001 ")), undefined],
    ["from elsewhere", { ...build("Temat", "Treść"), source: "mail" }, undefined],
    ["with a number for a template", { ...build("Temat", "Treść"), templateId: 7 }, undefined],
    ["under its key, but empty", { vsMessageDraft: null }, undefined],
    ["that is no object", "document-template", undefined],
    ["that is missing", null, undefined],
  ])("is read %s", (_how, state, mode) => {
    expect(parseMessageDraft(state)?.mode).toBe(mode);
  });
});
