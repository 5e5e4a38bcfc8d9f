import { useCallback, useEffect, useState } from "react";
import { ApiError, errorText } from "../core/api/apiError";
import { apiJson, apiSend } from "../core/api/client";
import { loseSession, sessionGeneration } from "../core/api/session";
import { personEntered } from "../core/api/sessionEnd";
import type { Bootstrap } from "../core/school/bootstrap";

/** What the server knows of the signed-in user, for as long as the sign-in lasts. */
export function useSchoolRecord() {
  const [record, setRecord] = useState<Bootstrap>();
  const [error, setError] = useState("");
  const [signedOut, setSignedOut] = useState(false);

  const load = useCallback(async () => {
    setError("");
    const generation = sessionGeneration();
    try {
      const answer = await apiJson<Bootstrap>("/bootstrap");
      if (generation !== sessionGeneration()) return;
      personEntered(answer.user.id);
      setRecord(answer);
    } catch (failure) {
      if (isSignedOut(failure)) setSignedOut(true);
      else setError(errorText(failure));
    }
  }, []);

  useEffect(() => {
    void load();
  }, [load]);

  useEffect(() => {
    const expire = () => {
      setSignedOut(true);
      void loseSession();
    };
    window.addEventListener("vs:session-expired", expire);
    return () => window.removeEventListener("vs:session-expired", expire);
  }, []);

  const signOut = useCallback(async () => {
    try {
      await apiSend("/auth/logout", {});
    } catch (failure) {
      // A sign-in that has already ended leaves nothing to end but this screen.
      if (!isSignedOut(failure)) throw failure;
    }
    setSignedOut(true);
  }, []);

  return { record, error, signedOut, load, signOut };
}

const isSignedOut = (failure: unknown) =>
  failure instanceof ApiError && (failure.status === 401 || failure.code === "MFA_REQUIRED");
