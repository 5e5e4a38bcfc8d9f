import { useEffect, useMemo } from "react";
import { Navigate, useLocation } from "react-router";
import { StudioPreferencesProvider } from "../assistant/preferences/StudioPreferencesProvider";
import { LoadingState } from "../core/kit/LoadingState";
import { stripLocalePrefix } from "../core/locale/locale";
import { SchoolContext } from "../core/school/SchoolContext";
import { LeaveQuestion } from "../core/unsaved/LeaveQuestion";
import { Layout } from "./Layout";
import { Notice } from "./Notice";
import { ReconnectView } from "./ReconnectView";
import { loadScreen } from "./screens";
import { TakenView } from "./TakenView";
import { useNotice } from "./useNotice";
import { useSchoolRecord } from "./useSchoolRecord";
import { Veil } from "./Veil";
import { wayBackIn } from "./wayBackIn";

/** Everything under `/app`: the frame around the screen of the current address. */
export function Application() {
  const { record, error, signIn, load, signOut } = useSchoolRecord();
  const { notice, toast } = useNotice();
  const { state } = useLocation();
  const school = useMemo(
    () => record && { b: record, refresh: load, toast },
    [record, load, toast],
  );

  useEffect(() => {
    // Loads the first screen in parallel with the user's record. If this fails, rendering tries
    // again.
    loadScreen(stripLocalePrefix(location.pathname)).catch(() => {});
  }, []);

  if (signIn === "ended") {
    // `state` may name the page to return to. It must not reach the next user.
    return <Navigate to={wayBackIn(record)} state={record ? null : state} replace />;
  }
  if (signIn === "taken") return <TakenView />;
  const wait = error ? <ReconnectView error={error} onRetry={load} /> : <LoadingState />;
  if (!school) return wait;
  return (
    <SchoolContext value={school}>
      <StudioPreferencesProvider>
        <Layout signOut={signOut} />
        {notice && <Notice key={notice} text={notice} />}
        <LeaveQuestion />
        {signIn === "unsure" && <Veil>{wait}</Veil>}
      </StudioPreferencesProvider>
    </SchoolContext>
  );
}
