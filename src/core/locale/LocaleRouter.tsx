import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from "react";
import {
  createPath,
  type Location,
  type Navigator,
  parsePath,
  Router,
  type To,
} from "react-router";
import { hasChangedInput, mayLeave } from "../unsaved/leaving";
import { firstKey, type HistoryEntry, shownEntry, writeNotes } from "./historyEntry";
import { localeFromPath, localePath, stripLocalePrefix } from "./locale";

/**
 * The client's router. Screens see and write addresses without the `/en` prefix; the address bar
 * keeps the language it has. What the user has typed and not saved is not left without a question.
 */
export function LocaleRouter({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(readPlace);
  const shown = useRef(placeInHistory());

  const navigator = useMemo<Navigator>(() => {
    const go = (write: "pushState" | "replaceState", to: To, state: unknown) => {
      shown.current += write === "pushState" ? 1 : 0;
      if (write === "pushState") writeNotes();
      const key = crypto.randomUUID().slice(0, 8);
      const entry: HistoryEntry = { usr: state, key, place: shown.current };
      history[write](entry, "", prefixed(to));
      setPlace(readPlace());
    };
    return {
      createHref: prefixed,
      async push(to, state) {
        if (!leavesScreen(to) || !hasChangedInput() || (await mayLeave()))
          go("pushState", to, state);
      },
      // A screen that replaces its own parameters goes on as it is.
      replace: (to, state) => go("replaceState", to, state),
      go: (steps) => history.go(steps),
    };
  }, []);

  useLayoutEffect(() => {
    let isReturning = false;
    const follow = async () => {
      const steps = placeInHistory() - shown.current;
      if (isReturning) {
        isReturning = false;
      } else if (steps && hasChangedInput()) {
        // The browser has gone already, so the address comes back until the user has answered.
        isReturning = true;
        history.go(-steps);
        if (await mayLeave()) history.go(steps);
      } else {
        shown.current += steps;
        setPlace(readPlace());
      }
    };
    window.addEventListener("popstate", follow);
    return () => window.removeEventListener("popstate", follow);
  }, []);

  return (
    <Router location={place} navigator={navigator}>
      {children}
    </Router>
  );
}

const placeInHistory = () => shownEntry().place ?? 0;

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
