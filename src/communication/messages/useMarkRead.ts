import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import type { DirectMessage } from "./directMessages";

/** Tells the school that the user has seen the messages shown; answers why it could not be told. */
export function useMarkRead(path: string, messages: readonly DirectMessage[] | undefined): string {
  const userId = useSchool().b.user.id;
  const told = useRef(new Set<string>());
  const [error, setError] = useState("");

  useEffect(() => {
    const unread = (messages ?? [])
      .filter((message) => message.recipient_id === userId && !message.read_at)
      .map(({ id }) => id);
    // Whoever comes back to the page loads the conversation again, and has seen it then.
    if (document.visibilityState !== "visible" || unread.every((id) => told.current.has(id)))
      return;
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
  }, [path, messages, userId]);

  return error;
}
