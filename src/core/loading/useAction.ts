import { useRef, useState } from "react";
import { ApiError, type ApiIssue, errorText, isVersionConflict } from "../api/apiError";
import { useActionLock } from "./ActionLock";
import { useFocusAfterAction } from "./useFocusAfterAction";

export type Action = ReturnType<typeof useAction>;

/** The form that the action sends. It keeps the input until the server has it. */
interface SentForm {
  /** Called with a promise that settles when the action ends, even after the form has closed. */
  started?: (outcome: Promise<unknown>) => void;
  done: () => void;
  failed: () => void;
}

/**
 * Runs one action at a time, such as a request, and has its state for the screen. Use `useWrite`
 * for writes with a `requestId`.
 */
export function useAction() {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const [issues, setIssues] = useState<ApiIssue[]>([]);
  const [isStale, setStale] = useState(false);
  // A second click can come before React has rendered `busy`.
  const running = useRef(false);
  const sentForm = useRef<SentForm>(undefined);
  const { lock, unlock } = useActionLock();

  useFocusAfterAction(busy);

  /** Returns the action's result, or undefined if it failed or another one is running. */
  async function run<Result>(act: () => Promise<Result>): Promise<{ result: Result } | undefined> {
    if (running.current || !lock()) return undefined;
    // When the response comes, another form may have replaced this one.
    const sent = sentForm.current;
    const outcome = (async () => act())();
    sent?.started?.(outcome);
    try {
      return await follow(outcome, sent);
    } finally {
      unlock();
    }
  }

  /**
   * Shows the state of an action that is already running, for example after its form was closed and
   * opened again.
   */
  async function follow<Result>(
    outcome: Promise<Result>,
    sent?: SentForm,
  ): Promise<{ result: Result } | undefined> {
    running.current = true;
    setBusy(true);
    clear();
    try {
      const result = await outcome;
      sent?.done();
      return { result };
    } catch (failure) {
      sent?.failed();
      setError(errorText(failure));
      if (failure instanceof ApiError) {
        setIssues(failure.issues ?? []);
        setStale(isVersionConflict(failure));
      }
      return undefined;
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  /** Removes the last error. */
  function clear(): void {
    setError("");
    setIssues([]);
    setStale(false);
  }

  return {
    busy,
    error,
    issues,
    /** The last action was rejected because someone else had changed the same data. */
    isStale,
    run,
    follow,
    showError: setError,
    clear,
    sentForm,
  };
}
