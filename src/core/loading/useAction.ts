import { useRef, useState } from "react";
import { ApiError, type ApiIssue, errorText } from "../api/apiError";
import { useTurn } from "./OneAtATime";
import { useHeldFocus } from "./useHeldFocus";

export type Action = ReturnType<typeof useAction>;

/** The form that an action sends: it keeps what was typed until the school has it. */
interface SentForm {
  /** Called with what settles as the action ends, whoever still looks at it then. */
  started?: (outcome: Promise<unknown>) => void;
  done: () => void;
  failed: () => void;
}

/**
 * Runs one action at a time, such as a request, and keeps what the screen shows of it. A write that
 * carries a `requestId` goes through `useWrite`.
 */
export function useAction() {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const [issues, setIssues] = useState<ApiIssue[]>([]);
  const [isStale, setStale] = useState(false);
  // A second press arrives before React has drawn the first one's `busy`.
  const running = useRef(false);
  const form = useRef<SentForm>(undefined);
  const turn = useTurn();

  useHeldFocus(busy);

  /** Answers what the action did, or nothing when it failed or another one is under way. */
  async function run<Answer>(act: () => Promise<Answer>): Promise<{ answer: Answer } | undefined> {
    if (running.current || !turn.take()) return undefined;
    // The answer may come when another form has taken this one's place.
    const sent = form.current;
    const outcome = (async () => act())();
    sent?.started?.(outcome);
    try {
      return await follow(outcome, sent);
    } finally {
      turn.leave();
    }
  }

  /** Shows an action that is already on its way, such as one whose form was left and opened again. */
  async function follow<Answer>(
    outcome: Promise<Answer>,
    sent?: SentForm,
  ): Promise<{ answer: Answer } | undefined> {
    running.current = true;
    setBusy(true);
    clear();
    try {
      const answer = await outcome;
      sent?.done();
      return { answer };
    } catch (failure) {
      sent?.failed();
      setError(errorText(failure));
      if (failure instanceof ApiError) {
        setIssues(failure.issues ?? []);
        setStale(failure.code === "VERSION_CONFLICT");
      }
      return undefined;
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  /** What went wrong before concerns nobody any more. */
  function clear(): void {
    setError("");
    setIssues([]);
    setStale(false);
  }

  return {
    busy,
    error,
    issues,
    /** The last action was refused, since someone else had changed the same before. */
    isStale,
    run,
    follow,
    showError: setError,
    clear,
    form,
  };
}
