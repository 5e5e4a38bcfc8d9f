/*
 * Keeps a conversation in the tab's session storage and rebuilds it from there. Writing stores
 * plain JSON; reading trusts none of it and copies over just the fields that pass their checks.
 * Storage errors are swallowed in both directions, so callers get an empty history or carry on
 * unsaved. `restoreHistory` also works alone on a value that is already parsed.
 */
import { isObject } from "../../core/isObject";
import { isUuid } from "../../core/text/uuid";
import { type AssistantProvider, assistantProviders } from "../protocol/providers";

export interface AssistantHistoryEntry {
  role: "user" | "assistant" | "note";
  text: string;
  /** Who wrote an answer that came from a cloud. */
  cloud?: AssistantProvider;
  /** The answer can be rated and reported. */
  requestId?: string;
  /**
   * Restored only together with a valid `requestId`, as is `reported`.
   */
  rating?: 1 | -1;
  reported?: true;
}

export interface StoredConversation {
  conversationId?: string;
  history: AssistantHistoryEntry[];
}

/**
 * The limit applies when a history is restored; `writeConversation` stores what it is given,
 * uncut.
 */
export const historyLength = 40;

const roles = ["user", "assistant", "note"] as const;

/** What this tab remembers of a conversation; nothing where its storage is blocked or damaged. */
export function readConversation(key: string): StoredConversation {
  try {
    // A missing key is read as "null", which parses to null and gives an empty history. Access to
    // `sessionStorage` can itself throw, so it belongs inside the `try`.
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
    // Blocked or full: the conversation lasts as long as the page.
  }
}

export function restoreHistory(stored: unknown): AssistantHistoryEntry[] {
  if (!Array.isArray(stored)) return [];
  // Damaged entries go first and the cut comes after, so they take no places: of 45 entries with
  // 10 damaged, all 35 good ones remain. The cut keeps the newest, at the end.
  return stored.flatMap((entry) => entryOf(entry) ?? []).slice(-historyLength);
}

/**
 * A wrong role or text rejects the whole entry; a wrong optional field is merely left out.
 */
function entryOf(value: unknown): AssistantHistoryEntry | undefined {
  if (!isObject(value)) return undefined;
  const { text, requestId, rating, reported } = value;
  const role = roles.find((one) => one === value.role);
  if (!role || typeof text !== "string") return undefined;
  // Questions and notes lose any other stored fields here.
  if (role !== "assistant") return { role, text };
  const cloud = assistantProviders.find((one) => one === value.cloud);
  // `rating` and `reported` are nested under the `requestId` check, so without a valid id both are
  // dropped. The id comes back in lower case.
  return {
    role,
    text,
    ...(cloud && { cloud }),
    ...(isUuid(requestId) && {
      requestId: requestId.toLowerCase(),
      ...((rating === 1 || rating === -1) && { rating }),
      ...(reported === true && { reported }),
    }),
  };
}
