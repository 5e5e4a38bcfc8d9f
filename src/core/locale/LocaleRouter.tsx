import { type ReactNode, useLayoutEffect, useMemo, useState } from "react";
import {
  createPath,
  type Location,
  type Navigator,
  parsePath,
  Router,
  type To,
} from "react-router";
import { localeFromPath, localePath, stripLocalePrefix } from "./locale";

/** What react-router keeps in a history entry: the caller's state and the entry's own key. */
interface Entry {
  usr?: unknown;
  key?: string;
}

/**
 * The client's router. Screens see and write addresses without the `/en` prefix; the address bar
 * keeps the language it has.
 */
export function LocaleRouter({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(readPlace);

  const navigator = useMemo<Navigator>(() => {
    const go = (write: "pushState" | "replaceState") => (to: To, state?: unknown) => {
      const entry: Entry = { usr: state, key: crypto.randomUUID().slice(0, 8) };
      history[write](entry, "", prefixed(to));
      setPlace(readPlace());
    };
    return {
      createHref: prefixed,
      push: go("pushState"),
      replace: go("replaceState"),
      go: (steps) => history.go(steps),
    };
  }, []);

  useLayoutEffect(() => {
    const follow = () => setPlace(readPlace());
    window.addEventListener("popstate", follow);
    return () => window.removeEventListener("popstate", follow);
  }, []);

  return (
    <Router location={place} navigator={navigator}>
      {children}
    </Router>
  );
}

function readPlace(): Location {
  const entry: Entry = history.state ?? {};
  return {
    pathname: stripLocalePrefix(location.pathname),
    search: location.search,
    hash: location.hash,
    state: entry.usr ?? null,
    key: entry.key ?? "default",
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
