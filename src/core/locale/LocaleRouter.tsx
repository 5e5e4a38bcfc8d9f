import { type ReactNode, useLayoutEffect, useMemo, useState } from "react";
import {
  createPath,
  type Location,
  type Navigator,
  parsePath,
  Router,
  type To,
} from "react-router";
import { hasChangedInput, mayLeave } from "../unsaved/leaving";
import { firstKey, shownEntry } from "./historyEntry";
import { walkHistory } from "./historyWalk";
import { localeFromPath, localePath, stripLocalePrefix } from "./locale";

/**
 * The client's router. Screens see and write addresses without the `/en` prefix; the address bar
 * keeps the language it has. What the user has typed and not saved is not left without a question.
 */
export function LocaleRouter({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(readPlace);
  const [walk] = useState(() => walkHistory(() => setPlace(readPlace())));

  const navigator = useMemo<Navigator>(
    () => ({
      createHref: prefixed,
      async push(to, state) {
        if (!leavesScreen(to) || !hasChangedInput() || (await mayLeave()))
          walk.write("pushState", prefixed(to), state);
      },
      // A screen that replaces its own parameters goes on as it is.
      replace: (to, state) => walk.write("replaceState", prefixed(to), state),
      go: (steps) => history.go(steps),
    }),
    [walk],
  );

  useLayoutEffect(() => {
    window.addEventListener("popstate", walk.follow);
    walk.start();
    return () => window.removeEventListener("popstate", walk.follow);
  }, [walk]);

  return (
    <Router location={place} navigator={navigator}>
      {children}
    </Router>
  );
}

/** Whether another address takes the place of the screen, or of what it shows. */
function leavesScreen(to: To): boolean {
  const { pathname, search = "" } = parsePath(prefixed(to));
  return pathname !== location.pathname || search !== location.search;
}

function readPlace(): Location {
  const { usr: state = null, key = firstKey } = shownEntry();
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
