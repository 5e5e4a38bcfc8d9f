import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { useNavigate } from "react-router";
import { apiJson } from "../core/api/client";
import { csrfValue, sessionRestored } from "../core/api/session";
import { useBackOnline } from "../core/loading/useBackOnline";
import { isNativeApp } from "../core/phone/platform";

const PATIENCE = 3000;

/**
 * Redirects signed-in users to their school. Returns whether to wait for that: the start screen
 * must not flash up for them, nor appear late for others.
 */
export function useSignedInEntry(): boolean {
  const [isAwaited, setAwaited] = useState(() => isNativeApp || csrfValue() !== "");
  const navigate = useNavigate();
  const enter = useEffectEvent(() => navigate("/app", { replace: true }));
  // A user who opened the app offline is still signed in.
  const [tries, setTries] = useState(0);
  useBackOnline(useCallback(() => setTries((before) => before + 1), []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew.
  useEffect(() => {
    const closing = new AbortController();
    const show = () => setAwaited(false);
    const patience = setTimeout(show, PATIENCE);
    void sessionRestored.then(() => csrfValue() || show());
    apiJson("/auth/me", { signal: closing.signal }).then(enter, show);
    return () => {
      clearTimeout(patience);
      closing.abort();
    };
  }, [tries]);

  return isAwaited;
}
