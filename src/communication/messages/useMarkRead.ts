import { useEffect, useRef, useState, useSyncExternalStore } from "react";
import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { followTopDialog, topDialog } from "../../core/kit/openDialogs";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import type { DirectMessage } from "./directMessages";

/**
 * Tells the school that the user has read a conversation, once its end is in sight. Answers whether
 * something new still waits, and why the school could not be told.
 */
export function useMarkRead(
  path: string,
  messages: readonly DirectMessage[],
  isEndInSight: boolean | undefined,
) {
  const userId = useSchool().b.user.id;
  const isCovered = useSyncExternalStore(followTopDialog, () => topDialog() !== undefined);
  const told = useRef(new Set<string>());
  const [error, setError] = useState("");

  useEffect(() => {
    const unread = idsUnreadBy(userId, messages);
    // Whoever comes back to the page loads the conversation again, and has seen it then.
    const isSeen = isEndInSight && !isCovered && document.visibilityState === "visible";
    if (!isSeen || unread.every((id) => told.current.has(id))) return;
    // Told once each: a school that is slow to mark them must not be asked without end.
    told.current = new Set(unread);
    apiSend(`${path}/read`, {}).then(
      () => {
        setError("");
        announce("vs:notifications");
        announce("vs:messages");
      },
      (failure) => {
        told.current.clear();
        setError(errorText(failure));
      },
    );
  }, [path, messages, userId, isEndInSight, isCovered]);

  const hasUnread = idsUnreadBy(userId, messages).some((id) => !told.current.has(id));
  return { hasUnread, error };
}

const idsUnreadBy = (userId: string, messages: readonly DirectMessage[]) =>
  messages
    .filter(({ recipient_id, read_at }) => recipient_id === userId && !read_at)
    .map(({ id }) => id);
