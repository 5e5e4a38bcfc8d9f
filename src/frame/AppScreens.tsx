import { useEffect } from "react";
import { Navigate, Outlet, Route, Routes } from "react-router";
import { AppNotFound } from "../core/school/AppNotFound";
import {
  leadershipRoles,
  platformAdminRoles,
  type Role,
  specialistRoles,
} from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { startViewOf } from "../dashboards/start/startViews";
import type { ScreenKey } from "./appScreenLabels";
import { screenStands } from "./frameService";
import { menuGroups } from "./menuGroups";
import { screens } from "./screens";

// Every screen may show what the school's records hold, so its English comes with the frame.
import "../core/school/subjects";
import "../journal/records/recordOptions";

/** Where the day begins for those whose own work stands further down in the menu. */
const ownStarts: readonly (readonly [readonly Role[], ScreenKey])[] = [
  [leadershipRoles, "substitutions"],
  [specialistRoles, "specialist"],
  [["IT_ADMIN", ...platformAdminRoles], "tickets"],
];

/** The screen of the current address. */
export function AppScreens() {
  return (
    <Routes>
      <Route element={<StandingScreen />}>
        <Route index element={<StartScreen />} />
        {Object.entries(screens).map(([path, Screen]) => (
          <Route key={path} path={path} element={<Screen />} />
        ))}
        <Route path="*" element={<AppNotFound />} />
      </Route>
    </Routes>
  );
}

function StandingScreen() {
  // Not before the screen's module is there and drawn.
  useEffect(screenStands, []);
  return <Outlet />;
}

function StartScreen() {
  const { role } = useSchool().b.user;
  const Start = startViewOf(role);
  return Start ? <Start /> : <FirstScreen />;
}

/** For whom no start view stands: the first screen of their menu that has one. */
function FirstScreen() {
  const { b } = useSchool();
  const offered = menuGroups(b)
    .flatMap(({ keys }) => keys)
    .filter((key) => Object.hasOwn(screens, key));
  const own = ownStarts.find(([roles]) => roles.includes(b.user.role))?.[1];
  const first = offered.find((key) => key === own) ?? offered[0];
  return first ? <Navigate to={`/app/${first}`} replace /> : <AppNotFound />;
}
