import { useEffect, useState } from "react";
import { assistantEndpoint, loadAssistantAccess } from "../schoolAssistant";
import { installAssistantFetch } from "./assistantFetch";
import { loadAssistantScript } from "./loadAssistantScript";

/** Whether the school lets this user talk to the assistant, and its script is there. */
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
    // The screens do without it.
    prepare().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return readyFor === userId;
}
