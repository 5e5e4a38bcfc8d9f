import { useEffect } from "react";
import { Outlet, Route, Routes } from "react-router";
import { showsSponsors } from "../administration/campaigns/showsSponsors";
import { AppNotFound } from "../core/school/AppNotFound";
import { useSchool } from "../core/school/SchoolContext";
import { startScreenOf } from "../dashboards/start/startViews";
import { deferredParts } from "./deferredParts";
import { reportFirstScreen } from "./loadAfterFirstScreen";
import { screens } from "./screens";

// Any screen may show the texts of these modules. Importing them here loads their English texts
// with the frame.
import "../core/school/subjects";
import "../journal/records/recordOptions";

/** The screen of the current address. */
export function AppScreens() {
  return (
    <Routes>
      <Route element={<RenderedScreen />}>
        <Route index element={<StartScreen />} />
        {Object.entries(screens).map(([path, Screen]) => (
          <Route key={path} path={path} element={<Screen />} />
        ))}
        <Route path="*" element={<AppNotFound />} />
      </Route>
    </Routes>
  );
}

function RenderedScreen() {
  // Runs once the screen's module has loaded and rendered.
  useEffect(reportFirstScreen, []);
  return <Outlet />;
}

function StartScreen() {
  const { role } = useSchool().b.user;
  const Start = startScreenOf(role);
  return (
    <div className="school-hub">
      <Start />
      {showsSponsors(role) && <deferredParts.Sponsors role={role} />}
    </div>
  );
}
