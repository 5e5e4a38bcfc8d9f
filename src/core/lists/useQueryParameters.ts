import { useCallback, useEffect, useState } from "react";
import { useLocation, useNavigate } from "react-router";
import { useLatest } from "../useLatest";

/** Some browsers reject more than three changes of the address in a second. */
const PAUSE = 350;

/**
 * - `step`: adds a history entry, so Back returns to the previous state.
 * - `inPlace`: replaces the history entry.
 * - `typing`: replaces it after the user pauses.
 */
type HistoryMode = "step" | "inPlace" | "typing";

/**
 * Query parameters for a list's filters and its open entry, so that the address opens the same
 * view.
 */
export function useQueryParameters() {
  const { search, key } = useLocation();
  const navigate = useNavigate();
  const [typed, setTyped] = useState({ key, search });
  const shown = typed.key === key ? typed.search : search;
  const latest = useLatest({ search, key, shown, navigate });

  useEffect(() => {
    if (shown === search) return;
    const timer = setTimeout(() => navigate({ search: shown }, { replace: true }), PAUSE);
    return () => clearTimeout(timer);
  }, [shown, search, navigate]);

  /** Changes these parameters and keeps the others; an empty value removes one. */
  const change = useCallback(
    (changed: Record<string, string>, mode: HistoryMode) => {
      const { search, key, shown, navigate } = latest.current;
      const parameters = new URLSearchParams(shown);
      for (const [name, value] of Object.entries(changed)) {
        if (value) parameters.set(name, value);
        else parameters.delete(name);
      }
      const query = parameters.toString();
      const next = query && `?${query}`;
      if (mode === "typing") {
        setTyped({ key, search: next });
        return;
      }
      // First save typed text in the current history entry, so that Back restores it.
      if (mode === "step" && shown !== search) navigate({ search: shown }, { replace: true });
      navigate({ search: next }, { replace: mode === "inPlace" });
    },
    [latest],
  );

  const parameters = new URLSearchParams(shown);
  return { read: (name: string) => parameters.get(name) ?? "", change };
}
