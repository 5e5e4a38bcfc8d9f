import { useEffect, useState } from "react";
import { tabStorage } from "../../../core/api/tabStorage";
import { assistantEndpoint, loadAssistantAccess } from "../../schoolAssistant";
import { installAssistantFetch } from "./assistantFetch";
import { loadAssistantScript } from "./loadAssistantScript";

/** Where the assistant's script stores the conversation for this tab. */
export const conversationEntry = `corvanta-assistant:${assistantEndpoint}` as const;

/** Whether the school allows this user to use the assistant, and its script has loaded. */
export function useAssistant(userId: string): boolean {
  const [readyFor, setReadyFor] = useState("");

  useEffect(() => {
    let isCurrent = true;
    const prepare = async () => {
      installAssistantFetch(assistantEndpoint);
      await loadAssistantScript();
      if (isCurrent) setReadyFor(userId);
    };
    const checkAccess = async () => {
      const { enabled, allowed } = await loadAssistantAccess();
      if (!isCurrent) return;
      if (enabled === true && allowed === true) return prepare();
      isCurrent = false;
      setReadyFor("");
    };
    // The screens also work without the assistant.
    checkAccess().catch(() => {});
    // After a reload, the conversation may tell the user where to find help. Show it even if the
    // access check is slow or fails.
    if (tabStorage.read(conversationEntry)) prepare().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return readyFor === userId;
}
