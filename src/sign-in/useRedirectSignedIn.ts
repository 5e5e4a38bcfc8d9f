import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { useNavigate } from "react-router";
import { apiJson } from "../core/api/client";
import { csrfValue, sessionRestored } from "../core/api/session";
import { useBackOnline } from "../core/loading/useBackOnline";
import { isNativeApp } from "../core/phone/platform";

const MAX_WAIT = 3000;

/**
 * Redirects signed-in users to the application. Returns true while the user may be signed in: show
 * a loading state then, not the start screen.
 */
export function useRedirectSignedIn(): boolean {
  const [isWaiting, setIsWaiting] = useState(() => isNativeApp || csrfValue() !== "");
  const navigate = useNavigate();
  const enter = useEffectEvent(() => navigate("/app", { replace: true }));
  // A user who opened the app offline may be signed in, so ask the server again once the device is
  // online.
  const [tries, setTries] = useState(0);
  useBackOnline(useCallback(() => setTries((before) => before + 1), []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try sends a new request.
  useEffect(() => {
    const controller = new AbortController();
    const stopWaiting = () => setIsWaiting(false);
    const timeout = setTimeout(stopWaiting, MAX_WAIT);
    // Every sign-in has a CSRF value, so without one there is no need to wait for the response.
    void sessionRestored.then(() => csrfValue() || stopWaiting());
    apiJson("/auth/me", { signal: controller.signal }).then(enter, stopWaiting);
    return () => {
      clearTimeout(timeout);
      controller.abort();
    };
  }, [tries]);

  return isWaiting;
}
