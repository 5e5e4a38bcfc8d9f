import { ApiError, UNREADABLE } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiBlob, apiJson, apiSend } from "../../core/api/client";
import type { WithRequestId } from "../../core/loading/WriteRunner";
import type { Role } from "../../core/school/roles";
import { announce } from "../../core/school/schoolEvents";

export type AiChatMode = "tutor" | "parent" | "assistant";

export interface AiChatRequest {
  /** The open conversation; without it the message starts a new one. */
  conversationId?: string;
  message: string;
  mode: AiChatMode;
  /** The user is talking to the 3D companion on the screen. */
  companion?: boolean;
}

export interface AiChatResponse {
  reply: string;
  /** The answer's index among the messages of its conversation; missing if it was not saved. */
  answerIndex?: number | null;
  conversationId: string;
  /** Set if the user may need help from an adult. The server doesn't save such messages. */
  safety?: unknown;
}

export interface AiChatMessage {
  role: "user" | "assistant";
  content: string;
  /**
   * For answers: the index among the messages of the saved conversation, or null if the answer was
   * not saved. Missing in a conversation from the server, where it is the message's own position.
   */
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

const upload = <Result>(
  path: string,
  fields: Record<string, string>,
  file: [field: string, content: Blob, fileName: string],
) => {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  body.append(...file);
  return apiJson<Result>(path, { method: "POST", body });
};

/**
 * Throws for an empty answer, so that the user keeps the question. If the server has saved the
 * answer, the list of conversations reloads.
 */
async function checkAnswer(request: Promise<AiChatResponse>): Promise<AiChatResponse> {
  const response = await request;
  if (!response.reply?.trim()) throw new Error(UNREADABLE);
  if (!response.safety) announce("vs:conversations");
  return response;
}

/** Sends a message to Velta, the AI assistant. */
export const askVelta = (request: WithRequestId<AiChatRequest>) =>
  checkAnswer(apiSend("/ai/chat", request));

/** The server explains the photo in a new conversation. */
export const explainPhoto = (photo: Blob) =>
  checkAnswer(
    upload(
      "/ai/vision",
      {
        requestId: crypto.randomUUID(),
        // untranslated: only the AI assistant reads it.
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

export const loadAnswerSpeech = (
  conversationId: string,
  messageIndex: number,
  signal: AbortSignal,
) =>
  apiBlob("/ai/speech", {
    method: "POST",
    body: JSON.stringify({ requestId: crypto.randomUUID(), conversationId, messageIndex }),
    signal,
  });

export const loadConversation = (id: string) =>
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
