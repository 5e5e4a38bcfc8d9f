import { useEffect, useMemo } from "react";
import { Navigate } from "react-router";
import { LoadingState } from "../core/kit/LoadingState";
import { stripLocalePrefix } from "../core/locale/locale";
import { SchoolContext } from "../core/school/SchoolContext";
import { LeaveQuestion } from "../core/unsaved/LeaveQuestion";
import { loadScreen } from "./AppScreens";
import { Layout } from "./Layout";
import { Notice } from "./Notice";
import { ReconnectView } from "./ReconnectView";
import { useNotice } from "./useNotice";
import { useSchoolRecord } from "./useSchoolRecord";

/** Everything under `/app`: the signed-in user's school, around the screen of the address. */
export function Application() {
  const { record, error, signedOut, load, signOut } = useSchoolRecord();
  const { notice, toast } = useNotice();
  const school = useMemo(
    () => record && { b: record, refresh: load, toast },
    [record, load, toast],
  );

  useEffect(() => {
    // The first screen travels beside the record; one that fails is fetched again when drawn.
    loadScreen(stripLocalePrefix(location.pathname)).catch(() => {});
  }, []);

  if (signedOut) return <Navigate to="/logowanie" replace />;
  if (!school) return error ? <ReconnectView error={error} onRetry={load} /> : <LoadingState />;
  return (
    <SchoolContext value={school}>
      <Layout signOut={signOut} />
      {notice && <Notice key={notice} text={notice} />}
      <LeaveQuestion />
    </SchoolContext>
  );
}
