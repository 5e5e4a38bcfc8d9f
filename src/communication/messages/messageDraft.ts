import { isObject } from "../../core/isObject";
import { cutText } from "../../core/text/cutText";
import { messageBodyLimit, messageSubjectLimit } from "./directMessages";

/** A message that another screen has prepared and passes on in the navigation state. */
export interface MessageDraft {
  subject: string;
  body: string;
  /** `GROUP` opens a group message. */
  mode: "DIRECT" | "GROUP";
  source: "document-template";
  templateId: string;
}

/** The navigation state that passes a draft to the messages page. */
export const draftState = (draft: MessageDraft) => ({ vsMessageDraft: draft });

export function buildTemplateMessageDraft(
  templateId: string,
  subject: string,
  body: string,
  mode: unknown = "DIRECT",
): MessageDraft {
  return {
    subject: cleanDraftText(subject.replace(/\s+/g, " "), messageSubjectLimit),
    body: cleanDraftText(body, messageBodyLimit),
    mode: mode === "GROUP" ? "GROUP" : "DIRECT",
    source: "document-template",
    templateId: cleanDraftText(templateId, 80),
  };
}

/**
 * Reads the draft from a navigation state. Checks every field, since any screen may have written
 * the state.
 */
export function parseMessageDraft(state: unknown): MessageDraft | undefined {
  const draft = isObject(state) && "vsMessageDraft" in state ? state.vsMessageDraft : state;
  if (!isObject(draft) || draft.source !== "document-template") return undefined;
  const { templateId, subject, body, mode } = draft;
  if (typeof templateId !== "string" || typeof subject !== "string" || typeof body !== "string") {
    return undefined;
  }
  const clean = buildTemplateMessageDraft(templateId, subject, body, mode);
  return clean.body ? clean : undefined;
}

/** Trims and shortens a text, and removes control characters except line feeds and tabs. */
function cleanDraftText(text: string, max: number): string {
  const clean = text
    .replace(/\r\n?/g, "\n")
    // biome-ignore lint/suspicious/noControlCharactersInRegex: it removes these characters.
    .replace(/[\u0000-\u0008\u000b\u000c\u000e-\u001f\u007f]/g, "")
    .trim();
  return cutText(clean, max);
}
