import { type ReactNode, useLayoutEffect, useMemo, useState } from "react";
import {
  createPath,
  type Location,
  type Navigator,
  parsePath,
  Router,
  type To,
} from "react-router";
import { confirmLeave, hasChangedInput } from "../unsaved/leaving";
import { guardHistory } from "./guardHistory";
import { currentEntry, firstKey } from "./historyEntry";
import { localeFromPath, localePath, stripLocalePrefix } from "./locale";

/**
 * The client's router. Screens read and write addresses without the `/en` prefix; the address bar
 * keeps its language. Before the user leaves unsaved input, the router asks.
 */
export function LocaleRouter({ children }: { children: ReactNode }) {
  const [shownLocation, setShownLocation] = useState(readLocation);
  const [guarded] = useState(() => guardHistory(() => setShownLocation(readLocation())));

  const navigator = useMemo<Navigator>(
    () => ({
      createHref: prefixed,
      async push(to, state) {
        if (!leavesScreen(to) || !hasChangedInput() || (await confirmLeave()))
          guarded.write("pushState", prefixed(to), state);
      },
      // This doesn't ask: screens use it for their own parameters and for redirects.
      replace: (to, state) => guarded.write("replaceState", prefixed(to), state),
      go: (steps) => history.go(steps),
    }),
    [guarded],
  );

  useLayoutEffect(() => {
    window.addEventListener("popstate", guarded.follow);
    guarded.start();
    return () => window.removeEventListener("popstate", guarded.follow);
  }, [guarded]);

  return (
    <Router location={shownLocation} navigator={navigator}>
      {children}
    </Router>
  );
}

/** Whether the address leads to another screen, or to other content of this one. */
function leavesScreen(to: To): boolean {
  const { pathname, search = "" } = parsePath(prefixed(to));
  return pathname !== location.pathname || search !== location.search;
}

function readLocation(): Location {
  const { usr: state = null, key = firstKey } = currentEntry();
  return {
    pathname: stripLocalePrefix(location.pathname),
    search: location.search,
    hash: location.hash,
    state,
    key,
    mask: undefined,
  };
}

function prefixed(to: To): string {
  const { pathname = stripLocalePrefix(location.pathname), ...rest } =
    typeof to === "string" ? parsePath(to) : to;
  return createPath({
    pathname: localePath(pathname, localeFromPath(location.pathname)),
    ...rest,
  });
}
