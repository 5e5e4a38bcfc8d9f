import { useCallback, useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { ApiError, errorText } from "../core/api/apiError";
import { apiSend } from "../core/api/client";
import { leadAway } from "../core/api/heldScreen";
import { prefetchedData, readJson, takePrefetched } from "../core/api/prefetch";
import { csrfCookie, loseSession } from "../core/api/session";
import { isPersonHere, personEntered, personLeft, sessionLost } from "../core/api/sessionEnd";
import { confirmSignIn, guardSignIn } from "../core/api/signInGuard";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";
import { hasUnsentInput } from "../core/unsaved/leaving";
import { loadStartView } from "../dashboards/start/startViews";
import { useReturn } from "./useReturn";

/**
 * Who is signed in: `own`, this tab's user; `unsure`, until the server has confirmed it; `ended`,
 * nobody; `taken`, someone else, in another tab.
 */
type SignIn = "own" | "unsure" | "ended" | "taken";

/** The signed-in user's record, for as long as the session lasts. */
export function useSchoolRecord() {
  const [record, setRecord] = useState(firstRecord);
  const [error, setError] = useState("");
  const [signIn, setSignIn] = useState<SignIn>("own");
  const userId = useRef(record?.user.id ?? "");
  const isOpen = useRef(true);
  const answers = useRef(0);
  /** The page came from the browser's cache, and the server has not confirmed the user yet. */
  const isKept = useRef(false);

  const stop = useCallback((how: "ended" | "taken") => {
    if (!isKept.current) return leadAway(() => setSignIn(how));
    // Reload for anyone but the same user. Remove the forms first: they would ask about unsaved
    // input.
    flushSync(() => setRecord(undefined));
    location.reload();
    return new Promise<never>(() => {});
  }, []);

  /** Asks who is signed in. Rejects unless it is still this tab's user. */
  const ask = useCallback(async () => {
    const cookie = csrfCookie();
    const asked = readJson<Bootstrap>("/bootstrap");
    const answer = await asked.catch(async (failure) => {
      if (isSignedOut(failure)) await stop("ended");
      throw failure;
    });
    answers.current += 1;
    const turn = answers.current;
    const { id } = answer.user;
    const isOther = userId.current !== "" && userId.current !== id;
    if (isOther) {
      sessionLost();
      await stop("taken");
    }
    // The next user has a frame of their own, which a late response must not change.
    if (isOther || !isOpen.current) {
      // A status makes it a refusal: requests that waited for this were not sent.
      throw new ApiError("W tej przeglądarce zalogowano się na inne konto.", 403);
    }
    const isFirst = userId.current === "";
    isKept.current = false;
    userId.current = id;
    personEntered(id);
    await confirmSignIn(cookie);
    // Without its module, the start screen would first render its loading state, and React would
    // keep that for longer than necessary.
    if (isFirst) await loadStartView(stripLocalePrefix(location.pathname), answer.user);
    // A colleague may have signed in in the meantime.
    if (turn !== answers.current) return;
    setRecord(answer);
    setSignIn("own");
  }, [stop]);

  const load = useCallback(async () => {
    setError("");
    await ask().catch((failure) => setError(errorText(failure)));
  }, [ask]);

  useEffect(() => {
    isOpen.current = true;
    const unguard = guardSignIn({
      ask,
      // Don't leave a form with unsaved input: it shows the error itself.
      onLost: () => void (hasUnsentInput() || load()),
    });
    if (userId.current) takePrefetched("/bootstrap");
    else void load();
    return () => {
      isOpen.current = false;
      unguard();
    };
  }, [ask, load]);

  useReturn(
    useCallback(
      (kept) => {
        const check = () => {
          isKept.current ||= kept;
          setSignIn("unsure");
          void load();
        };
        if (kept) check();
        else leadAway(check);
      },
      [load],
    ),
  );

  useEffect(() => {
    const expire = () => {
      void stop("ended");
      void loseSession();
    };
    window.addEventListener("vs:session-expired", expire);
    return () => window.removeEventListener("vs:session-expired", expire);
  }, [stop]);

  const signOut = useCallback(async () => {
    try {
      await apiSend("/auth/logout", {});
    } catch (failure) {
      // If the session has already ended, only this screen is left to close.
      if (!isSignedOut(failure)) throw failure;
    }
    // The live stream may have reported the end first, as if the session had expired.
    if (isPersonHere(userId.current)) personLeft();
    setSignIn("ended");
  }, []);

  return { record, error, signIn, load, signOut };
}

/** The record that came with the page renders at once, without a loading state. */
function firstRecord(): Bootstrap | undefined {
  const cookie = csrfCookie();
  const record = prefetchedData<Bootstrap>("/bootstrap");
  if (!record) return undefined;
  personEntered(record.user.id);
  void confirmSignIn(cookie);
  return record;
}

const isSignedOut = (failure: unknown) =>
  failure instanceof ApiError && (failure.status === 401 || failure.code === "MFA_REQUIRED");
