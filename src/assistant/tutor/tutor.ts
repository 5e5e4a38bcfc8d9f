import { ApiError, UNREADABLE } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiBlob, apiJson } from "../../core/api/client";
import type { WithRequestId } from "../../core/loading/WriteRunner";
import type { Role } from "../../core/school/roles";
import { announce } from "../../core/school/schoolEvents";

export type AiChatMode = "tutor" | "parent" | "assistant";

export interface AiChatRequest {
  /** The open conversation; the first message begins one. */
  conversationId?: string;
  message: string;
  mode: AiChatMode;
  /** Spoken with the companion that stands on the screen. */
  companion?: boolean;
}

export interface AiChatAnswer {
  reply: string;
  /** Its place among the messages of its conversation. */
  answerIndex?: number | null;
  conversationId: string;
  /** Someone may need help from an adult. */
  safety?: unknown;
}

export interface AiChatMessage {
  role: "user" | "assistant";
  content: string;
  answerIndex?: number | null;
}

export interface AiConversationSummary {
  id: string;
  title: string;
}

export interface AiConversation {
  id: string;
  messages: AiChatMessage[];
}

export function chatModeOf(role: Role): AiChatMode {
  if (role === "STUDENT") return "tutor";
  return role === "PARENT" ? "parent" : "assistant";
}

/** 8 MB */
export const mediaLimit = 8_388_608;

const upload = <Answer>(
  path: string,
  fields: Record<string, string>,
  file: [string, Blob, string],
) => {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  body.append(...file);
  return apiJson<Answer>(path, { method: "POST", body });
};

/**
 * An answer that says nothing is none: the question stays with whoever has asked it. The list of
 * conversations may have been opened anew since the question.
 */
async function inWords(answer: Promise<AiChatAnswer>): Promise<AiChatAnswer> {
  const answered = await answer;
  if (!answered.reply?.trim()) throw new Error(UNREADABLE);
  if (!answered.safety) announce("vs:conversations");
  return answered;
}

export const askVelta = (request: WithRequestId<AiChatRequest>, signal?: AbortSignal) =>
  inWords(apiJson("/ai/chat", { method: "POST", body: JSON.stringify(request), signal }));

/** The school explains what is on the photo, in a conversation of its own. */
export const explainPhoto = (photo: Blob) =>
  inWords(
    upload(
      "/ai/vision",
      {
        requestId: crypto.randomUUID(),
        // untranslated: the school's assistant reads it.
        prompt: "Pomóż mi zrozumieć zadanie na zdjęciu, krok po kroku.",
      },
      ["image", photo, "zadanie.jpg"],
    ),
  );

export const transcribeQuestion = (recording: Blob) =>
  upload<{ text: string }>("/ai/transcribe", { requestId: crypto.randomUUID() }, [
    "audio",
    recording,
    "voice.webm",
  ]);

export const speakAnswer = (conversationId: string, messageIndex: number, signal: AbortSignal) =>
  apiBlob("/ai/speech", {
    method: "POST",
    body: JSON.stringify({ requestId: crypto.randomUUID(), conversationId, messageIndex }),
    signal,
  });

export const openConversation = (id: string) =>
  apiJson<AiConversation>(apiPath`/ai/conversations/${id}`);

export async function deleteConversation(id: string): Promise<void> {
  try {
    await apiJson(apiPath`/ai/conversations/${id}`, { method: "DELETE" });
  } catch (failure) {
    const isGone = failure instanceof ApiError && failure.status === 404;
    if (!isGone) throw failure;
  }
  announce("vs:conversations");
}
