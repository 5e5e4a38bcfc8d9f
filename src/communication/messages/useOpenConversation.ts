import { useLocation, useNavigate, useSearchParams } from "react-router";

type Kind = "thread" | "broadcast";

/** The conversation or group message in the page's address. */
export function useOpenConversation() {
  const [address] = useSearchParams();
  const { state } = useLocation();
  const navigate = useNavigate();
  const threadId = address.get("thread") ?? "";
  const broadcastId = threadId ? "" : (address.get("broadcast") ?? "");
  const openId = threadId || broadcastId;
  const isOpen = openId !== "";
  const above = isOpen ? stepsFromList(state) : 0;

  return {
    threadId,
    broadcastId,
    /** The ID of either one; empty if only the list is open. */
    openId,
    /**
     * Opening a conversation from the list adds a history entry, and another conversation replaces
     * it, so that the phone's Back button returns to the list. With `within`, Back returns to the
     * group message first.
     */
    open(kind: Kind, id: string, within = false) {
      const isStep = !isOpen || within;
      // If a link has opened the conversation, there is no list before it in the history.
      const hasList = !isOpen || above > 0;
      const search = `?${new URLSearchParams({ [kind]: id })}`;
      const next = { above: isStep && hasList ? above + 1 : above };
      navigate({ search }, { replace: !isStep, state: next });
    },
    close() {
      // Going back, instead of adding an entry, keeps Back from opening the conversation again.
      if (above) navigate(-above);
      else navigate({ search: "" }, { replace: true });
    },
  };
}

/** The number of history entries between the list and the open conversation. */
function stepsFromList(state: unknown): number {
  const isOurs = typeof state === "object" && state !== null && "above" in state;
  return isOurs && typeof state.above === "number" ? state.above : 0;
}
