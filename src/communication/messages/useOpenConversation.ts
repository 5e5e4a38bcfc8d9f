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
  const stepsFromList = isOpen ? readStepsFromList(state) : 0;

  return {
    threadId,
    broadcastId,
    /** The ID of the open conversation or group message; empty if only the list is open. */
    openId,
    /**
     * Opening a conversation from the list adds a history entry, and another conversation replaces
     * it, so that the phone's Back button returns to the list. With `fromBroadcast`, Back returns
     * to the group message first.
     */
    open(kind: Kind, id: string, fromBroadcast = false) {
      const addsEntry = !isOpen || fromBroadcast;
      // If a link has opened the conversation, there is no list before it in the history.
      const hasList = !isOpen || stepsFromList > 0;
      const search = `?${new URLSearchParams({ [kind]: id })}`;
      const steps = addsEntry && hasList ? stepsFromList + 1 : stepsFromList;
      navigate({ search }, { replace: !addsEntry, state: { stepsFromList: steps } });
    },
    close() {
      // Going back, instead of adding an entry, keeps Back from opening the conversation again.
      if (stepsFromList) navigate(-stepsFromList);
      else navigate({ search: "" }, { replace: true });
    },
  };
}

/** The number of history entries between the list and the open conversation. */
function readStepsFromList(state: unknown): number {
  const isOurs = typeof state === "object" && state !== null && "stepsFromList" in state;
  return isOurs && typeof state.stepsFromList === "number" ? state.stepsFromList : 0;
}
