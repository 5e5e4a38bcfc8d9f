import { isObject } from "../../core/isObject";
import { isUuid } from "../../core/text/uuid";
import { type AssistantProvider, assistantProviders } from "../protocol/providers";

export interface AssistantHistoryEntry {
  /** A note is the panel's own message, for example that it heard nothing. */
  role: "user" | "assistant" | "note";
  text: string;
  /** The user stopped the response to this question. */
  isStopped?: boolean;
  /** The rest of the response was lost. */
  isIncomplete?: boolean;
  /** The cloud provider that wrote the response, if any. */
  cloud?: AssistantProvider;
  /** With this id the response can be rated and reported. */
  requestId?: string;
  rating?: 1 | -1;
  reported?: true;
}

interface StoredConversation {
  conversationId?: string;
  history: AssistantHistoryEntry[];
}

export const historyLength = 40;

const roles = ["user", "assistant", "note"] as const;

/** The conversation that is stored for this tab; empty if the storage is blocked or damaged. */
export function readConversation(key: string): StoredConversation {
  try {
    const stored: unknown = JSON.parse(sessionStorage.getItem(key) ?? "null");
    if (!isObject(stored)) return { history: [] };
    const { conversationId, history } = stored;
    return {
      ...(isUuid(conversationId) && { conversationId }),
      history: restoreHistory(history),
    };
  } catch {
    return { history: [] };
  }
}

export function writeConversation(
  key: string,
  { conversationId, history }: StoredConversation,
): void {
  try {
    const stored = { conversationId: conversationId ?? null, history };
    sessionStorage.setItem(key, JSON.stringify(stored));
  } catch {
    // The storage is blocked or full: a reload loses the conversation.
  }
}

export function restoreHistory(stored: unknown): AssistantHistoryEntry[] {
  if (!Array.isArray(stored)) return [];
  return stored.flatMap((entry) => entryOf(entry) ?? []).slice(-historyLength);
}

function entryOf(value: unknown): AssistantHistoryEntry | undefined {
  if (!isObject(value)) return undefined;
  const { text, isStopped, isIncomplete, requestId, rating, reported } = value;
  const role = roles.find((one) => one === value.role);
  if (!role || typeof text !== "string") return undefined;
  if (role !== "assistant") return { role, text, ...(isStopped === true && { isStopped }) };
  const cloud = assistantProviders.find((one) => one === value.cloud);
  return {
    role,
    text,
    ...(isIncomplete === true && { isIncomplete }),
    ...(cloud && { cloud }),
    ...(isUuid(requestId) && {
      requestId: requestId.toLowerCase(),
      ...((rating === 1 || rating === -1) && { rating }),
      ...(reported === true && { reported }),
    }),
  };
}
