import { matchPath, Navigate, Route, Routes } from "react-router";
import { AppNotFound } from "../core/school/AppNotFound";
import { useSchool } from "../core/school/SchoolContext";
import { menuGroups } from "./menuGroups";
import { screens } from "./screens";

/** The screen of the current address. */
export function AppScreens() {
  return (
    <Routes>
      <Route index element={<FirstScreen />} />
      {Object.entries(screens).map(([path, Screen]) => (
        <Route key={path} path={path} element={<Screen />} />
      ))}
      <Route path="*" element={<AppNotFound />} />
    </Routes>
  );
}

/** Fetches the module of an address's screen before it is drawn. */
export async function loadScreen(path: string): Promise<void> {
  const found = Object.entries(screens).find(([address]) => matchPath(`/app/${address}`, path));
  await found?.[1].load();
}

function FirstScreen() {
  const { b } = useSchool();
  const first = menuGroups(b)
    .flatMap(({ keys }) => keys)
    .find((key) => Object.hasOwn(screens, key));
  return first ? <Navigate to={`/app/${first}`} replace /> : <AppNotFound />;
}
