import { useEffect, useRef, useState, useSyncExternalStore } from "react";
import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { followTopDialog, topDialog } from "../../core/kit/openDialogs";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import type { DirectMessage } from "./directMessages";

/**
 * Marks a conversation as read once its end is visible. Returns whether there are still unread
 * messages, and the error if the request failed.
 */
export function useMarkRead(
  path: string,
  messages: readonly DirectMessage[],
  isEndVisible: boolean | undefined,
) {
  const userId = useSchool().b.user.id;
  const isCovered = useSyncExternalStore(followTopDialog, () => topDialog() !== undefined);
  const markedIds = useRef(new Set<string>());
  const [error, setError] = useState("");

  useEffect(() => {
    const unread = unreadIds(userId, messages);
    // If the page is hidden, nothing happens now. When the user returns, the messages reload, which
    // runs this effect again.
    const isSeen = isEndVisible && !isCovered && document.visibilityState === "visible";
    if (!isSeen || unread.every((id) => markedIds.current.has(id))) return;
    // Mark each message only once: a slow server may still return it as unread.
    markedIds.current = new Set(unread);
    apiSend(`${path}/read`, {}).then(
      () => {
        setError("");
        announce("vs:notifications");
        announce("vs:messages");
      },
      (failure) => {
        markedIds.current.clear();
        setError(errorText(failure));
      },
    );
  }, [path, messages, userId, isEndVisible, isCovered]);

  const hasUnread = unreadIds(userId, messages).some((id) => !markedIds.current.has(id));
  return { hasUnread, error };
}

const unreadIds = (userId: string, messages: readonly DirectMessage[]) =>
  messages
    .filter(({ recipient_id, read_at }) => recipient_id === userId && !read_at)
    .map(({ id }) => id);
