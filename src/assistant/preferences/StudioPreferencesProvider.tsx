import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { ApiError, errorText } from "../../core/api/apiError";
import { apiJson, apiSend } from "../../core/api/client";
import { useBackOnline } from "../../core/loading/useBackOnline";
import {
  defaultStudioPreferences,
  type StudioPreferences,
  type StudioResponse,
} from "./studioPreferences";
import { StudioPreferencesContext } from "./useStudioPreferences";
import "./StudioPreferencesProvider.css";

/** Provides the user's preferences to all screens and applies them to its content. */
export function StudioPreferencesProvider({ children }: { children: ReactNode }) {
  const [preferences, setPreferences] = useState(defaultStudioPreferences);
  const [canReadAloud, setCanReadAloud] = useState(false);
  const [ready, setReady] = useState(false);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  // A second click may come before React has rendered `busy`.
  const isSaving = useRef(false);

  // Ignore a response that is older than the current preferences.
  const showNewest = useCallback((received: StudioPreferences) => {
    // A response without preferences must throw here, where the error is caught, not during
    // rendering.
    const { revision } = received;
    setPreferences((current) => (revision < current.revision ? current : received));
  }, []);

  const reload = useCallback(async () => {
    try {
      const studio = await apiJson<StudioResponse>("/studio");
      showNewest(studio.preferences);
      setCanReadAloud(studio.voiceBridgeConfigured);
      setReady(true);
      setError("");
    } catch (failure) {
      setError(errorText(failure));
    }
  }, [showNewest]);
  useEffect(() => void reload(), [reload]);
  useBackOnline(ready ? undefined : reload);

  const save = useCallback(
    async (change: Partial<StudioPreferences>) => {
      if (!ready || isSaving.current) return;
      isSaving.current = true;
      setBusy(true);
      setError("");
      try {
        const body = { ...preferences, ...change, revision: preferences.revision };
        showNewest((await apiSend<StudioResponse>("/studio/preferences", body, "PUT")).preferences);
      } catch (failure) {
        setError(errorText(failure));
        if (failure instanceof ApiError && failure.status === 409) await reload();
        throw failure;
      } finally {
        isSaving.current = false;
        setBusy(false);
      }
    },
    [ready, preferences, showNewest, reload],
  );

  const value = useMemo(
    () => ({ preferences, save, ready, busy, error, canReadAloud, reload }),
    [preferences, save, ready, busy, error, canReadAloud, reload],
  );
  return (
    <StudioPreferencesContext value={value}>
      <div
        className={preferences.contrast ? "experience-root high-contrast" : "experience-root"}
        data-motion={preferences.motion ? "full" : "reduced"}
      >
        {children}
      </div>
    </StudioPreferencesContext>
  );
}
