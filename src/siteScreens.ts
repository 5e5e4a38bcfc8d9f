import { isAppPath, phoneStarts, type SiteAddress } from "./core/addresses";
import { askAhead } from "./core/api/ahead";
import { findScreen } from "./core/loading/findScreen";
import { type LazyScreen, lazyScreen } from "./core/loading/lazyScreen";
import type { Bootstrap } from "./core/school/bootstrap";
import { loadStartView } from "./dashboards/start/startViews";
import { loadScreen } from "./frame/screens";

export const Application = lazyScreen(
  async () => (await import("./frame/Application")).Application,
);

/** The screens outside `/app` by their address. */
export const siteScreens: Record<SiteAddress, LazyScreen> = {
  "/start": lazyScreen(async () => (await import("./sign-in/StartPage")).StartPage),
  "/logowanie": lazyScreen(async () => (await import("./sign-in/LoginPage")).LoginPage),
  "/odzyskaj": lazyScreen(async () => (await import("./sign-in/RecoveryPage")).RecoveryPage),
  "/tablica/:id": lazyScreen(
    async () => (await import("./teaching/boards/PublicBoard")).PublicBoard,
  ),
};

/** Fetches all that an address shows, so that the boot splash gives way to the screen itself. */
export async function loadFirstScreen(path: string): Promise<void> {
  if (isAppPath(path)) {
    // What stands at the start depends on who has signed in.
    askAhead<Bootstrap>("/bootstrap").then(
      ({ user }) => loadStartView(path, user),
      () => {},
    );
    const frame = Promise.all([Application.load(), loadScreen(path)]);
    // A browser's first date takes far longer than the next: better now than when the screen is drawn.
    new Date().toLocaleDateString();
    await frame;
    return;
  }
  const shown = phoneStarts.includes(path) ? "/start" : path === "/" ? "/logowanie" : path;
  await findScreen(siteScreens, shown)?.load();
}
