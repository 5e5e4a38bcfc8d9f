import { useCallback, useEffect, useRef, useState } from "react";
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
 * Whether this tab's user is still signed in. `unconfirmed`: the server has to confirm it first;
 * `signedOut`: nobody is signed in; `otherUser`: someone else has signed in in another tab.
 */
type SignInState = "signedIn" | "unconfirmed" | "signedOut" | "otherUser";

/** In milliseconds. Each change at the school is an event, and there can be dozens in a minute. */
const RELOAD_INTERVAL = 300_000;

/** Loads the user, their school and permissions, and follows who is signed in in this browser. */
export function useBootstrap() {
  const [bootstrap, setBootstrap] = useState(prefetchedBootstrap);
  const [error, setError] = useState("");
  const [signInState, setSignInState] = useState<SignInState>("signedIn");
  const userId = useRef(bootstrap?.user.id ?? "");
  const isMounted = useRef(true);
  /** When the newest request with a response was sent. */
  const newest = useRef(0);
  const isSigningOut = useRef(false);

  // A screen can delay this while it shows something that the user can't read anywhere else.
  const stop = useCallback(
    (reason: "signedOut" | "otherUser") => leaveWhenReleased(() => setSignInState(reason)),
    [],
  );

  /** Asks the server who is signed in. Rejects unless it is still this tab's user. */
  const checkUser = useCallback(async () => {
    const cookie = csrfCookie();
    const sentAt = performance.now();
    const request = readJson<Bootstrap>("/bootstrap");
    const response = await request.catch((failure) => {
      if (isSignedOut(failure)) stop("signedOut");
      throw failure;
    });
    newest.current = Math.max(newest.current, sentAt);
    const { id } = response.user;
    const isOtherUser = userId.current !== "" && userId.current !== id;
    if (isOtherUser) {
      endSession();
      stop("otherUser");
    }
    // After this component has unmounted, a late response must not change the next user's data.
    if (isOtherUser || !isMounted.current) {
      // With a 4xx status, forms know that the requests that waited for this check were not sent.
      throw new ApiError("W tej przeglądarce zalogowano się na inne konto.", 403);
    }
    const isFirst = userId.current === "";
    userId.current = id;
    setTabUser(id);
    await confirmSignIn(cookie);
    // Load the start screen's module first. Otherwise React would show the loading state for longer
    // than necessary.
    if (isFirst) await loadStartView(stripLocalePrefix(location.pathname), response.user);
    // A slow response must not replace a newer one, which may have a class that the user has added.
    if (sentAt < newest.current) return;
    setBootstrap(response);
    setSignInState("signedIn");
  }, [stop]);

  const load = useCallback(async () => {
    setError("");
    await checkUser().catch((failure) => setError(errorText(failure)));
  }, [checkUser]);

  useEffect(() => {
    isMounted.current = true;
    const unguard = guardSignIn({
      checkUser,
      // Don't leave a form with unsaved input: it shows the error itself.
      onSessionLost: () => void (hasUnsentInput() || load()),
    });
    // The first render has used the prefetched response: remove it, so that `load` sends a request.
    if (userId.current) takePrefetched("/bootstrap");
    else void load();
    return () => {
      isMounted.current = false;
      unguard();
    };
  }, [checkUser, load]);

  // The user's classes, pupils or children may have changed, too.
  useEffect(() => {
    let lastReload = Date.now();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const reload = () => {
      lastReload = Date.now();
      timer = undefined;
      void load();
    };
    // Changes come in groups, such as several new pupils. So the last one must be loaded, too.
    const reloadSoon = () => {
      timer ??= setTimeout(reload, lastReload + RELOAD_INTERVAL - Date.now());
    };
    window.addEventListener("vs:school", reloadSoon);
    return () => {
      clearTimeout(timer);
      window.removeEventListener("vs:school", reloadSoon);
    };
  }, [load]);

  useReturnToPage(
    useCallback(() => {
      leaveWhenReleased(() => {
        setSignInState("unconfirmed");
        void load();
      });
    }, [load]),
  );

  useEffect(() => {
    const expire = () => {
      // The live stream may report it before `signOut` has its response. An expired session would
      // keep the user's unsent input, and the sign-in page would know their codes.
      if (isSigningOut.current) return;
      stop("signedOut");
      void expireSession();
    };
    window.addEventListener("vs:session-expired", expire);
    return () => window.removeEventListener("vs:session-expired", expire);
  }, [stop]);

  const signOut = useCallback(async () => {
    isSigningOut.current = true;
    try {
      await apiSend("/auth/logout", {});
    } catch (failure) {
      // If the session has already ended, only the screen has to close.
      if (!isSignedOut(failure)) throw failure;
    } finally {
      isSigningOut.current = false;
    }
    // The request has cleared the user's data, unless another one reported the end of the session
    // first.
    if (isTabUser(userId.current)) clearTabUser();
    setSignInState("signedOut");
  }, []);

  return { bootstrap, error, signInState, load, signOut };
}

/**
 * If the response has already arrived, the application renders at once, without a loading state.
 */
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
