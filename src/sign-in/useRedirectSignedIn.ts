import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { useNavigate } from "react-router";
import { apiJson } from "../core/api/client";
import { csrfValue, sessionRestored } from "../core/api/session";
import { useBackOnline } from "../core/loading/useBackOnline";
import { isNativeApp } from "../core/phone/platform";

const MAX_WAIT = 3000;

/**
 * Redirects signed-in users to the application. Returns whether to show a loading state meanwhile, so
 * that they don't see the start screen for a moment. Other users see it only briefly.
 */
export function useRedirectSignedIn(): boolean {
  const [isWaiting, setIsWaiting] = useState(() => isNativeApp || csrfValue() !== "");
  const navigate = useNavigate();
  const enter = useEffectEvent(() => navigate("/app", { replace: true }));
  // A user who opened the app offline may be signed in, so ask the server again once it is online.
  const [tries, setTries] = useState(0);
  useBackOnline(useCallback(() => setTries((before) => before + 1), []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try sends a new request.
  useEffect(() => {
    const closing = new AbortController();
    const stopWaiting = () => setIsWaiting(false);
    const patience = setTimeout(stopWaiting, MAX_WAIT);
    void sessionRestored.then(() => csrfValue() || stopWaiting());
    apiJson("/auth/me", { signal: closing.signal }).then(enter, stopWaiting);
    return () => {
      clearTimeout(patience);
      closing.abort();
    };
  }, [tries]);

  return isWaiting;
}
