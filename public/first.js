// Runs before the first paint, without waiting for other files. It is a separate file because a
// strict content security policy blocks inline scripts.
{
  const page = document.documentElement;
  let theme = "light";
  try {
    // Set the theme now, so that the page does not flash white in the dark theme.
    if (localStorage.getItem("vs-theme") === "dark") theme = "dark";
  } catch {
    // Storage is blocked: use the light theme.
  }
  page.dataset.theme = theme;

  // If an own file failed to load, only a reload of the page can request it again.
  addEventListener("vs:client-lost", reloadPage);
  addEventListener(
    "error",
    ({ target }) => {
      if (target.rel === "modulepreload") requestAgain(target.href);
      if (target.matches?.("script[src^='/'], [rel=stylesheet][href^='/']")) reloadPage();
    },
    true,
  );

  const path = location.pathname.replace(/^\/en(?=\/|$)/, "");
  const language = path === location.pathname ? "pl" : "en";

  // The first screen of `/app` depends on the user, so request the user's data now. The client uses
  // this response once it has loaded.
  if (/^\/app(\/|$)/.test(path) && !window.Capacitor) {
    // The client ignores the response if the cookies have changed since, by a sign-in or sign-out.
    const cookies = document.cookie;
    const response = fetch("/api/v1/bootstrap", {
      headers: { "Accept-Language": language },
      // As in the client: the next person must not find the response in the browser's cache.
      cache: "no-store",
      signal: AbortSignal.timeout(30_000),
    }).then(async (streamed) => new Response(await streamed.text(), streamed));
    // The client handles a failure. Don't report it as an unhandled rejection before that.
    response.catch(() => {});
    window.vsBootstrap = { cookies, response };
  }

  // The page contains prerendered HTML for two screens. A pupil's sign-in link, a second factor and
  // links to a section further down need the client.
  const picture =
    (path === "/logowanie" && !location.search && !history.state?.usr && "sign-in") ||
    (/^\/?$/.test(path) && !location.hash && "home");
  if (picture && !window.Capacitor) {
    page.dataset.picture = picture;
    document.addEventListener("DOMContentLoaded", showPrerendered);
  }

  /**
   * Safari keeps a failed preload, even after a reload of the page, until something else loads the
   * file.
   */
  function requestAgain(file) {
    fetch(file).catch(() => setTimeout(requestAgain, 5000, file));
  }

  function reloadPage() {
    const reload = () => {
      const isRendered = !page.dataset.picture && document.querySelector("#root > *");
      if (navigator.onLine && !isRendered) location.reload();
    };
    addEventListener("online", reload);
    // The page may look complete, but does nothing.
    addEventListener("click", reload);
    // Otherwise only once: a page whose files are missing would reload forever.
    const isSecondTry = performance.getEntriesByType("navigation")[0]?.type === "reload";
    if (!isSecondTry) reload();
  }

  /** Shows the prerendered HTML, and remembers the pressed button until the client has loaded. */
  function showPrerendered() {
    const root = document.getElementById("root");
    const top = document.getElementById(`${picture}-${language}`);
    if (!top) {
      delete page.dataset.picture;
      return;
    }
    const style = document.getElementById(`${picture}-style`);
    if (style) {
      // The content security policy also blocks inline styles.
      const sheet = new CSSStyleSheet();
      sheet.replaceSync(style.content.textContent);
      document.adoptedStyleSheets = [sheet];
    }
    root.append(top.content);
    root.lastElementChild.addEventListener("click", (event) => {
      const button = event.target.closest("button");
      if (!button) return;
      // The client can't handle the click yet, and a normal form submission would put the password
      // into the URL.
      event.preventDefault();
      root.querySelector("[aria-busy]")?.removeAttribute("aria-busy");
      button.setAttribute("aria-busy", "true");
      page.dataset.pressed = button.value || button.className;
    });
    // Focus later: before the styles have loaded, it would force an additional layout.
    requestAnimationFrame(() => {
      const isFree = page.dataset.picture && document.activeElement === document.body;
      if (isFree && matchMedia("(pointer: fine)").matches) root.querySelector("input")?.focus();
    });
  }
}
