import { useEffect, useMemo } from "react";
import { Navigate, useLocation } from "react-router";
import { StudioPreferencesProvider } from "../assistant/preferences/StudioPreferencesProvider";
import { LoadingState } from "../core/kit/LoadingState";
import { stripLocalePrefix } from "../core/locale/locale";
import { SchoolContext } from "../core/school/SchoolContext";
import { LeaveQuestion } from "../core/unsaved/LeaveQuestion";
import { Layout } from "./Layout";
import { OtherAccountView } from "./OtherAccountView";
import { PageCover } from "./PageCover";
import { ReconnectView } from "./ReconnectView";
import { loadScreen } from "./screens";
import { keepSignInCodes, signInAddress } from "./signInAddress";
import { Toast } from "./Toast";
import { useBootstrap } from "./useBootstrap";
import { useToast } from "./useToast";

/** Everything under `/app`: the frame around the screen of the current address. */
export function Application() {
  const { bootstrap, error, signInState, load, signOut } = useBootstrap();
  const { notice, toast } = useToast();
  const { state } = useLocation();
  const school = useMemo(
    () => bootstrap && { b: bootstrap, refresh: load, toast },
    [bootstrap, load, toast],
  );

  useEffect(() => {
    // Loads the first screen in parallel with `/bootstrap`. If this fails, rendering tries again.
    loadScreen(stripLocalePrefix(location.pathname)).catch(() => {});
  }, []);

  useEffect(() => bootstrap && keepSignInCodes(bootstrap), [bootstrap]);

  if (signInState === "signedOut") {
    // `state` may name the page to return to. It must not reach the next user.
    return <Navigate to={signInAddress(bootstrap)} state={bootstrap ? null : state} replace />;
  }
  if (signInState === "otherUser") return <OtherAccountView />;
  const placeholder = error ? <ReconnectView error={error} onRetry={load} /> : <LoadingState />;
  if (!school) return placeholder;
  return (
    <SchoolContext value={school}>
      <StudioPreferencesProvider>
        <Layout signOut={signOut} />
        <Toast notice={notice} />
        <LeaveQuestion />
        {signInState === "unconfirmed" && <PageCover>{placeholder}</PageCover>}
      </StudioPreferencesProvider>
    </SchoolContext>
  );
}
