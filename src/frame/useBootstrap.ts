import { useCallback, useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { ApiError, errorText } from "../core/api/apiError";
import { apiSend } from "../core/api/client";
import { leaveWhenReleased } from "../core/api/holdScreen";
import { prefetchedData, readJson, takePrefetched } from "../core/api/prefetch";
import { csrfCookie, expireSession } from "../core/api/session";
import { confirmSignIn, guardSignIn } from "../core/api/signInGuard";
import { clearTabUser, endSession, isTabUser, setTabUser } from "../core/api/tabUser";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";
import { hasUnsentInput } from "../core/unsaved/leaving";
import { loadStartView } from "../dashboards/start/startViews";
import { useReturnToPage } from "./useReturnToPage";

/**
 * Who is signed in in this browser: `own`, this tab's user; `unsure`, the same until the server has
 * confirmed it; `ended`, nobody; `other`, someone else, in another tab.
 */
type SignIn = "own" | "unsure" | "ended" | "other";

/** Loads the user, their school and permissions, and follows who is signed in in this browser. */
export function useBootstrap() {
  const [bootstrap, setBootstrap] = useState(prefetchedBootstrap);
  const [error, setError] = useState("");
  const [signIn, setSignIn] = useState<SignIn>("own");
  const userId = useRef(bootstrap?.user.id ?? "");
  const isOpen = useRef(true);
  const responses = useRef(0);
  /** The page came from the browser's cache, and the server has not confirmed the user yet. */
  const isFromCache = useRef(false);

  const stop = useCallback((how: "ended" | "other") => {
    if (!isFromCache.current) return leaveWhenReleased(() => setSignIn(how));
    // The page from the cache belongs to an earlier user: reload it. Remove the forms and another
    // user's unsent input first, or the browser would ask about them.
    flushSync(() => setBootstrap(undefined));
    if (how === "other") clearTabUser();
    location.reload();
    return new Promise<never>(() => {});
  }, []);

  /** Asks who is signed in. Rejects unless it is still this tab's user. */
  const checkUser = useCallback(async () => {
    const cookie = csrfCookie();
    const request = readJson<Bootstrap>("/bootstrap");
    const response = await request.catch(async (failure) => {
      if (isSignedOut(failure)) await stop("ended");
      throw failure;
    });
    responses.current += 1;
    const responseNumber = responses.current;
    const { id } = response.user;
    const isOtherUser = userId.current !== "" && userId.current !== id;
    if (isOtherUser) {
      endSession();
      await stop("other");
    }
    // After this component has unmounted, a late response must not change the next user's data.
    if (isOtherUser || !isOpen.current) {
      // With a 4xx status, forms know that the requests that waited for this were not sent.
      throw new ApiError("W tej przeglądarce zalogowano się na inne konto.", 403);
    }
    const isFirst = userId.current === "";
    isFromCache.current = false;
    userId.current = id;
    setTabUser(id);
    await confirmSignIn(cookie);
    // Load the start screen's module first. Otherwise React would show the loading state for longer
    // than necessary.
    if (isFirst) await loadStartView(stripLocalePrefix(location.pathname), response.user);
    // A colleague may have signed in in the meantime.
    if (responseNumber !== responses.current) return;
    setBootstrap(response);
    setSignIn("own");
  }, [stop]);

  const load = useCallback(async () => {
    setError("");
    await checkUser().catch((failure) => setError(errorText(failure)));
  }, [checkUser]);

  useEffect(() => {
    isOpen.current = true;
    const unguard = guardSignIn({
      checkUser,
      // Don't leave a form with unsaved input: it shows the error itself.
      onSessionLost: () => void (hasUnsentInput() || load()),
    });
    if (userId.current) takePrefetched("/bootstrap");
    else void load();
    return () => {
      isOpen.current = false;
      unguard();
    };
  }, [checkUser, load]);

  useReturnToPage(
    useCallback(
      (fromCache) => {
        const check = () => {
          isFromCache.current ||= fromCache;
          setSignIn("unsure");
          void load();
        };
        if (fromCache) check();
        else leaveWhenReleased(check);
      },
      [load],
    ),
  );

  useEffect(() => {
    const expire = () => {
      void stop("ended");
      void expireSession();
    };
    window.addEventListener("vs:session-expired", expire);
    return () => window.removeEventListener("vs:session-expired", expire);
  }, [stop]);

  const signOut = useCallback(async () => {
    try {
      await apiSend("/auth/logout", {});
    } catch (failure) {
      // If the session has already ended, only the screen has to close.
      if (!isSignedOut(failure)) throw failure;
    }
    // The live stream may have reported the end first, as if the session had expired.
    if (isTabUser(userId.current)) clearTabUser();
    setSignIn("ended");
  }, []);

  return { bootstrap, error, signIn, load, signOut };
}

/** If the response has already arrived, the application renders at once, without a loading state. */
function prefetchedBootstrap(): Bootstrap | undefined {
  const cookie = csrfCookie();
  const bootstrap = prefetchedData<Bootstrap>("/bootstrap");
  if (!bootstrap) return undefined;
  setTabUser(bootstrap.user.id);
  void confirmSignIn(cookie);
  return bootstrap;
}

const isSignedOut = (failure: unknown) =>
  failure instanceof ApiError && (failure.status === 401 || failure.code === "MFA_REQUIRED");
