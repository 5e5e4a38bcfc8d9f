import { useEffect, useState } from "react";
import { assistantEndpoint, loadAssistantAccess } from "../../schoolAssistant";
import { installAssistantFetch } from "./assistantFetch";
import { loadAssistantScript } from "./loadAssistantScript";

/** Whether the school allows this user to use the assistant, and its script has loaded. */
export function useAssistant(userId: string): boolean {
  const [readyFor, setReadyFor] = useState("");

  useEffect(() => {
    let isCurrent = true;
    const prepare = async () => {
      const { enabled, allowed } = await loadAssistantAccess();
      if (enabled !== true || allowed !== true || !isCurrent) return;
      installAssistantFetch(assistantEndpoint);
      await loadAssistantScript();
      if (isCurrent) setReadyFor(userId);
    };
    // The screens also work without the assistant.
    prepare().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return readyFor === userId;
}
