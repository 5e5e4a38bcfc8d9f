import { useLocation, useNavigate, useSearchParams } from "react-router";

type Kind = "thread" | "broadcast";

/** The conversation or the group message that the address names. */
export function useOpenConversation() {
  const [address] = useSearchParams();
  const { state } = useLocation();
  const navigate = useNavigate();
  const threadId = address.get("thread") ?? "";
  const broadcastId = threadId ? "" : (address.get("broadcast") ?? "");
  const openId = threadId || broadcastId;
  const isOpen = openId !== "";
  const above = isOpen ? stepsAbove(state) : 0;

  return {
    threadId,
    broadcastId,
    /** Of either; empty while the list alone is shown. */
    openId,
    /**
     * From the list a conversation opens as a step forward, and another takes its place: the phone's
     * Back returns to the list. What is opened `within` a group message leads back to that.
     */
    open(kind: Kind, id: string, within = false) {
      const isStep = !isOpen || within;
      // What was opened by a link has no list below it.
      const hasList = !isOpen || above > 0;
      const search = `?${new URLSearchParams({ [kind]: id })}`;
      const next = { above: isStep && hasList ? above + 1 : above };
      navigate({ search }, { replace: !isStep, state: next });
    },
    close() {
      // Going back leaves no conversation in the history that Back would open again.
      if (above) navigate(-above);
      else navigate({ search: "" }, { replace: true });
    },
  };
}

/** How many steps of the history lead from the list to what is open. */
function stepsAbove(state: unknown): number {
  const isOurs = typeof state === "object" && state !== null && "above" in state;
  return isOurs && typeof state.above === "number" ? state.above : 0;
}
