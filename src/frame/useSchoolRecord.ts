import { useCallback, useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { hereAlready, readJson, takeAhead } from "../core/api/ahead";
import { ApiError, errorText } from "../core/api/apiError";
import { apiSend } from "../core/api/client";
import { leadAway } from "../core/api/heldScreen";
import { csrfCookie, loseSession } from "../core/api/session";
import { isPersonHere, personEntered, personLeft, sessionLost } from "../core/api/sessionEnd";
import { confirmSignIn, guardSignIn } from "../core/api/signInGuard";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";
import { hasUnsentInput } from "../core/unsaved/leaving";
import { loadStartView } from "../dashboards/start/startViews";
import { useReturn } from "./useReturn";

/**
 * Whose the browser's sign-in is: `own`, the user's; `unsure` until the server has told; `ended`; or
 * `taken` by someone else, in another tab.
 */
type SignIn = "own" | "unsure" | "ended" | "taken";

/** What the server knows of the signed-in user, for as long as the sign-in lasts. */
export function useSchoolRecord() {
  const [record, setRecord] = useState(firstRecord);
  const [error, setError] = useState("");
  const [signIn, setSignIn] = useState<SignIn>("own");
  const userId = useRef(record?.user.id ?? "");
  const isOpen = useRef(true);
  const answers = useRef(0);
  /** The browser had kept the page, and nobody has been confirmed since. */
  const isKept = useRef(false);

  const stop = useCallback((how: "ended" | "taken") => {
    if (!isKept.current) return leadAway(() => setSignIn(how));
    // Such a page goes on for the same person only, and else starts anew. Its forms go first: they
    // would ask about what was typed.
    flushSync(() => setRecord(undefined));
    location.reload();
    return new Promise<never>(() => {});
  }, []);

  /** Asks who is signed in; fails unless this tab may go on for them. */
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
    // Whoever comes next has a frame of their own, which a late answer must not disturb.
    if (isOther || !isOpen.current) {
      // A refusal: what waited for the answer has not been sent.
      throw new ApiError("W tej przeglądarce zalogowano się na inne konto.", 403);
    }
    const isFirst = userId.current === "";
    isKept.current = false;
    userId.current = id;
    personEntered(id);
    await confirmSignIn(cookie);
    // Drawn without it, the start screen would show that it waits, and React keeps such a picture
    // longer than it has to.
    if (isFirst) await loadStartView(stripLocalePrefix(location.pathname), answer.user);
    // Meanwhile a colleague's sign-in may have stopped the tab.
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
      // Nobody is sent away from a form that is still open; it says itself why it was refused.
      onLost: () => void (hasUnsentInput() || load()),
    });
    if (userId.current) takeAhead("/bootstrap");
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
      // A sign-in that has already ended leaves nothing to end but this screen.
      if (!isSignedOut(failure)) throw failure;
    }
    // Word of the end may have come before the answer, as if the sign-in had run out by itself.
    if (isPersonHere(userId.current)) personLeft();
    setSignIn("ended");
  }, []);

  return { record, error, signIn, load, signOut };
}

/** What has come with the page itself is drawn at once, and nothing has to say that it waits. */
function firstRecord(): Bootstrap | undefined {
  const cookie = csrfCookie();
  const record = hereAlready<Bootstrap>("/bootstrap");
  if (!record) return undefined;
  personEntered(record.user.id);
  void confirmSignIn(cookie);
  return record;
}

const isSignedOut = (failure: unknown) =>
  failure instanceof ApiError && (failure.status === 401 || failure.code === "MFA_REQUIRED");
