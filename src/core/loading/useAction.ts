import { useLayoutEffect, useRef, useState } from "react";
import { ApiError, type ApiIssue, errorText } from "../api/apiError";

export type Action = ReturnType<typeof useAction>;

/** The form that an action sends: it keeps what was typed until the school has it. */
export interface SentForm {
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
  // A second press arrives before React has drawn the first one's `busy`.
  const running = useRef(false);
  const focused = useRef<Element>(null);
  const form = useRef<SentForm>(undefined);

  useLayoutEffect(() => {
    // Locked controls lose the keyboard, which would start again at the top of the page.
    const lost = !busy && document.activeElement === document.body;
    if (lost && focused.current instanceof HTMLElement)
      focused.current.focus({ preventScroll: true });
    focused.current = busy ? document.activeElement : null;
  }, [busy]);

  /** Answers what the action did, or nothing when it failed or another one is under way. */
  async function run<Answer>(act: () => Promise<Answer>): Promise<{ answer: Answer } | undefined> {
    if (running.current) return undefined;
    running.current = true;
    // The answer may come when another form has taken this one's place.
    const sent = form.current;
    setBusy(true);
    setError("");
    setIssues([]);
    try {
      const answer = await act();
      sent?.done();
      return { answer };
    } catch (failure) {
      sent?.failed();
      setError(errorText(failure));
      setIssues((failure instanceof ApiError && failure.issues) || []);
      return undefined;
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  return { busy, error, issues, run, showError: setError, form };
}
