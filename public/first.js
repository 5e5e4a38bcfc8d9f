// Runs before the first paint, and waits for nothing. A file of its own, since a strict
// content-security policy refuses inline scripts.
{
  const page = document.documentElement;
  let theme = "light";
  try {
    // A dark school never flashes white.
    if (localStorage.getItem("vs-theme") === "dark") theme = "dark";
  } catch {
    // Blocked storage: the light theme.
  }
  page.dataset.theme = theme;

  // A file of the client that was lost on the way is asked for again by a new page only.
  addEventListener("vs:client-lost", startAnew);
  addEventListener(
    "error",
    ({ target }) => target.matches?.("script, [rel=stylesheet]") && startAnew(),
    true,
  );

  const path = location.pathname.replace(/^\/en(?=\/|$)/, "");
  const language = path === location.pathname ? "pl" : "en";

  // Which screen `/app` starts with depends on who has signed in: the school is asked at once, and the
  // client takes the answer over.
  if (/^\/app(\/|$)/.test(path) && !window.Capacitor) {
    // Read first: a sign-in that comes between only makes the client ask again.
    const cookies = document.cookie;
    const answer = fetch("/api/v1/bootstrap", {
      headers: { "Accept-Language": language },
      signal: AbortSignal.timeout(30_000),
    }).then(async (response) => new Response(await response.text(), response));
    // Whoever takes it hears of its failure.
    answer.catch(() => {});
    window.vsWho = { cookies, answer };
  }

  // The page brings the tops of two screens along. Codes from a pupil's link, a second factor and a
  // section further down are the client's to show.
  const picture =
    (path === "/logowanie" && !location.search && !history.state?.usr && "sign-in") ||
    (/^\/?$/.test(path) && !location.hash && "home");
  if (picture && !window.Capacitor) {
    page.dataset.picture = picture;
    document.addEventListener("DOMContentLoaded", showPicture);
  }

  function startAnew() {
    const reload = () => {
      const isDrawn = !page.dataset.picture && document.querySelector("#root > *");
      if (!isDrawn) location.reload();
    };
    addEventListener("online", reload);
    // Once, so that a page whose files are missing for good does not flicker for ever.
    const isSecondTry = performance.getEntriesByType("navigation")[0]?.type === "reload";
    if (navigator.onLine && !isSecondTry) reload();
  }

  /** Takes what is typed and pressed until the client goes on with it. */
  function showPicture() {
    const root = document.getElementById("root");
    const top = document.getElementById(`${picture}-${language}`);
    if (!top) {
      delete page.dataset.picture;
      return;
    }
    const style = document.getElementById(`${picture}-style`);
    if (style) {
      // An inline style would be refused like an inline script.
      const sheet = new CSSStyleSheet();
      sheet.replaceSync(style.content.textContent);
      document.adoptedStyleSheets = [sheet];
    }
    root.append(top.content);
    root.lastElementChild.addEventListener("click", (event) => {
      const button = event.target.closest("button");
      if (!button) return;
      // Nobody answers yet, and the browser's own way would put the password into the address.
      event.preventDefault();
      root.querySelector("[aria-busy]")?.removeAttribute("aria-busy");
      button.setAttribute("aria-busy", "true");
      page.dataset.pressed = button.value || button.className;
    });
    // Before the styles are there, it would cost a layout of its own.
    requestAnimationFrame(() => {
      const isFree = page.dataset.picture && document.activeElement === document.body;
      if (isFree && matchMedia("(pointer: fine)").matches) root.querySelector("input")?.focus();
    });
  }
}
